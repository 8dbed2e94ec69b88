import { use } from 'react';
import { View as PlatformView, StyleSheet } from 'react-native';
import Sortable from 'react-native-sortables';
import { dragHandle, moveActions } from '@/platform/moveActions';
import { DialogScroller } from '../Dialog/DialogScroller';
import { Icon } from '../Icon/Icon';
import { Typography } from '../Typography/Typography';
import { theme } from '../theme/theme';

interface DraggableRow {
  id: string;
  name: string;
}

interface DraggableListProps {
  /** In their present order. */
  rows: readonly DraggableRow[];
  /** Gets all ids in the order that the person has made. */
  onReorder: (ids: string[]) => void;
}

/** Names that a finger or a mouse puts in another order. A dialog around scrolls when one is held at its edges. */
export function DraggableList({ rows, onReorder }: DraggableListProps) {
  const scroller = use(DialogScroller);
  function move(id: string, places: -1 | 1) {
    const ids = rows.map((row) => row.id);
    const from = ids.indexOf(id);
    const to = from + places;
    if (to < 0 || to >= ids.length) return;
    ids.splice(to, 0, ...ids.splice(from, 1));
    onReorder(ids);
  }
  return (
    <Sortable.Grid
      columns={1}
      scrollableRef={scroller}
      rowGap={4}
      data={[...rows]}
      keyExtractor={({ id }) => id}
      onDragEnd={({ data }) => onReorder(data.map(({ id }) => id))}
      customHandle
      dragActivationDelay={0}
      dragActivationFailOffset={Number.MAX_SAFE_INTEGER}
      overDrag="vertical"
      activeItemScale={1.03}
      inactiveItemOpacity={0.6}
      renderItem={({ item: { id, name } }) => (
        <PlatformView
          role="button"
          aria-label={name}
          testID={`draggable-item-${id}`}
          style={styles.row}
          {...moveActions((places) => move(id, places))}
        >
          <Sortable.Handle style={styles.handle}>
            <PlatformView {...dragHandle}>
              <PlatformView style={styles.name}>
                <Icon name="drag_indicator" fontSize="small" color="secondary" />
                <Typography variant="h7" noWrap>
                  {name}
                </Typography>
              </PlatformView>
            </PlatformView>
          </Sortable.Handle>
        </PlatformView>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    borderRadius: theme.borders.borderRadius.sm * 4,
    backgroundColor: theme.palette.background.tertiary,
  },
  /** Beside it a finger scrolls a list that is longer than the screen. */
  handle: { marginRight: 48 },
  name: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 8 },
});
