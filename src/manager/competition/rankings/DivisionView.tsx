/*
 * Shows a division stage by stage: a picker on top, and below it the card, ranking and calendar of
 * the stage picked. `Stages` compares that stage with the current one. The current stage uses the
 * calendar handed in and loads only its leaderboard, an earlier one loads both, and a later one
 * has just an explaining text. The two loading paths meet in `StageBody`, which does the drawing.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  useGetBRVLeaderboard,
  useGetBRVPrevDivisionCalendar,
  useGetBRVPrevLeaderboard,
} from '@/api/game/hooks';
import type { BRVLeaderboard, DivisionStage } from '@/api/game/rankings';
import { Loaded } from '@/components/layout/Loaded';
import { NothingHere } from '@/components/layout/NothingHere';
import { Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { ScrollView } from '@/platform/scrollers';
import { useAppSelector } from '@/store/hooks';
import type { GameDay } from '@/store/records/matches';
import { DivisionRanking } from '../../shared/DivisionRanking';
import { DivisionCalendar } from './DivisionCalendar';
import { LeagueComponent } from './LeagueComponent';
import { StagePicker } from './StagePicker';
import { currentStage, type Stage, stages } from './stageRules';

/** In ms: how long a chosen stage takes to appear, at least. */
const CHANGE = 200;

/** The manager's division, stage by stage. */
export function DivisionView({ calendar }: { calendar: DivisionStage }) {
  const today = useAppSelector(({ matches }) => matches.currentDay);
  const insets = useSafeAreaInsets();
  // The current stage is worked out from the day, so nothing can be drawn before the store has it.
  if (!today) return null;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom + 16 }}>
      {calendar.leaderboard ? <Stages calendar={calendar} today={today} /> : <NoDivision />}
    </ScrollView>
  );
}

/**
 * Stands in when the calendar has no leaderboard: a card with fixed title and colours and a bonus
 * of 0, and a ranking without any data passed to it.
 */
function NoDivision() {
  return (
    <View spacing={2} p={2}>
      <LeagueComponent
        title={translation.t('third_category_label')}
        bonus={0}
        backgroundColor="#FF7557"
        backgroundColor2="#DD3C3C"
      />
      <DivisionRanking />
    </View>
  );
}

interface StagesProps {
  /** Of the current stage. */
  calendar: DivisionStage;
  today: GameDay;
}

function Stages({ calendar, today }: StagesProps) {
  const current = currentStage(today);
  // Undefined until the manager picks one, so the view follows the current stage when the day
  // moves on; a pick then holds.
  const [chosen, setChosen] = useState<Stage>();
  // The first stage is the fallback if the current one is not in the list. The comparisons below
  // still work then, since they go by number.
  const stage = chosen ?? stages.find((one) => one === current) ?? stages[0];
  // Exactly one of the three branches applies. The keys matter when going from one earlier stage
  // to another: React would otherwise keep the same `EarlierStage`, whereas a new key mounts a
  // fresh one whose loading starts over.
  return (
    <View spacing={2} py={2}>
      <View direction="row" alignItems="center" spacing={1} pl={2}>
        <Typography variant="h7">Giornate</Typography>
        <View flex1>
          <StagePicker stage={stage} day={today.day} onChange={setChosen} />
        </View>
      </View>
      {stage === current ? <CurrentStage key={stage} calendar={calendar} today={today} /> : null}
      {stage < current ? <EarlierStage key={stage} stage={stage} today={today} /> : null}
      {stage > current ? (
        <View px={2}>
          <Typography highlightType="box">{translation.t('mini_group_inf_text')}</Typography>
        </View>
      ) : null}
    </View>
  );
}

function CurrentStage({ calendar, today }: StagesProps) {
  return (
    <Loaded of={[useGetBRVLeaderboard()]} delay={CHANGE}>
      {(leaderboard) => <StageBody leaderboard={leaderboard} calendar={calendar} today={today} />}
    </Loaded>
  );
}

function EarlierStage({ stage, today }: { stage: Stage; today: GameDay }) {
  // `as const` keeps this a tuple, so the callback below gets leaderboard and calendar in this
  // order, each with its own type.
  const loads = [
    useGetBRVPrevLeaderboard({ day: stage }),
    useGetBRVPrevDivisionCalendar({ day: stage }),
  ] as const;
  return (
    <Loaded of={loads} delay={CHANGE}>
      {(leaderboard, calendar) => (
        <StageBody leaderboard={leaderboard} calendar={calendar} today={today} prev={stage} />
      )}
    </Loaded>
  );
}

interface StageBodyProps extends StagesProps {
  leaderboard: BRVLeaderboard | null;
  /**
   * Given for an earlier stage only; its absence stands for the current one.
   */
  prev?: Stage;
}

function StageBody({ leaderboard, calendar, today, prev }: StageBodyProps) {
  // A null leaderboard is a finished reply, not a load under way: the manager had no part in this
  // stage. It has to be caught before name and bonus are read.
  if (!leaderboard) {
    return <NothingHere of="match" text="Non hai partecipato a questa divisione" top={24} />;
  }
  // Colours and first day come from the calendar's leaderboard if it has one, else from the loaded
  // one. Name and bonus are taken from the loaded one in either case.
  const { main_color, secondary_color, start_day } = calendar.leaderboard ?? leaderboard;
  return (
    <View spacing={2}>
      <View px={2}>
        <LeagueComponent
          title={leaderboard.name}
          bonus={leaderboard.bonus}
          backgroundColor={main_color}
          backgroundColor2={secondary_color}
        />
      </View>
      <DivisionRanking calendarData={calendar} currentDay={today} prev={prev} />
      <View px={2}>
        <DivisionCalendar calendarData={calendar} startDay={start_day} />
      </View>
    </View>
  );
}
