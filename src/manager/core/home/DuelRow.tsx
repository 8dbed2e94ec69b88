/*
 * Lays out the duel as a row of three cells: the creator's medal, the live score or a versus
 * picture, and the manager's own badge. What fills the first two follows from the match and the
 * home state passed in, while the live points come from the store. When the state is final, the
 * first two cells and the name below are left out and the badge stands alone in the centre.
 * Presses either navigate to a choice page or call onLive.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { assets } from '@/assets';
import { Image, PlatformView, readableWidth, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { BRVInfo, BRVMatch } from '@/store/records/game';
import { BRVBadge } from '../../shared/BRVBadge';
import { BRVResultView } from '../../shared/BRVResultView';
import { badgeOf } from '../../shared/badgeOf';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { badgePicture, medalPicture } from '../../shared/gamePictures';
import { venueOf } from '../../shared/ownedStructure';
import { useIsNarrow } from '../../shared/useIsNarrow';
import type { HomeState } from './homeState';

interface DuelRowProps {
  info: BRVInfo;
  /**
   * Without a match the first cell shows the question medal with its press disabled, and the
   * middle shows the versus picture.
   */
  match?: BRVMatch;
  state: HomeState;
  onLive: () => void;
}

/** The week's creator against the manager. */
export function DuelRow({ info, match, state, onLive }: DuelRowProps) {
  const navigation = useNavigation();
  // The current route's name goes along to the badge page as its origin, so this row isn't tied to
  // one page.
  const { name: from } = useRoute();
  const width = readableWidth(useWindowDimensions().width);
  const isNarrow = useIsNarrow();
  // Undefined until the store has points. It is handed on as it is, and the score is drawn even
  // without it.
  const points = useAppSelector(({ matches }) => matches.pointsData?.[0]);
  // The picture is slightly larger than the cell's minimum below: at a width of 378 it measures
  // 120 against about 114.5. The question medal therefore stretches its cell, and the minimum only
  // holds the place for smaller content.
  const picture = width / 3.15;
  const cell = { minWidth: width / 3.3, minHeight: width / 3.3 };
  const badge = badgeOf(info.items);
  // The creator is shown once drawn, and in any case when the match is no longer open: open and
  // not drawn gives the question medal, closed and not drawn gives the creator. Because match is
  // part of this constant, testing isKnown also tells TypeScript that match exists in the branches
  // below.
  const isKnown = match && (state.isDrawn || !state.isOpen);
  // Stays undefined when no venue is found for the match, so the result view has to do without a
  // stadium then.
  const venue = venueOf(match)?.item;
  return (
    <View px={1}>
      <PlatformView style={[styles.row, state.isFinal && styles.alone]}>
        {state.isFinal ? null : (
          <PlatformView style={[styles.cell, cell]}>
            {isKnown ? (
              <CreatorBadge
                height={picture}
                shadow={false}
                absolute={false}
                src={medalPicture(match.creator_id)}
              />
            ) : (
              <Pressable
                disabled={!match}
                onPress={() => navigation.navigate('Scegli Creator')}
                role="button"
                aria-label={translation.t('extract_creator_title')}
                testID="choose-creator"
              >
                <Image
                  src={assets.general.medal_question}
                  width={picture}
                  height={picture}
                  resizeMode="contain"
                />
              </Pressable>
            )}
          </PlatformView>
        )}
        {state.isFinal ? null : (
          <PlatformView style={[styles.cell, styles.centre]}>
            {match && !state.isOpen ? (
              <Pressable
                onPress={onLive}
                role="button"
                testID="live-score"
                style={[styles.score, !isNarrow && styles.raised]}
              >
                <BRVResultView
                  match={match}
                  pointsData={points}
                  type="live"
                  stadium={venue}
                  vertical
                  size="small"
                  noCategory
                />
              </Pressable>
            ) : (
              <Image src={assets.icons.colored.versus} width={80} height={80} resizeMode="contain" />
            )}
          </PlatformView>
        )}
        <PlatformView style={[styles.cell, cell]}>
          <BRVBadge
            aura
            shadow
            size={picture}
            url={badgePicture(badge)}
            level={badge?.level}
            onClick={() => navigation.navigate('Seleziona Badge', { from })}
            aria-label={translation.t('badge_rewards_title')}
            testID="own-badge"
          />
        </PlatformView>
      </PlatformView>
      {state.isFinal ? null : (
        <View minHeight={22} style={{ maxWidth: width / 2.2 }}>
          <Typography uppercase noWrap>
            {isKnown ? match.team_home_info?.username : ''}
          </Typography>
        </View>
      )}
    </View>
  );
}

/**
 * The cells at both sides have a minimum width, and the centre takes what is left between them.
 * The score fills that centre and is pulled up by 20 unless the screen is narrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  alone: { justifyContent: 'center' },
  cell: { alignItems: 'center', justifyContent: 'center' },
  /** A ground with a long name leaves the badges their room. */
  centre: { flex: 1, minWidth: 0 },
  score: { width: '100%' },
  raised: { marginTop: -20 },
});
