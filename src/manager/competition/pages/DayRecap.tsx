/*
 * Shows which creator the manager faces, then a preview of the day's matches, and a button that
 * leaves. Matches and creators are loaded separately and joined here by the creator's id. The page
 * does not wait for either: it draws what has arrived and fills in the rest on a later render.
 */
import { useGetBRVMatches } from '@/api/game/hooks';
import { useGetExpertsGame } from '@/api/main/hooks';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, Icon, rgba, Typography, View } from '@/components/MD';
import { SocialLinks } from '@/creators/SocialLinks';
import { type TextKey, translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { DayPreview } from '../../shared/DayPreview';
import { medalPicture } from '../../shared/gamePictures';

/** Against whom the manager plays on the running match day. */
export function DayRecap({ navigation }: AppScreenProps<'Recap Giornata'>) {
  const [matches] = useGetBRVMatches();
  // Asks for the creators keyed by `expert_id`, which is what lets the match's `creator_id` serve
  // as a direct lookup below.
  const [creators] = useGetExpertsGame([{ type: 'unwrap', key: 'expert_id' }]);
  // Takes the first match of this type. Without one, or before the matches are there, the
  // creator's block is left out while both titles stay.
  const match = matches?.find(({ type }) => type === 'creator');
  // May be undefined while the match is known. Picture and name still appear then, since they come
  // from the match itself, the name from its home team; only level and social links are missing.
  const creator = creators?.[match?.creator_id ?? ''];
  // The close button pops two screens, this one and the one beneath it. The number thus depends on
  // how the page is reached: another screen in between would need a different one.
  return (
    <MainLayout navigation={navigation}>
      <PageColumn gap={16}>
        <Title text="creator_title" />
        {match?.creator_id ? (
          <View direction="row" alignItems="center" spacing={2}>
            <CreatorBadge
              height={130}
              absolute={false}
              level={creator?.level}
              src={medalPicture(match.creator_id)}
            />
            <View flex1 spacing={1}>
              <Typography variant="h4" maxLines={2}>
                {match.team_home_info?.username}
              </Typography>
              <SocialLinks socials={creator?.socials} />
            </View>
          </View>
        ) : null}
        <Title text="opponents_of_the_day" />
        <DayPreview type="recap" matches={matches} />
      </PageColumn>
      <View p={2} borderTop={`1px solid ${rgba('white', 0.4)}`}>
        <Button
          color="light"
          size="large"
          fullWidth
          gradient={false}
          iconType="icon"
          endIcon="done"
          onClick={() => navigation.pop(2)}
          testID="close-recap"
        >
          {translation.t('close_button')}
        </Button>
      </View>
    </MainLayout>
  );
}

const Title = ({ text }: { text: TextKey }) => (
  <View direction="row" centerCenter spacing={0.5} pt={1}>
    <Icon src={assets.icons.light.shield} fontSize={12} />
    <Typography variant="h7" uppercase role="heading">
      {translation.t(text)}
    </Typography>
  </View>
);
