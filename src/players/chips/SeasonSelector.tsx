import { useEffect, useRef } from 'react';
import { useGetSeasons } from '@/api/main/hooks';
import { View } from '@/components/MD';
import { translation } from '@/i18n';
import { latestFirst } from '@/plain/rows';
import type { ScrollView } from '@/platform/scrollers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSeason } from '@/store/slices/persisted';
import { ChoiceChips } from './ChoiceChips';

interface SeasonSelectorProps {
  /** Called when the old league is closed, before the chosen one opens. */
  onChange?: () => void;
  showLabel?: boolean;
}

/** Other phones make leagues, too. */
const fresh = { refetchOnMountOrArgChange: true, refetchOnFocus: true };
/** In ms: the row has found its place by then. */
const SCROLL_DELAY = 500;
/** Of the chip before the selected one, in px. */
const SEEN = 20;

/** Changes the selected league, for every page that works with it. */
export function SeasonSelector({ onChange, showLabel = true }: SeasonSelectorProps) {
  const dispatch = useAppDispatch();
  const [leagues = {}] = useGetSeasons(undefined, fresh);
  const selected = useAppSelector(({ persisted }) => persisted.season);
  const offered = latestFirst(leagues);
  const line = useRef<ScrollView>(null);
  const offsets = useRef<number[]>([]);
  const place = offered.findIndex(({ season_id }) => season_id === selected?.season_id);

  useEffect(() => {
    if (place < 0) return;
    const timer = setTimeout(() => {
      line.current?.scrollTo({ x: Math.max(0, (offsets.current[place] ?? 0) - SEEN), animated: true });
    }, SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [place]);

  if (offered.length < 2) return <View minHeight={8} />;
  return (
    <ChoiceChips
      row="league"
      title={showLabel && translation.t('select_league_label')}
      offered={offered}
      idOption="season_id"
      labelOption="name"
      selected={selected}
      clear={() => {
        onChange?.();
        dispatch(setSeason(null));
      }}
      choose={(league) => dispatch(setSeason(league))}
      customRef={line}
      elementRefs={offsets}
      size="large"
      testID="league"
    />
  );
}
