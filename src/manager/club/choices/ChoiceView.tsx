/*
 * Shows one day's choice, lets the manager pick an option and sends it. A pick lives only in this
 * component until `confirm` succeeds; a choice already confirmed on the server takes precedence
 * and locks the options. The selection drives the credits, the glow and the button together. After
 * a successful confirmation the person leaves for the packs or the previous page, and a failure
 * stays here in a dialog.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BRVChoice } from '@/api/game/challenges';
import { Button, PlatformView, rgba, Typography, theme, View } from '@/components/MD';
import { serverText, translation } from '@/i18n';
import { CreditsCounter } from '../../shared/CreditsCounter';
import { ProblemDialog } from '../../shared/ProblemDialog';
import { AdvisorSpeech } from './AdvisorSpeech';
import { ChoiceOptions } from './ChoiceOptions';
import { choiceCredits } from './choiceCredits';
import { GameWeekBadge } from './GameWeekBadge';
import { useConfirmChoice } from './useConfirmChoice';

interface ChoiceViewProps {
  day: number;
  /** Absent for a day that has none yet. */
  choice?: BRVChoice;
  /**
   * What the manager has before this choice; `choiceCredits` works out the effect of the selected
   * option from it.
   */
  creditsLeft: number;
}

/**
 * Shared by the glow, the border of the credits and the shadow of the button, so they keep one
 * colour.
 */
const warning = theme.palette.warning.main;

/** The manager picks one of the options and confirms it. */
export function ChoiceView({ day, choice, creditsLeft }: ChoiceViewProps) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { confirm, isBusy, problem, forgetProblem } = useConfirmChoice();
  const [picked, setPicked] = useState<number>();
  const confirmed = choice?.choice_selected;
  // The confirmed option wins over a local pick. Its index may be 0, so the selection is compared
  // with undefined and not tested for truth.
  const selected = confirmed ? confirmed.index : picked;
  // Worked out again for each pick, also before there is one; it is undefined while the choice is
  // absent.
  const cost = choice && choiceCredits(choice, selected, creditsLeft);
  // A confirmed choice still counts as selected, so the button keeps its filled look but is
  // disabled.
  const canConfirm = selected !== undefined && !confirmed;

  async function send() {
    // When `confirm` does not succeed the page stays as it is, with the pick kept, so the person
    // can try again.
    if (!choice || selected === undefined || !(await confirm(choice, selected))) return;
    // Whoever has gone elsewhere meanwhile stays there.
    if (!navigation.isFocused()) return;
    // Extra packs lead straight to the page 'Sbusta'; other options return to where the person
    // came from.
    if (choice.choice_data.choices[selected]?.type === 'EXTRA_PACKS') navigation.navigate('Sbusta');
    else navigation.goBack();
  }
  // A tap on the picked option clears it: with 1 picked, 1 gives undefined and 2 gives 2. Picking
  // stops while a confirmation is under way, so the screen keeps showing the option that was sent.
  // Without a credit warning, a line break holds its place. The foot adds 8 to the safe area, so
  // an inset of 34 gives 42.
  return (
    <PlatformView style={{ flex: 1 }}>
      <SelectionGlow isOn={selected !== undefined} />
      <PlatformView style={styles.bar}>
        <GameWeekBadge size={50} text={`${day}${translation.t('matchday_abbr')}`} />
        <PlatformView style={styles.title}>
          <Typography variant="h7" color="black" uppercase align="center" role="heading">
            {choice && serverText(choice.choice_data.title)}
          </Typography>
        </PlatformView>
      </PlatformView>
      <View flex1 scrollable>
        <View px={2} spacing={2}>
          <AdvisorSpeech text={choice?.choice_data.description} />
          <Typography variant="h5" capitalize align="center">
            {choice?.choice_text ? serverText(choice.choice_text) : translation.t('choose_option')}
          </Typography>
          {cost ? (
            <View alignItems="center" spacing={0.5}>
              <CreditsCounter
                {...cost}
                creditsWeight={900}
                containerBorderColor={warning}
                containerBackgroundColor={rgba('white', 0.08)}
                borderWidth={2}
                borderRadius={2}
              />
              <Typography variant="body3" color="textSecondary" align="center">
                {cost.difference && cost.credits < 0
                  ? 'Il credito può andare in negativo fino ad un totale di -20 crediti. Attenzione, questo limiterà le prossime spese.'
                  : '\n'}
              </Typography>
            </View>
          ) : null}
        </View>
        {choice ? (
          <ChoiceOptions
            choice={choice}
            selected={selected}
            onSelect={
              confirmed || isBusy ? undefined : (index) => setPicked(index === picked ? undefined : index)
            }
          />
        ) : null}
      </View>
      <PlatformView style={{ paddingHorizontal: 16, paddingTop: 8, paddingBottom: bottom + 8 }}>
        <PlatformView style={canConfirm && styles.glow}>
          <Button
            fullWidth
            height={48}
            borderRadius={2}
            uppercase={false}
            variant={selected === undefined ? 'outlined' : 'contained'}
            color={selected === undefined ? '#DCEDC8' : 'warning'}
            textColor="black"
            disabled={!canConfirm}
            loading={isBusy}
            onClick={send}
            testID="confirm-choice"
          >
            {translation.t(confirmed ? 'choice_confirmed' : 'confirm_choice')}
          </Button>
        </PlatformView>
      </PlatformView>
      <ProblemDialog problem={problem} onClose={forgetProblem} />
    </PlatformView>
  );
}

/**
 * Stays mounted when off, or it could not fade out. It comes first in the page and takes no
 * touches, so it lies behind the content without blocking it.
 */
function SelectionGlow({ isOn }: { isOn: boolean }) {
  // Starts at 0 even for a confirmed choice, so the glow fades in when the page opens.
  const opacity = useSharedValue(0);
  useEffect(() => {
    // Set in an effect, because a shared value should not be written during render. The spring
    // runs to half strength, or back to nothing.
    opacity.set(withSpring(isOn ? 0.5 : 0, { damping: 15, stiffness: 90 }));
  }, [opacity, isOn]);
  // Reads the shared value inside the animated style, so the fade needs no new render of the
  // component.
  const look = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, look]} pointerEvents="none">
      <LinearGradient colors={[rgba(warning, 0), warning]} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

/**
 * The title's 50 repeats the size given to the badge in the bar; change both, or the title leaves
 * the middle.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 42,
    paddingHorizontal: 8,
    backgroundColor: theme.palette.contrast.main,
  },
  /** As wide on the right as the badge is on the left. */
  title: { flex: 1, paddingRight: 50 },
  glow: { borderRadius: 8, boxShadow: `0px 0px 10px ${rgba(warning, 0.8)}` },
});
