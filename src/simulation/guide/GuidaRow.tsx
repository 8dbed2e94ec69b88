import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { assets } from '@/assets';
import { CoinBadge, Icon, PlatformView, rgba, Tooltip, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { fittingFontSize } from '@/lineup/card/names';
import { getMedian } from '@/players/file/auctionFigureNames';
import { playersInAfrica } from '@/players/file/playersInAfrica';
import { CaptionedValue, CellCaption, CellValue, TARGET_COLOR } from '@/players/table/cells/CellText';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { PlayerWithStats } from '@/store/records/players';
import type { PlayerStrategy } from '@/store/records/strategies';
import type { GuideRules } from './GuideRules';
import { guideWidth, isNarrow } from './guideWidth';
import { PercentageWithBar } from './PercentageWithBar';
import { PlayerImageWithRole } from './PlayerImageWithRole';
import { playerName } from './playerName';
import { startingChance } from './startingChance';

interface GuidaRowProps extends Pick<GuideRules, 'isMantra' | 'mod' | 'participants' | 'period'> {
  player: PlayerWithStats;
  /** In the roster, from 0. */
  index: number;
  /** Somebody has bought him in the auction that is open. */
  purchased: boolean;
  playerStrategy?: PlayerStrategy;
}

/** One of a club's players: how likely he is to start, how he has played, what others paid for him. */
export function GuidaRow({
  player,
  index,
  purchased,
  playerStrategy,
  isMantra,
  mod,
  participants,
  period,
}: GuidaRowProps) {
  const window = useWindowDimensions();
  const width = guideWidth(window.width);
  const cells = isNarrow(window.width) ? narrowCells : usualCells;
  const besideName = Object.values(cells).reduce((sum, cell) => sum + cell, cells.rating + 6 * GAP);
  const median = getMedian(player, isMantra ? 'mantra' : 'classic', mod, participants ?? undefined, period);
  return (
    <Pressable
      role="button"
      aria-label={player.name}
      onPress={() => openPlayerSheet(player, isMantra, { playerStrategy })}
      testID={`guide-player-${player.player_id}`}
      style={({ pressed }) => [
        styles.row,
        index > 0 && styles.line,
        pressed && styles.pressed,
        purchased && styles.purchased,
      ]}
    >
      <PlatformView style={[styles.face, { width: cells.face }]}>
        <PlayerImageWithRole player={player} size={38} isMantra={isMantra} />
      </PlatformView>
      <Name text={playerName(player)} isTarget={Boolean(playerStrategy?.target)} width={width - besideName} />
      <StartingCell player={player} width={cells.starting} />
      <Figure caption={translation.t('avg_rating_acronym')} value={player.mv} width={cells.rating} />
      <Figure caption={translation.t('fantasy_avg_rating_acronym')} value={player.fmv} width={cells.rating} />
      <PlatformView style={[styles.price, { width: cells.price }]}>
        <PlatformView style={styles.priceCaption}>
          <CoinBadge size={8} />
          <CellCaption style={styles.line20}>{translation.t('avg_price_cardtable_header')}</CellCaption>
        </PlatformView>
        <CellValue style={styles.line20}>{median ? `${median}%` : '-'}</CellValue>
      </PlatformView>
    </Pressable>
  );
}

interface NameProps {
  text: string;
  isTarget: boolean;
  width: number;
}

function Name({ text, isTarget, width }: NameProps) {
  const fontSize = fittingFontSize(text, isTarget ? width - STAR : width, theme.typography.size.md);
  return (
    <PlatformView style={[styles.name, { width }]}>
      <CellValue style={[{ fontSize }, styles.nameText, isTarget && styles.target]}>{text}</CellValue>
      {isTarget ? <Icon name="star" fontSize={STAR} color={TARGET_COLOR} /> : null}
    </PlatformView>
  );
}

interface FigureProps {
  caption: string;
  value?: number | null;
  width: number;
}

function Figure({ caption, value, width }: FigureProps) {
  return (
    <PlatformView style={[styles.cell, { width }]}>
      <CaptionedValue caption={caption} value={String(value ?? '')} />
    </PlatformView>
  );
}

function StartingCell({ player, width }: { player: PlayerWithStats; width: number }) {
  if (playersInAfrica.includes(player.player_id)) {
    return (
      <PlatformView style={[styles.away, { width }]}>
        <Tooltip title={translation.t('africa_cup_label')}>
          <PlatformView style={styles.africa}>
            <Icon src={assets.icons.light.africa} fontSize={14} />
          </PlatformView>
        </Tooltip>
      </PlatformView>
    );
  }
  const { percent, color } = startingChance(player.tit_index);
  return (
    <PlatformView style={[styles.cell, { width }]}>
      <CellCaption style={[styles.line20, styles.centred]}>
        {translation.t('starter_acronym_title')}
      </CellCaption>
      <PercentageWithBar
        size="small"
        width={width}
        minWidth={width}
        fontWeight={600}
        usedPerc={percent}
        totPerc={100}
        getColor={() => color}
      />
    </PlatformView>
  );
}

/** In px. */
const GAP = 4;
const STAR = 16;

/** Widths in px. */
const usualCells = { face: 58, starting: 80, rating: 38, price: 67 };
const narrowCells = { face: 44, starting: 56, rating: 34, price: 52 };

const styles = StyleSheet.create({
  row: { height: 58, flexDirection: 'row', alignItems: 'center', gap: GAP, paddingRight: GAP },
  line: { borderTopWidth: 0.5, borderTopColor: rgba('white', 0.2) },
  pressed: { opacity: 0.8 },
  purchased: { opacity: 0.4 },
  face: { height: 58, alignItems: 'center', justifyContent: 'flex-end' },
  name: { flexDirection: 'row', alignItems: 'center' },
  nameText: { flexShrink: 1 },
  target: { color: TARGET_COLOR },
  cell: { height: 45 },
  away: { alignItems: 'center' },
  africa: { padding: 6, borderRadius: 100, backgroundColor: theme.palette.error.main },
  price: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: rgba('white', 0.08),
  },
  priceCaption: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  line20: { lineHeight: 20 },
  centred: { textAlign: 'center' },
});
