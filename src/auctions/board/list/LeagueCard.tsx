/*
 * Draws one league as a pressable card, with a countdown below it for leagues that the person
 * belongs to. The figures come from the announcement and its auction. Where the auction is
 * missing, its type and credits show a dash and the teams read 0/0. The card keeps no selection of
 * its own: the parent passes isSelected and acts on onPress.
 */
import { assets } from '@/assets';
import {
  fillUnder,
  Icon,
  MatchCountDown,
  type PictureSource,
  pressedState,
  rgba,
  Typography,
  theme,
  View,
} from '@/components/MD';
import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import { useNow } from '@/platform/useNow';
import { callingMode } from '../callingMode';
import { startTime } from '../startTime';
import { type BoardLeague, membersOf, nameOf, teamsOf } from './boardLeague';

interface LeagueCardProps {
  league: BoardLeague;
  isSelected: boolean;
  onPress: () => void;
}

const { light } = assets.icons;

export function LeagueCard({ league, isSelected, onPress }: LeagueCardProps) {
  const { fantaleague } = league;
  const { text, fuksia, info } = theme.palette;
  // Used only while the card is selected; the colour tells a joined league from one of other
  // people.
  const chosenGround = fillUnder(text.primary, (league.isIscritto ? fuksia : info).main);
  return (
    <View spacing={0.5} mb={1.5}>
      <View
        clickable
        onClick={onPress}
        role="button"
        {...pressedState(isSelected)}
        spacing={1}
        p={1.5}
        borderRadius={4}
        backgroundColor={isSelected ? chosenGround : rgba('white', 0.08)}
        testID="league-card"
      >
        <View direction="row" alignItems="center" spacing={1.5}>
          <Typography variant="h7" color={theme.palette.warning.light} maxLines={2} style={growing}>
            {nameOf(league)}
          </Typography>
          <Figure icon={light.users} value={`${membersOf(league).length}/${teamsOf(league).length}`} />
          <Figure icon={light.gavel} value={startCase(fantaleague?.asta_type ?? '') || '-'} />
          <Figure icon={light.coin} value={fantaleague?.num_credits ?? '-'} />
        </View>
        <View direction="row" justify="space-between" spacing={1.5} wrap>
          <Figure icon={light.calendar} value={startTime(league.start_date, 'dd/MM/yyyy HH:mm')} />
          <Figure icon={light.barrier} value={callingMode(fantaleague?.asta_mode)} />
        </View>
      </View>
      {league.isIscritto ? <TimeToStart start_date={league.start_date} /> : null}
    </View>
  );
}

/** Nothing once the auction has started. */
function TimeToStart({ start_date }: { start_date: string }) {
  // Brings a new render as time passes, so the countdown can vanish without any change in the
  // props.
  const now = useNow(start_date);
  // The negation matters for an unreadable date: it parses to NaN, which is never greater, so
  // nothing is shown. Asking whether the start is at or before now would let it through.
  if (!(Date.parse(start_date) > now)) return null;
  return <MatchCountDown date={start_date} text={translation.t('starts_in')} variant="body2" />;
}

function Figure({ icon, value }: { icon: PictureSource; value: string | number }) {
  return (
    <View direction="row" alignItems="center" spacing={0.5}>
      <Icon src={icon} fontSize={14} />
      <Typography variant="body2">{value}</Typography>
    </View>
  );
}

/**
 * The name takes the width that the figures leave, and wraps within it.
 */
const growing = { flex: 1 };
