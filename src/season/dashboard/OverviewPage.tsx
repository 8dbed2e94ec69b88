/*
 * Puts the probable lineups and a ranking heading into the header of the statistics lists, so that
 * one component lays out the whole page. Both wait behind the same delay, while the lineups'
 * inputs are asked for at once, outside the delayed content.
 */
import { assets } from '@/assets';
import { StatsLists } from '@/browser/StatsLists';
import { LazyLoading, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { Probabili } from '../lineups/Probabili';
import { useProbabiliInputs } from '../lineups/useProbabiliInputs';
import { BANNER_ROOM } from '../team/TeamModal';

/** In ms: the dashboard opens before its first tab is drawn. */
const CONTENT_DELAY = 300;

/** The next match day's lineups, and who leads in what. */
export function OverviewPage() {
  const inputs = useProbabiliInputs();
  // StatsLists gets undefined as long as no league is selected.
  const ruleSet = useAppSelector(({ persisted }) => persisted.season?.season_type);
  return (
    <LazyLoading ready delay={CONTENT_DELAY} loading="circular" flex1>
      <StatsLists
        ruleSet={ruleSet}
        footRoom={BANNER_ROOM}
        header={
          <>
            <Probabili {...inputs} lite />
            <ViewHeader
              icon={assets.icons.light.star}
              title={translation.t('player_ranking_label')}
              size="large"
            />
          </>
        }
      />
    </LazyLoading>
  );
}
