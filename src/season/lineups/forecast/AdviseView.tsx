/*
 * Shows a creator's name, his forecast of the score and his three lists of players for a match.
 * The forecast comes from the match itself and so does not wait for the advice. The lists are
 * drawn from `lineups`: `advisedPlayers` picks the marked rows of both clubs, and `Advice` shows
 * them. If `lineups` is missing, a way to retry appears when `onRetry` is given, otherwise
 * nothing.
 */
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Icon, rgba, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { TitolariData } from '@/lineup/matchDay/getTitolariData';
import type { IndexOption, NextMatch } from '@/store/records/seasons';
import { Advice } from './Advice';
import { advisedPlayers } from './advisedPlayers';
import { ForecastScore } from './ForecastScore';

interface AdviseViewProps {
  creator: IndexOption;
  /** The creator himself looks at it. */
  canEdit: boolean;
  match: NextMatch;
  /** Nothing until the creator's advice is there. */
  lineups?: TitolariData;
  /** Reads the advice again that could not be had. */
  onRetry?: () => unknown;
  isMantra: boolean;
}

/**
 * The first word of a pair is at once the value looked for in the rows, the name of the icon and
 * the key, so it must fit all three. The order is that on the screen.
 */
const lists = [
  ['up', 'recommended_label'],
  ['down', 'not_recommended_label'],
  ['bet', 'bets_label'],
] as const;

/** What a creator thinks of a match: how it ends, and whom to field. */
export function AdviseView({ creator, canEdit, match, lineups, onRetry, isMantra }: AdviseViewProps) {
  const forecast = match.pronostici?.[creator.id];
  // A creator gets the score even before he has a forecast, since he enters it there. Its key
  // joins match and creator, so a change of either mounts new fields and text typed for one match
  // does not turn up in another.
  return (
    <View
      spacing={2}
      p={1}
      borderRadius={theme.borders.borderRadius.card}
      mx={1}
      border={`solid 1px ${rgba('white', 0.2)}`}
      testID="creator-forecast"
    >
      <ViewHeader
        iconType="element"
        icon={creator.image ? <Icon src={creator.image} fontSize="large" round /> : null}
        title={creator.name}
        py={1}
      />
      {canEdit || forecast ? (
        <ForecastScore
          key={`${match.calendar_match_id} ${creator.id}`}
          creator_id={creator.id}
          match={match}
          canEdit={canEdit}
        />
      ) : null}
      {lineups
        ? lists.map(([advise, title]) => (
            <Advice
              key={advise}
              icon={assets.icons.color[advise]}
              title={translation.t(title)}
              advices={advisedPlayers(lineups, advise)}
              isMantra={isMantra}
            />
          ))
        : onRetry && <LoadFailure onRetry={onRetry} />}
    </View>
  );
}
