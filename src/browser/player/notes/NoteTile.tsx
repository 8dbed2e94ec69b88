/*
 * Draws the round tiles of a player's notes: one for a tag, and one that adds notes. Both hand
 * their label, badge background and content to the same Tile, which sets the layout and the press.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, Image, PlatformView, rgba, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { verticalGradient } from '@/players/table/cells/verticalGradient';
import { notesMap } from '@/strategy/notesMap';

interface TileProps {
  label: string;
  fill: ViewStyle;
  isFaint?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The fill comes after the badge's own style, so it wins where both set a property.
 */
function Tile({ label, fill, isFaint, onPress, children }: TileProps) {
  return (
    <Pressable role="button" onPress={onPress} style={[styles.tile, isFaint && styles.faint]}>
      <PlatformView style={[styles.badge, fill]}>{children}</PlatformView>
      <Typography fontSize="sm" align="center" capitalize>
        {label}
      </Typography>
    </Pressable>
  );
}

/**
 * A tag that notesMap does not know draws nothing; a known one without a name is labelled with the
 * tag itself.
 */
export function NoteTile({ tag, onPress }: { tag: string; onPress: () => void }) {
  const look = notesMap[tag];
  if (!look) return null;
  const { main, gradient } = theme.palette[look.color];
  return (
    <Tile label={look.name ?? tag} fill={verticalGradient(main, gradient)} onPress={onPress}>
      <Image src={look.img} width={28} height={28} />
    </Tile>
  );
}

/**
 * Faint once there are other notes, yet it can be pressed all the same.
 */
export function AddNoteTile({ isFirst, onPress }: { isFirst: boolean; onPress: () => void }) {
  return (
    <Tile label={translation.t('add_note_text')} fill={styles.add} isFaint={!isFirst} onPress={onPress}>
      <Icon name="add" fontSize={28} />
    </Tile>
  );
}

/**
 * A quarter of the width puts four tiles in a row, and a radius of half the badge's 44 px makes it
 * a circle.
 */
const styles = StyleSheet.create({
  tile: { width: '25%', alignItems: 'center', gap: 4 },
  faint: { opacity: 0.5 },
  badge: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  add: { backgroundColor: rgba('white', 0.15) },
});
