/*
 * Shows the week's matches in a preview and, under it, the buttons that suit the home state: the
 * line-up while matches are open, the live results once they are not. When it is too late, the
 * line-up button remains but opens an explanation instead of the line-up page. The state is worked
 * out by the parent; only whether the explanation is open is kept here.
 */
import { useNavigation } from '@react-navigation/native';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { it } from 'date-fns/locale/it';
import { parseISO } from 'date-fns/parseISO';
import { useState } from 'react';
import { useGetLastLineup } from '@/api/game/hooks';
import { assets } from '@/assets';
import { Button, ConfirmModal, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { BRVMatch } from '@/store/records/game';
import type { GameDay } from '@/store/records/matches';
import { DayPreview } from '../../shared/DayPreview';
import { LineupButton } from '../matches/LineupButton';
import { LAST_MATCH_DAY } from '../rules/gameConstants';
import type { HomeState } from './homeState';

interface WeekActionsProps {
  matches?: readonly BRVMatch[];
  currentDay: GameDay;
  state: HomeState;
  onLive: () => void;
}

/** Before the week's matches are made up. */
const placeholders = (['creator', 'ranked', 'ranked', 'ranked'] as const).map(
  (type, place): BRVMatch => ({ match_id: `${place}`, type, day: 0, team_home: '', team_away: '' }),
);

/** The week's matches, and what there is to do for them. */
export function WeekActions({ matches, currentDay, state, onLive }: WeekActionsProps) {
  const navigation = useNavigation();
  const [lineup] = useGetLastLineup();
  // Not the same as state.isLate: this is set by pressing the button when late, and cleared when
  // the modal closes.
  const [isTooLate, setIsTooLate] = useState(false);
  // The last line-up counts only if it belongs to the current day. One from day 4 seen on day 5
  // gives the insert title and the red button, as does having none at all.
  const isSet = lineup?.day === currentDay.day;
  const { hasMatches, isOpen, isLate } = state;

  function openLineup() {
    // Being late wins over open matches. Otherwise the first match's extracted value goes along,
    // or undefined if there are no matches.
    if (isLate) setIsTooLate(true);
    else navigation.navigate('BRV Formazione', { extracted: matches?.[0]?.extracted });
  }
  // Without matches the placeholders fill the preview and the friend's match is hidden. The
  // line-up button also appears on isLate alone, even with no matches, since its press is what
  // opens the explanation. From LAST_MATCH_DAY on, the modal leaves out the sentence about the
  // next draw.
  return (
    <View spacing={1}>
      <DayPreview
        type={hasMatches && !isOpen ? 'live' : 'next'}
        matches={hasMatches ? matches : placeholders}
        hideFriend={!hasMatches}
      />
      <View px={2} spacing={1}>
        {(hasMatches && isOpen) || isLate ? (
          <LineupButton
            title={translation.t(isSet ? 'button_edit_lineup' : 'insert_formation_title')}
            currentDay={currentDay}
            size="medium"
            bgColor={isSet ? 'light' : '#C7323A'}
            textColor={isSet ? theme.palette.text.opposite.secondary : theme.palette.text.primary}
            onClick={openLineup}
            testID="open-lineup"
          />
        ) : null}
        {hasMatches && !isOpen ? (
          <Button
            size="medium"
            fullWidth
            color={theme.palette.primary.focus}
            textColor="black"
            onClick={onLive}
            testID="open-live"
          >
            {translation.t('button_live_results')}
          </Button>
        ) : null}
      </View>
      {isTooLate ? (
        <ConfirmModal
          open
          title={translation.t('no_match_label')}
          image={assets.general.transfer_confirm}
          onClose={() => setIsTooLate(false)}
          showButtons={false}
          body={
            <View spacing={1}>
              <Typography align="center">{translation.t('no_match_for_current_day_label')}</Typography>
              {currentDay.day < LAST_MATCH_DAY ? (
                <Typography align="center">
                  {nextDraw(currentDay)} estratti i nuovi match e scoprirai chi sono i tuoi avversari e quale
                  capo palestra sfiderai!
                </Typography>
              ) : null}
            </View>
          }
        />
      ) : null}
    </View>
  );
}

/** When the next matches are drawn, as far as anybody knows. */
function nextDraw({ start_next_transfer_market }: GameDay): string {
  // A missing or unreadable date parses to an Invalid Date rather than throwing, and the check
  // below then picks the wording without a day.
  const opening = parseISO(start_next_transfer_market ?? '');
  // Begins the Italian sentence that the modal completes, so both forms must end in the verb. An
  // opening on the fifth of March gives "Il 05 marzo verranno"; without a date it is just
  // "Verranno", with a capital.
  return isValid(opening) ? `Il ${format(opening, 'dd MMMM', { locale: it })} verranno` : 'Verranno';
}
