/*
 * Shows a player's deployability on a square tinted by the score, or the picture of his absence in
 * the score's place. Colour, tint and text come from the same value. Unless a creator gave the
 * score, the square is a button that dispatches the row to the store, to open the deployment
 * modal.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon, PlatformView, rgba, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { setOpenDeploymentModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { absencePictures, absenceText } from '../absence';
import { getDeployabilityColor } from '../getDeployabilityColor';
import type { PlayerTableRow } from '../PlayerTableRow';
import { CELL_HEIGHT } from './Cell';
import { CellCaption, CellValue } from './CellText';
import { plainTint } from './fills';

interface SpecializedDeployabilityCellProps {
  row: PlayerTableRow;
  header?: string;
}

/** How much it pays to field a player. A press explains it, unless a creator gave the score. */
export function SpecializedDeployabilityCell({ row, header }: SpecializedDeployabilityCellProps) {
  // The score is text, and its length picks the type size: "10.0" has 4 characters and stays
  // large, while a longer word gets the smallest size so that it fits the square.
  const { deployability = '-', isCreatorValue, name } = row;
  // Takes just the first picture, as the square has room for one; with no absence this is
  // undefined and the score shows.
  const [absence] = absencePictures(row);
  // The tint still follows the score when an absence picture covers it. plainTint keeps one style
  // per colour, so cells with the same colour share it.
  const style = [
    styles.cell,
    header && styles.captioned,
    plainTint(getDeployabilityColor(deployability, false)),
  ];
  // Built once, so that the plain view and the button below look alike.
  const content = (
    <>
      {header ? <CellCaption>{header}</CellCaption> : null}
      <PlatformView style={styles.middle}>
        {absence ? (
          <Icon src={absence} fontSize={15} resizeMode="contain" />
        ) : (
          <CellValue
            style={[
              deployability.length > LONGEST_SCORE ? styles.word : styles.score,
              { color: getDeployabilityColor(deployability, false, true) },
            ]}
          >
            {deployability}
          </CellValue>
        )}
      </PlatformView>
    </>
  );
  // A plain view has no press handler, so a creator's score opens no modal.
  if (isCreatorValue) return <PlatformView style={style}>{content}</PlatformView>;
  // The label tells the absence when there is one, else the score, just as the picture takes the
  // score's place on screen.
  return (
    <Pressable
      role="button"
      aria-label={[
        translation.t('deployability_cardtable_title'),
        name,
        absenceText(row) ?? deployability,
      ].join(' ')}
      onPress={() => store.dispatch(setOpenDeploymentModal({ isOpen: true, modalData: { data: row } }))}
      style={style}
    >
      {content}
    </Pressable>
  );
}

/** "10.0"; what is longer is the word for scores that are on their way. */
const LONGEST_SCORE = 4;

const styles = StyleSheet.create({
  cell: {
    width: CELL_HEIGHT,
    height: CELL_HEIGHT,
    alignItems: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: rgba('white', 0.34),
  },
  captioned: { paddingTop: 2 },
  middle: { flex: 1, justifyContent: 'center' },
  score: { fontSize: theme.typography.size.xl, fontWeight: 600 },
  word: { fontSize: theme.typography.size.xs, fontWeight: 600 },
});
