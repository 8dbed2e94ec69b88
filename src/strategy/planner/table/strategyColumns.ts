/*
 * Lists the planner's columns from left to right, each with the row field it reads and the
 * settings its cell needs. An optional call column comes first, then the plan and the player's
 * values, then one season's statistics. Role, rule set, credits and the user's rights in the
 * auction decide which columns appear and which bounds or fields they use. Accessors must match
 * the field names of the rows, including the season prefix.
 */
import appConfig from '@/config';
import { type TextKey, translation } from '@/i18n';
import { highestPrice } from '@/plain/percentages';
import type { CallMode } from '@/store/records/auctions';
import type { SeasonCode } from '@/store/records/players';
import { CELL_TYPES, type CellProps, INPUT_TYPES } from './cellTypes';
import type { StrategyColumn } from './StrategyTableRow';

interface ColumnsOf {
  role: string;
  isMantra: boolean;
  /** In which prices are typed. */
  myCredits: number;
  /** Whose statistics are shown. */
  selectedSeason?: SeasonCode;
  isAsta?: boolean;
  astaMode?: CallMode | null;
  imAdmin?: boolean;
  teamId?: string;
}

const { TEXT, INPUT, PICKER, LIVEVALUE, MAIN, CHECKBOX, FACE, FASCIA } = CELL_TYPES;

/** In px. */
const FIGURE_WIDTH = 40;

/** The table's columns from left to right. */
export function strategyColumns(table: ColumnsOf): StrategyColumn[] {
  const { role, isMantra, myCredits } = table;
  // Both spellings occur as the table's role. Goalkeepers get two figures of their own in place of
  // four for the other players, hence 21 columns instead of 23 outside an auction.
  const isGoalkeeper = role === 'P' || role === 'Por';
  return [
    ...callColumn(table),
    { id: 'fascia', accessor: 'fascia_main', cellProps: { cellType: FASCIA, isMantra, role } },
    { id: 'face', accessor: 'face', cellProps: { cellType: FACE } },
    { id: 'name', accessor: 'main', cellProps: { cellType: MAIN, width: 125, isMantra } },
    column('price', 'price_cardtable_header', {
      cellType: INPUT,
      inputType: INPUT_TYPES.PRICE,
      min: 0,
      max: highestPrice(myCredits),
      width: 50,
    }),
    column('percentage', 'budget_cardtable_header', {
      cellType: INPUT,
      inputType: INPUT_TYPES.PERCENTAGE,
      min: 0,
      max: 100,
    }),
    column('spesa_media_altri', 'avg_price_cardtable_header', { cellType: LIVEVALUE, width: 50 }),
    {
      id: 'quotazione',
      accessor: isMantra ? 'quotazione_mantra' : 'quotazione',
      Header: 'Quot.',
      cellProps: { cellType: TEXT, width: FIGURE_WIDTH, border: 'right' },
    },
    indexColumn('tit_index', 'starter_short_cardtable_header'),
    indexColumn('aff_index', 'reliability_cardtable_header'),
    indexColumn('inf_index', 'injury_header_short'),
    column('xfmv', 'expected_fantasy_rating_label', { cellType: TEXT, width: 50 }),
    ...seasonColumns(table.selectedSeason ?? appConfig.currentSeason, isGoalkeeper),
  ];
}

/** In the auction room, for whoever may choose the player who comes next. */
function callColumn({ isAsta, astaMode, imAdmin, teamId }: ColumnsOf): StrategyColumn[] {
  // In these two modes only the administrator gets the column; in the others everybody in the room
  // does.
  const isDrawn = astaMode === 'random' || astaMode === 'alphabetic';
  if (!isAsta || (isDrawn && !imAdmin)) return [];
  // The id doubles as the accessor, so it also tells the cell which of the two actions is meant.
  const id = astaMode === 'assegna' ? 'assegna' : 'chiama';
  return [column(id, 'auction_label', { cellType: CHECKBOX, width: 90, teamId, imAdmin })];
}

function seasonColumns(season: SeasonCode, isGoalkeeper: boolean): StrategyColumn[] {
  // The season goes in front of the name, as in "s_24_25_mv", which must be the key that
  // `buildSeason` writes; a name missing there would leave the column empty.
  const figure = (name: string, Header: TextKey, border?: 'left') =>
    column(`${season}_${name}`, Header, { cellType: TEXT, width: FIGURE_WIDTH, border });
  // Only the first figure has a border, which sets the season's block apart from the columns
  // before it.
  return [
    figure('mv', 'avg_rating_acronym', 'left'),
    figure('fmv', 'fantasy_avg_rating_acronym'),
    figure('presenze', 'matches_played_acronym'),
    figure('titolare', 'percentage_starts_label'),
    figure('minuti', 'minutes_filter_short'),
    figure('inj', 'injured_filter_short'),
    ...(isGoalkeeper
      ? [figure('gs', 'goals_filter_short'), figure('rigori_parati', 'saved_penalties_filter_short')]
      : [
          figure('gf', 'goals_scored_label'),
          figure('ass', 'assist_label'),
          figure('rigori_fatti', 'penalty_kicks_cardtable_header'),
          figure('rigori_sbagliati', 'missed_penalties_filter_short'),
        ]),
    figure('amm', 'yellow_cards_acronym'),
    figure('esp', 'red_cards_acronym'),
  ];
}

/**
 * Uses the accessor as the id as well, and translates the header when the columns are built, so a
 * change of language shows once they are built again.
 */
function column(accessor: string, Header: TextKey, cellProps: CellProps): StrategyColumn {
  return { id: accessor, accessor, Header: translation.t(Header), cellProps };
}

/**
 * Starting, reliability and injury indices share the same picker and the same way of reading a
 * value.
 */
function indexColumn(accessor: string, Header: TextKey): StrategyColumn {
  return column(accessor, Header, { cellType: PICKER, inputType: INPUT_TYPES.INDICE });
}
