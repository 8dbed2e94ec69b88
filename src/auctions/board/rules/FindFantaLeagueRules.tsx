/*
 * Lays out the rules of a public league from two sources: the announcement gives the start date
 * and the notes, and its auction gives the rest. The auction's record first passes through
 * readLeague, and the rows then read from that result. An announcement without an auction shows
 * just the date and the notes. Everything here is for reading; no control reports a change.
 */
import type { ReactNode } from 'react';
import { assets } from '@/assets';
import { Checkbox, Icon, SummaryViewHeader, Switch, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { readLeague } from '@/modules/shared/asta/records/readLeague';
import type { Fantaleague, FindFantaLeague } from '@/store/records/auctions';
import { callingMode } from '../callingMode';
import { startTime } from '../startTime';
import { LeagueRuleView } from './LeagueRuleView';

/** How a public league plays, for whoever thinks of joining it. */
export function FindFantaLeagueRules({ league }: { league: FindFantaLeague }) {
  // Both can be missing: without an auction its sections are left out, and without a description a
  // text says that there are no notes.
  const { fantaleague, description } = league;
  return (
    <View fullWidth spacing={2} testID="league-rules">
      <SummaryViewHeader title={translation.t('league_card_league_label')} size="medium" />
      <Row>
        <LeagueRuleView
          label={translation.t('start_date_label')}
          value={startTime(league.start_date, 'dd/MM/yyyy')}
        />
      </Row>
      {fantaleague ? (
        <AuctionRules fantaleague={fantaleague} teams={fantaleague.num_teams ?? league.num_teams} />
      ) : null}
      <SummaryViewHeader title={translation.t('auction_notes_label')} size="small" />
      {description ? (
        <Typography>{description}</Typography>
      ) : (
        <Typography color="textSecondary">{translation.t('no_notes')}</Typography>
      )}
    </View>
  );
}

/**
 * The number of teams comes separately, because it falls back on the announcement's when the
 * auction has none: an auction without a number in an announcement for 8 teams shows 8.
 */
function AuctionRules({ fantaleague, teams }: { fantaleague: Fantaleague; teams: number }) {
  // The rows choose between two labels by testing a single value. Any list of players other than
  // "euroleghe" reads as Serie A, and any bidding mode other than "free" as ordered, so a third
  // value would need its own case here.
  const rules = readLeague(fantaleague);
  // Puts the translated unit after the number, for both the first call and the later ones.
  const seconds = (time: number) => `${time} ${translation.t('seconds_label')}`;
  return (
    <>
      <SummaryViewHeader title={translation.t('league_card_auction_label')} size="medium" />
      <Row>
        <LeagueRuleView value={rules.asta_type} />
        <LeagueRuleView value={rules.players_list === 'euroleghe' ? 'Euroleghe' : 'Serie A'} />
      </Row>
      <Row>
        <LeagueRuleView label={translation.t('calling_mode')} value={callingMode(rules.asta_mode)} />
        <LeagueRuleView
          label={translation.t('bidding_mode')}
          value={translation.t(rules.raise_mode === 'free' ? 'free_label' : 'ordered_call_text')}
        />
      </Row>
      <Row>
        <Checkbox checked={rules.call_at_quotaz} aria-label={translation.t('call_at_quotation_price_text')} />
        <Typography color="textSecondary" style={shrinking}>
          {translation.t('call_at_quotation_price_text')}
        </Typography>
      </Row>
      <Row>
        <LeagueRuleView
          label={translation.t('time_in_first_call_label')}
          value={seconds(rules.counter_time_first)}
        />
        <LeagueRuleView
          label={translation.t('time_in_other_calls_label')}
          value={seconds(rules.counter_time)}
        />
      </Row>
      <SummaryViewHeader title={translation.t('rules_title')} size="medium" />
      <Row>
        <Typography style={shrinking}>{translation.t('no_mod')}</Typography>
        <Switch disabled checked={rules.mod === 'mod_classic'} aria-label={translation.t('yes_mod')} />
        <Typography style={shrinking}>{translation.t('yes_mod')}</Typography>
      </Row>
      <Row>
        <LeagueRuleView label={translation.t('team_number_label')} value={teams} />
        <LeagueRuleView
          label={translation.t('initial_credits_label')}
          value={rules.num_credits}
          append={<Icon src={assets.icons.colored.dollar} fontSize={18} />}
        />
      </Row>
      <Row>
        <Typography style={growing}>{translation.t('max_purchases_per_player_text')}</Typography>
        <LeagueRuleView value={rules.max_purchases_per_player} />
      </Row>
    </>
  );
}

/**
 * Centres its children on one line across the full width; a text in it needs one of the styles
 * below to stay inside.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <View direction="row" justify="center" alignItems="center" spacing={1.5} fullWidth>
    {children}
  </View>
);

/**
 * For texts beside a control: they keep their natural width while it fits and wrap when it does
 * not.
 */
const shrinking = { flexShrink: 1 };
/**
 * Takes all the width that is left, which pushes the value beside it to the end of the row.
 */
const growing = { flex: 1 };
