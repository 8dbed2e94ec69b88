/*
 * Shows a manager's club: badge, name, medals, points and the structures he owns. The page settles
 * whose club it is and loads it, and Club picks out of the record what there is to show. Where the
 * route names a creator, his medal takes the badge's place and the stadium may be kept secret,
 * which needs a second record, that of the viewer.
 */
import { useTrackPage } from '@/analytics';
import { useGetBRVUser } from '@/api/game/hooks';
import type { BRVUser } from '@/api/game/rankings';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { MainLayout } from '@/components/layout/MainLayout';
import { NothingHere } from '@/components/layout/NothingHere';
import { PageColumn } from '@/components/layout/PageColumn';
import { Icon, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import type { StructureType } from '@/store/records/game';
import { AmountView } from '../../shared/AmountView';
import { BRVBadge } from '../../shared/BRVBadge';
import { badgeOf } from '../../shared/badgeOf';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { badgePicture, medalPicture } from '../../shared/gamePictures';
import { ownedStructure } from '../../shared/ownedStructure';
import { MedalGrid } from './MedalGrid';
import { StructureView } from './StructureView';

/**
 * The route may come without params. The page then passes an empty object in their place, so that
 * Club can take creator_id and email out of it without a check.
 */
type Shown = NonNullable<AppScreenProps<'BRVUser'>['route']['params']>;

const warning = theme.palette.warning.focus;

/** Another manager's club; one's own where nobody else is named. */
export function BRVUserPage({ navigation, route }: AppScreenProps<'BRVUser'>) {
  useTrackPage('/brv-user');
  const own_id = useAppSelector(({ auth }) => auth.user?.uid) ?? '';
  // The route's user_id goes first. The viewer's own id is passed on to Club all the same, because
  // the secrecy of the stadium depends on who is looking.
  const user_id = route.params?.user_id ?? own_id;
  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundColor={theme.palette.background.general_color}
    >
      <Loaded of={[useGetBRVUser({ user_id })]} flex1>
        {(manager) =>
          manager ? (
            <Club manager={manager} shown={route.params ?? {}} own_id={own_id} />
          ) : (
            <NothingHere of="people" text={translation.t('no_game_team_text')} />
          )
        }
      </Loaded>
    </MainLayout>
  );
}

interface ClubProps {
  manager: BRVUser;
  shown: Shown;
  /**
   * The viewer's id, which differs from the manager's when another club is shown.
   */
  own_id: string;
}

function Club({ manager, shown: { creator_id, email }, own_id }: ClubProps) {
  // Only the first entry of brv_points is shown, and 0 if the list is empty.
  const { username, brv_points, items, medals } = manager;
  const isStadiumSecret = useIsStadiumSecret(own_id, creator_id);
  const badge = badgeOf(items);
  // The count beside the medal icon and the grid at the end both use this list, so they agree: of
  // five medals with two achieved, the page counts 2 and hands those two to the grid.
  const won = medals.filter(({ achieved }) => achieved);
  const structure = (type: StructureType) => ownedStructure(items, type);
  const stadium = structure('stadium');
  // A missing house is dropped before the row is laid out: with an 'hq' and no 'youth' the row has
  // one entry, and with neither it is not drawn.
  const houses = [structure('youth'), structure('hq')].filter((house) => house !== undefined);
  // The email comes from the route and not from the manager's record, so it appears only if
  // whoever led here passed it on.
  return (
    <PageColumn gap={24}>
      <View alignItems="center" spacing={1} pt={2}>
        {creator_id ? (
          <CreatorBadge height={150} shadow={false} absolute={false} src={medalPicture(creator_id)} />
        ) : (
          <BRVBadge aura size={150} level={badge?.level} url={badgePicture(badge)} />
        )}
        <View alignItems="center">
          <Typography variant="h4" align="center" role="heading">
            {username}
          </Typography>
          {email ? (
            <Typography fontSize={12} color="textSecondary">
              ({email})
            </Typography>
          ) : null}
        </View>
        <View direction="row" centerCenter spacing={3}>
          <View direction="row" alignItems="center" spacing={0.5}>
            <Icon src={assets.icons.colored.medal_empty} fontSize={28} resizeMode="contain" />
            <Typography fontSize={25} weight={700} color={warning} testID="medal-count">
              {won.length}
            </Typography>
          </View>
          <AmountView
            value={brv_points[0]?.value ?? 0}
            icon={assets.icons.colored.gem}
            iconSize={28}
            append="Pt."
            fontSize={22}
            textColor={warning}
            backgroundColor={false}
          />
        </View>
      </View>
      {stadium ? <StructureView item={stadium} size={1} incognito={isStadiumSecret} /> : null}
      {houses.length > 0 ? (
        <View direction="row" justify="space-between" spacing={1}>
          {houses.map((house) => (
            <StructureView key={house.item_id} item={house} size={2} />
          ))}
        </View>
      ) : null}
      <MedalGrid medals={won} />
    </PageColumn>
  );
}

/** A creator shows his ground to those alone who know his medal. */
function useIsStadiumSecret(own_id: string, creator_id?: string) {
  // Both hooks come before the early return, because React needs the same hooks in the same order
  // on every render.
  const own_creator_id = useAppSelector(({ auth }) => auth.user?.creator_id);
  const [viewer] = useGetBRVUser({ user_id: own_id });
  // Without a creator there is nothing to hide, and a creator sees his own ground without needing
  // the medal.
  if (!creator_id || creator_id === own_creator_id) return false;
  // While the viewer's record is missing, the optional chain gives undefined and the result is
  // true, so the ground stays hidden until a medal opens it. With a creator_id of 'c7', a viewer
  // whose medals include the medal_id 'c7' gets false.
  return !viewer?.medals.some(({ medal_id }) => medal_id === creator_id);
}
