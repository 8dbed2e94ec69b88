/*
 * Switches between the probable lineups and the Serie A page, with the choice held in local state.
 * The tab is also the key of the scrolled part, so a change of tab mounts that part anew: it
 * starts at the top again and waits out the short delay before the content appears.
 */
import { useState } from 'react';
import { GroupButtons, LazyLoading, View } from '@/components/MD';
import { translation } from '@/i18n';
import { ProbabiliPage } from '../lineups/ProbabiliPage';
import { ChampionshipInfo } from '../serieA/ChampionshipInfo';
import { BANNER_ROOM } from '../team/TeamModal';

/** In ms: the chosen tab is marked before its content is drawn. */
const CONTENT_DELAY = 100;

/** How the clubs line up next, and how they stand. */
export function SeasonTeams() {
  const [tab, setTab] = useState<'probabili' | 'serie-a'>('probabili');
  return (
    <View flex1>
      <View p={1}>
        <GroupButtons
          type="tab"
          selectorColor="success"
          value={tab}
          onChange={setTab}
          buttons={[
            { id: 'probabili', label: translation.t('probable_lineups_title') },
            { id: 'serie-a', label: translation.t('serie_a_title') },
          ]}
        />
      </View>
      <View flex1 scrollable key={tab}>
        <LazyLoading ready delay={CONTENT_DELAY} loading="circular">
          {tab === 'probabili' ? <ProbabiliPage /> : <ChampionshipInfo />}
        </LazyLoading>
        <View minHeight={BANNER_ROOM} />
      </View>
    </View>
  );
}
