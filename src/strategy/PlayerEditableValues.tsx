/*
 * Shows a player's planned price, tier and skill indices, and turns each press into a save. Every
 * edit first passes `editOwnStrategy`, which decides whether it may run. Price and indices are
 * then asked for through a dialog request whose callback saves the answer, while a tier is picked
 * right on the sheet. The tier is the one value with local state: it changes at once, is saved a
 * moment later and gives way when the entry brings another value.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Icon, type IconProps, PlatformView, rgba, Typography, theme } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { amountOf } from '@/plain/percentages';
import { getMedian } from '@/players/file/auctionFigureNames';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats, PriceModifier } from '@/store/records/players';
import type { PlayerStrategy, Strategy } from '@/store/records/strategies';
import { editOwnStrategy } from './editOwnStrategy';
import { tierField } from './playerTier';
import { askForValue } from './requests';
import { savePlayerStrategy, selectIsWaiting } from './savePlayerStrategy';
import { FigureTile, IndexView } from './values/IndexView';
import { PriceBoxes } from './values/PriceBoxes';
import type { EditedValue } from './values/playerValueChange';
import { savePlayerValue } from './values/savePlayerValue';
import { TierChips } from './values/TierChips';

interface PlayerEditableValuesProps {
  player: PlayerWithStats;
  playerStrategy: PlayerStrategy;
  /** In which prices are shown: the open strategy's, or in an auction's room the league's. */
  credits: number;
  isInRoom?: boolean;
  /** Of the open strategy, as are those below. */
  customFasce?: Strategy['custom_fasce'];
  isMantra: boolean;
  /** In a mantra strategy each of a player's roles has its own tier; the first one's unless given. */
  role?: string;
  mod?: PriceModifier | null;
  participants?: Strategy['participants'];
  period?: Strategy['period'];
}

/**
 * Each field name is read from the entry first and from the player if the entry has none or 0. It
 * is also the name under which an edit is saved.
 */
const indices = [
  { field: 'tit_index', title: 'formation_starting_label' },
  { field: 'inf_index', title: 'integrity_label' },
  { field: 'aff_index', title: 'reliability_label' },
] as const;

/** In ms. The chosen chip is drawn first: a new tier makes the whole table behind the sheet draw itself again. */
const TIER_DELAY = 200;

/** What the open strategy plans for a player, each value saved as soon as it is edited. */
export function PlayerEditableValues({
  player,
  playerStrategy,
  credits,
  isInRoom,
  customFasce,
  isMantra,
  role = '',
  mod,
  participants,
  period,
}: PlayerEditableValuesProps) {
  // The field that tier edits write to. Outside mantra a player has a single tier, whatever role
  // is passed.
  const field = isMantra ? tierField(role, player.mantra_roles) : 'fascia';
  // A role without a tier of its own, or with 0, shows the first one: with `fascia` 2 and
  // `fascia_second` 0 the result is 2.
  const tierOf = (entry: PlayerStrategy) => entry[field] || entry.fascia;
  const [tier, setTier] = useTier(tierOf(playerStrategy));
  const { player_id, strategy_id, price = 0 } = playerStrategy;
  const isWaiting = useAppSelector(selectIsWaiting(playerStrategy));
  // A median of 0 means that no average is known. The price boxes then get undefined, not an
  // amount of 0.
  const median = getMedian(player, isMantra ? 'mantra' : 'classic', mod, participants, period);

  // `field` is the parameter here and hides the tier field above; the same goes for `editIndex`
  // and the loop over the indices.
  const save = (field: EditedValue) => (picked: number) =>
    savePlayerValue(playerStrategy, field, picked, credits, isInRoom);
  // A price that is missing or 0 opens the dialog at 1.
  const editPrice = () => askForValue({ type: 'price', data: { prov: price || 1 }, callback: save('price') });
  const editIndex = (field: EditedValue) => askForValue({ type: 'indice', callback: save(field) });
  function chooseTier(chosen: number) {
    // Shows what the entry will amount to after the save, which can differ from the chip pressed:
    // clearing a second role's tier brings up the first role's.
    setTier(tierOf({ ...playerStrategy, [field]: chosen }));
    // The ids and the field are those of the moment of the pick, and nothing clears the timer, so
    // the save still reaches the right entry if the sheet closes within the delay.
    setTimeout(() => savePlayerStrategy({ player_id, strategy_id, [field]: chosen }), TIER_DELAY);
  }

  return (
    <PlatformView style={styles.panel}>
      <Section
        title="price_cardtable_header_upperC"
        icon={{ src: assets.icons.light.coin }}
        isWaiting={isWaiting}
      >
        <PriceBoxes
          price={price}
          averagePrice={median ? amountOf(median, credits) : undefined}
          onClick={() => editOwnStrategy(editPrice)}
        />
      </Section>
      <Section title="tier_upperC_label" icon={{ name: 'diamond' }}>
        <TierChips
          customFasce={customFasce}
          chosen={tier}
          onChoose={(chosen) => editOwnStrategy(() => chooseTier(chosen))}
        />
      </Section>
      <Section title="skills_label" icon={{ name: 'star' }}>
        <PlatformView style={styles.skills}>
          {indices.map(({ field, title }) => (
            <Fragment key={field}>
              <IndexView
                title={translation.t(title)}
                value={playerStrategy[field] || player[field] || 0}
                onClick={() => editOwnStrategy(() => editIndex(field))}
              />
              <PlatformView style={styles.divider} />
            </Fragment>
          ))}
          <FigureTile title={translation.t('expected_fantasy_rating_label')} value={player.xfmv} />
        </PlatformView>
      </Section>
    </PlatformView>
  );
}

/** The tier picked last, until the entry gets another one, as when the pick was refused. */
function useTier(saved: number | undefined) {
  // `tier` is what the sheet shows and `known` the saved value seen last. They differ as long as a
  // pick is on its way.
  const [tier, setTier] = useState(saved);
  const [known, setKnown] = useState(saved);
  // Setting state while rendering makes React render again before anything is drawn, so an
  // outdated tier never flashes up. The condition ends the repetition, as `known` equals `saved`
  // the next time. After a pick of 4 over a saved 1, the entry goes to 4 and the pick stays; if it
  // then returns to 1, `tier` equals `known` and follows.
  if (saved !== known) {
    setKnown(saved);
    // A pick that is still to be saved stays.
    if (tier === known) setTier(saved);
  }
  return [tier, setTier] as const;
}

interface SectionProps {
  title: TextKey;
  icon: Pick<IconProps, 'name' | 'src'>;
  /** An edit waits for a line. */
  isWaiting?: boolean;
  children: ReactNode;
}

function Section({ title, icon, isWaiting, children }: SectionProps) {
  return (
    <PlatformView style={styles.section}>
      <PlatformView style={styles.heading}>
        <Icon {...icon} fontSize={16} color={theme.palette.text.secondary} />
        <Typography variant="h7" role="heading">
          {translation.t(title)}
        </Typography>
        {isWaiting ? (
          <Typography role="status" fontSize="sm" color={theme.palette.warning.focus}>
            {translation.t('edit_waiting_label')}
          </Typography>
        ) : null}
      </PlatformView>
      {children}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 20, padding: 12, borderRadius: 16, backgroundColor: rgba('black', 0.3) },
  section: { gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  divider: { width: 1, backgroundColor: theme.palette.elements.divider.primary },
  skills: { flexDirection: 'row' },
});
