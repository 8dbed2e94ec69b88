/*
 * Draws the market page for the times when nobody can trade: a countdown to the next opening, or
 * the message that the market has ended. Both views hand their time to the same Reopening block.
 * As long as no opening time is known, the current day is read again and again until an answer
 * brings one.
 */
import { parseISO } from 'date-fns/parseISO';
import { useEffect } from 'react';
import { useGetCurrentDay } from '@/api/game/hooks';
import { assets } from '@/assets';
import { CountDown, Icon, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useNow } from '@/platform/useNow';
import { settings } from '@/settings';

/** In ms. */
const IMPATIENCE = 15_000;

/** Until the market opens again. */
export function ClosedMarket({ opening }: { opening?: number }) {
  // Undefined when neither the current nor the next start lies ahead. The day is then reread at
  // once and every 15 seconds; as soon as a time arrives, the interval goes back to 0.
  const isDue = opening === undefined;
  // The next window's times come with the next match day.
  const [, , reread] = useGetCurrentDay({ pollingInterval: isDue ? IMPATIENCE : 0 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once when the time has come
  useEffect(() => {
    if (isDue) reread();
  }, [isDue]);
  return (
    <View centerCenter spacing={3} p={2} testID="market-closed">
      <View direction="row" alignItems="center" spacing={1}>
        <Icon src={assets.icons.light.sync_player} fontSize={22} />
        <Typography variant="h4">{translation.t('market_title')}</Typography>
      </View>
      <Reopening date={opening} />
    </View>
  );
}

/** After the last match day. */
export function EndedMarket() {
  // parseISO takes a time without an offset as local to the phone.
  const reopening = parseISO(settings.managerMarketReopening).getTime();
  // From that moment on the countdown goes and the message stays alone.
  const isDue = useNow(reopening) >= reopening;
  return (
    <View centerCenter spacing={3} p={2} testID="market-ended">
      <Typography align="center" color="textSecondary">
        {translation.t('market_ended_message')}
      </Typography>
      {isDue ? null : <Reopening date={reopening} />}
    </View>
  );
}

function Reopening({ date }: { date?: string | number }) {
  return (
    <View centerCenter>
      <Typography variant="h7" align="center">
        {translation.t('market_closed_message')}
      </Typography>
      <CountDown deadline={date} />
    </View>
  );
}
