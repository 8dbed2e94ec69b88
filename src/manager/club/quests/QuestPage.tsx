/*
 * Lists the manager's quests and opens a dialog for the details or the replacement of one.
 * useQuests supplies the records and a time that moves on, and the quest rules decide what is
 * shown and what can be replaced. The page remembers just the id and level of the quest asked
 * about and looks its record up again at each render. Redeeming and replacing both go through act,
 * which closes the dialog afterwards.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useTrackPage } from '@/analytics';
import type { BRVUserQuest } from '@/api/game/challenges';
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import {
  LazyLoading,
  MatchCountDown,
  PlatformView,
  readableWidth,
  rgba,
  Typography,
  theme,
  View,
  ViewHeader,
} from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { QuestComponent, rewardPicture } from './QuestComponent';
import { QuestDialog } from './QuestDialog';
import { countReplacements, isReplaceable, levelOf, shownQuests } from './questRules';
import { ReplaceQuestModal } from './ReplaceQuestModal';
import { useQuestActions, useQuests } from './useQuests';

/**
 * A key rather than the record, so that a list read again also updates the open dialog.
 */
type Asked = Pick<BRVUserQuest, 'quest_id' | 'level'> & { dialog: 'details' | 'replacement' };

/** What the game asks of the manager, and what he gets for it. */
export function QuestPage({ navigation }: AppScreenProps<'Quests'>) {
  useTrackPage('/brv-quests');
  const width = readableWidth(useWindowDimensions().width);
  // quests is undefined until a first reply has come, which is what the loading text depends on;
  // an empty list does not bring it up.
  const { quests, hasFailed, reread, now, next } = useQuests();
  const { redeem, replace } = useQuestActions();
  const [asked, setAsked] = useState<Asked>();

  // Replaced quests are dropped here. Whatever counts replacements must therefore get quests, the
  // whole list, and not shown.
  const shown = shownQuests(quests ?? []);
  // The level counts too: when level 1 is redeemed and level 2 takes its place in the list,
  // nothing matches and the dialog goes away instead of turning to the next level.
  const quest = shown.find(({ quest_id, level }) => quest_id === asked?.quest_id && level === asked.level);
  const close = () => setAsked(undefined);
  const open = ({ quest_id, level }: BRVUserQuest, dialog: Asked['dialog']) =>
    setAsked({ quest_id, level, dialog });

  // If the action fails, its error goes on to the dialog that called and close is not reached, so
  // the quest stays asked for.
  async function act(action: (one: BRVUserQuest) => Promise<void>) {
    // The dialogs are drawn only with a quest at hand, so this check mainly narrows the type.
    if (quest) await action(quest);
    close();
  }
  return (
    <MainLayout
      navigation={navigation}
      backgroundImage={assets.background.deal}
      bgGradient={[rgba('black', 0.5), 'black', 'black']}
      gradientLocations={[0, 0.5, 1]}
    >
      <LazyLoading flex1 delay={300} loading="circular" ready>
        <ViewHeader
          align="center"
          divider={false}
          icon={assets.icons.light.quest}
          iconType="image"
          title={translation.t('quest_title')}
        />
        {hasFailed ? (
          <LoadFailure onRetry={reread} />
        ) : (
          <View flex1 scrollable>
            <PlatformView style={[styles.column, { width }]}>
              <PlatformView style={styles.band}>{quests?.length ? <Band next={next} /> : null}</PlatformView>
              <PlatformView style={styles.rows}>
                {quests ? null : <Typography variant="body2">Caricamento missioni...</Typography>}
                {shown.map((one) => (
                  <QuestRow
                    key={one.quest_id}
                    quest={one}
                    replaceable={isReplaceable(one, quests ?? [], now)}
                    onClick={() => open(one, 'details')}
                    onReplace={() => open(one, 'replacement')}
                  />
                ))}
              </PlatformView>
            </PlatformView>
          </View>
        )}
      </LazyLoading>
      {quest && asked?.dialog === 'details' ? (
        <QuestDialog questData={quest} onRedeem={() => act(redeem)} onClose={close} />
      ) : null}
      {quest && asked?.dialog === 'replacement' ? (
        <ReplaceQuestModal
          questData={quest}
          numberOfReplacement={countReplacements(quests ?? [], now)}
          onReplace={() => act(replace)}
          onClose={close}
        />
      ) : null}
    </MainLayout>
  );
}

/** When there will be new quests. */
function Band({ next }: { next?: number }) {
  // There is no time while no replacement of the last seven days counts. A single one is enough
  // for the countdown below.
  if (next === undefined) {
    return (
      <Typography variant="h6" align="center">
        Se vuoi nuove missione puoi sostituire una missione non ancora completata
      </Typography>
    );
  }
  return (
    <View direction="row" centerCenter spacing={1} wrap>
      <Typography variant="h6">Nuove Missioni fra</Typography>
      <MatchCountDown date={next} variant="h6" textColor="textPrimary" />
    </View>
  );
}

interface QuestRowProps {
  quest: BRVUserQuest;
  replaceable: boolean;
  onClick: () => void;
  onReplace: () => void;
}

/**
 * Turns the record into the row's plain props: dates become flags, and the two callbacks and
 * replaceable pass through unchanged.
 */
function QuestRow({ quest, ...actions }: QuestRowProps) {
  const { quest_id, progress, completed_at, redeemed_at, brv_quest } = quest;
  // Without a level there is no total to reach: a progress of 3 reads 3/5 with a level that
  // requires 5, and just 3 without one.
  const level = levelOf(quest);
  return (
    <QuestComponent
      questImage={brv_quest.image}
      title={brv_quest.title}
      rewardImage={rewardPicture(level?.reward_type)}
      rewardQuantity={level?.reward_quantity}
      progress={level ? `${progress}/${level.stack_required}` : String(progress)}
      isCompleted={Boolean(completed_at)}
      isRedeemed={Boolean(redeemed_at)}
      testID={`quest-${quest_id}`}
      {...actions}
    />
  );
}

/**
 * These are plain objects, so as const is what keeps values such as 'center' literal, as the style
 * types ask. The column's width is added when drawing, since it follows the window.
 */
const styles = {
  column: { alignSelf: 'center' },
  band: {
    minHeight: 64,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: rgba(theme.palette.background.strong, 0.5),
    boxShadow: '0px 2px 6px black',
  },
  rows: { gap: 16, paddingHorizontal: 28, paddingVertical: 16 },
} as const;
