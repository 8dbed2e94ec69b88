/*
 * Draws a header and several titled boxes of entries as one flat, virtualized list. The sections
 * are flattened into lines for titles, entries and toggles, and each line paints its own slice of
 * the box, so that the list can drop lines out of sight without breaking a box apart. Which long
 * sections are unfolded is kept here by section id. entriesOf prepares the entries of such a
 * section from friendships, with a single placeholder when there are none.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NothingHere } from '@/components/layout/NothingHere';
import { PlatformView, rgba, Typography, theme } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { FlashList } from '@/platform/FlashList';
import type { Friendship } from '@/store/records/game';
import { MoreToggle } from '../../shared/MoreToggle';
import { SectionTitle } from './Section';

interface FriendSection {
  /** Also the title's test id. */
  id: string;
  title: string;
  /** Each with a key. */
  entries: readonly ReactElement[];
}

interface FriendSectionsProps {
  header: ReactElement;
  sections: readonly FriendSection[];
  /** Nothing can be done in them for now. */
  isDimmed?: boolean;
}

interface Line {
  id: string;
  content: ReactElement;
  isFirst: boolean;
  isLast: boolean;
}

/** Entries of a section that leave the next one within reach. */
const FEW = 4;

/** A page of boxes that draws only what is seen of them: somebody may have hundreds of friends. */
export function FriendSections({ header, sections, isDimmed = false }: FriendSectionsProps) {
  // Ids of the unfolded sections. An id stays when its section goes away, so a section that
  // returns is open as before.
  const [unfolded, setUnfolded] = useState<readonly string[]>([]);
  // An offset below zero, as when the list is pulled past its top, still counts as being at the
  // top.
  const [isScrolled, setIsScrolled] = useState(false);
  const toggle = (id: string) =>
    setUnfolded((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  const lines = sections.flatMap(({ id, title, entries }, place): Line[] => {
    const isOpen = unfolded.includes(id);
    // The last section is shown whole, as nothing below it has to stay within reach. Others fold
    // from six entries on: five are drawn as they are, while six become four and a toggle, so that
    // a toggle hides at least two.
    const isLong = place < sections.length - 1 && entries.length > FEW + 1;
    const contents = [
      <SectionTitle key="title" title={title} testID={id} />,
      ...(isLong && !isOpen ? entries.slice(0, FEW) : entries),
      ...(isLong
        ? [
            <MoreToggle
              key="more"
              isOpen={isOpen}
              count={entries.length}
              onClick={() => toggle(id)}
              testID={`${id}-more`}
            />,
          ]
        : []),
    ];
    // The section's id keeps equal keys of two sections apart. Within one section the entries must
    // not use the keys "title" and "more", which the lines around them have; an entry without a
    // key would go by its place and change its id when others come in above.
    return contents.map((content, index) => ({
      id: `${id}/${content.key ?? index}`,
      content,
      isFirst: index === 0,
      isLast: index === contents.length - 1,
    }));
  });
  return (
    <FlashList
      data={lines}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={header}
      renderItem={({ item: { content, isFirst, isLast } }) => (
        <PlatformView style={[isFirst && styles.gap, isDimmed && styles.dimmed]}>
          <PlatformView style={[styles.line, isFirst && styles.first, isLast && styles.last]}>
            {content}
          </PlatformView>
        </PlatformView>
      )}
      extraData={isDimmed}
      onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
      // What comes in above must not move an entry under a finger, nor hide from somebody at the top.
      maintainVisibleContentPosition={{ disabled: !isScrolled }}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.column}
    />
  );
}

/** Nothing as long as the friendships are not known. */
export function entriesOf(
  friendships: readonly Friendship[] | undefined,
  ifNone: TextKey,
  draw: (friendship: Friendship) => ReactElement,
): ReactElement[] {
  // An unknown list passes this test too, since undefined is not 0, and gives no entries. What
  // goes on below is a list that is known and empty.
  if (friendships?.length !== 0) return friendships?.map(draw) ?? [];
  const text = translation.t(ifNone);
  return [
    ifNone === 'no_friends_message' ? (
      <NothingHere key="none" of="people" text={text} top={8} isFarDown />
    ) : (
      <Typography key="none" align="center" color="textSecondary">
        {text}
      </Typography>
    ),
  ];
}

/**
 * The space above a box belongs to the outer view, so it stays free of the box's background. Lines
 * have padding at the top and the last one also at the bottom, which gives 12 between entries and
 * at both ends.
 */
const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: theme.breakpoints.values.md,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingBottom: 24,
  },
  gap: { paddingTop: 16 },
  dimmed: { opacity: 0.4 },
  line: { paddingHorizontal: 12, paddingTop: 12, backgroundColor: rgba('white', 0.08) },
  first: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  last: { paddingBottom: 12, borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
});
