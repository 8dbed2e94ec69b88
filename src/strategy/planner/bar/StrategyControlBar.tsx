/*
 * Shows either a scrolling row of controls or the search field in its place. The role tab, filters
 * and search text belong to the caller and are changed through its setters, while the sort order
 * and the hiding of purchases are read from and written to the persisted slice. Only whether the
 * search or the sort dialog is open is kept here. In an auction room the row also carries the
 * strategy bar and the purchases switch.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { compare, Icon, IconButton, SwitchEntry } from '@/components/MD';
import { translation } from '@/i18n';
import { ScrollView } from '@/platform/scrollers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setHidePurchases } from '@/store/slices/persisted';
import { StrategyBar } from '../../bar/StrategyBar';
import { defaultOrders } from '../list/orderRows';
import type { TableFilter } from '../table/playersTableData';
import { barStyles, CIRCLE, GAP } from './barStyles';
import { PlannerSearch } from './PlannerSearch';
import { RoleTabs } from './RoleTabs';
import { SortDialog } from './SortDialog';
import { TargetsButton } from './TargetsButton';

interface StrategyControlBarProps {
  /** In an auction room, where the open strategy's settings have no place of their own. */
  isAsta: boolean;
  roles: readonly string[];
  /**
   * An index into roles, not a role name.
   */
  tabValue: number;
  handleSetTabValue: (index: number) => void;
  filters: readonly TableFilter[];
  setFilters: (filters: readonly TableFilter[]) => void;
  search: string;
  setSearch: (search: string) => void;
}

/** What the planner's table shows, and in which order. */
export function StrategyControlBar({ search, setSearch, ...controls }: StrategyControlBarProps) {
  // A search that is already set on mount opens the field at once, so the text in force is visible
  // and can be cleared.
  const [isSearching, setIsSearching] = useState(search !== '');
  // The two views replace each other, so Controls is mounted anew after a search and its scroll
  // position is set again from the selected tab.
  if (!isSearching) return <Controls {...controls} onSearch={() => setIsSearching(true)} />;

  function close() {
    // Both steps belong together: hiding the field without emptying the text would leave a search
    // in force with nothing on screen to show it.
    setIsSearching(false);
    setSearch('');
  }
  return <PlannerSearch search={search} setSearch={setSearch} onClose={close} />;
}

interface ControlsProps extends Omit<StrategyControlBarProps, 'search' | 'setSearch'> {
  onSearch: () => void;
}

function Controls({
  isAsta,
  roles,
  tabValue,
  handleSetTabValue,
  filters,
  setFilters,
  onSearch,
}: ControlsProps) {
  // Lets the row scroll to the selected role once its content has been measured, and again when
  // the content's size changes, not on each tab press. Tabs 0 to 3 leave the row at its start; tab
  // 5 scrolls by (5 - 3) * (45 + 8) = 106 px, which keeps the search button's width and three
  // tabs' worth of space before it.
  const row = useRef<ScrollView>(null);
  const hasTargets = filters.includes('target');
  // The other filters survive a press on the targets button: ['target', x] becomes [x], and the
  // next press gives [x, 'target']. Since 'target' is filtered out first, it is not added twice.
  const others = filters.filter((filter) => filter !== 'target');

  /** A rule set may have more roles than the screen has room for. */
  const showSelected = () =>
    row.current?.scrollTo({ x: Math.max(0, tabValue - 3) * (CIRCLE + GAP), animated: false });

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={showSelected}
      style={styles.scroller}
      contentContainerStyle={styles.row}
    >
      <IconButton aria-label={translation.t('search_label')} onClick={onSearch} style={barStyles.circle}>
        <Icon name="search" fontSize="medium" />
      </IconButton>
      <RoleTabs roles={roles} selected={tabValue} onSelect={handleSetTabValue} />
      <OrderButton />
      {isAsta ? <StrategyBar /> : null}
      <TargetsButton
        isActive={hasTargets}
        onPress={() => setFilters(hasTargets ? others : [...others, 'target'])}
      />
      {isAsta ? <HidePurchases /> : null}
    </ScrollView>
  );
}

/** White while the table has an order of the person's own. */
function OrderButton() {
  // The dialog is mounted only while open, so each opening starts its draft from the order saved
  // at that moment.
  const [isOpen, setIsOpen] = useState(false);
  const order = useAppSelector(({ persisted }) => persisted.tableFilterOrder);
  // A missing or empty order counts as the default. Reset in the dialog saves defaultOrders
  // itself, which is why the content is compared and not just whether something is saved.
  const isOwn = Boolean(order?.length) && !compare(order, defaultOrders);
  const { light, dark } = assets.icons;
  return (
    <>
      <IconButton
        aria-label={translation.t('choose_sorting_title')}
        onClick={() => setIsOpen(true)}
        backgroundColor={isOwn ? 'white' : 'secondary'}
        style={barStyles.circle}
      >
        <Icon src={(isOwn ? dark : light).filter_selection} fontSize="medium" />
      </IconButton>
      {isOpen ? <SortDialog onClose={() => setIsOpen(false)} /> : null}
    </>
  );
}

/**
 * The choice goes to the persisted slice and not to the caller's filters, so it is independent of
 * the targets filter.
 */
function HidePurchases() {
  const dispatch = useAppDispatch();
  const isHiding = useAppSelector(({ persisted }) => persisted.hidePurchases);
  return (
    <SwitchEntry
      label={translation.t('hide_purchased_players')}
      value={isHiding}
      onChange={(hide) => dispatch(setHidePurchases(hide))}
    />
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  row: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    gap: GAP,
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
});
