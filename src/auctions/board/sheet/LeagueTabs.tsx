import { Pressable, StyleSheet } from 'react-native';
import { PlatformView, rgba, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';

const tabs = [
  { id: 'info', label: 'info_league_label' },
  { id: 'rules', label: 'rules_title' },
  { id: 'chat', label: 'chat_label' },
] as const;
export type LeagueTab = (typeof tabs)[number]['id'];

interface LeagueTabsProps {
  shown: LeagueTab;
  onShow: (tab: LeagueTab) => void;
  /** Messages. */
  unseen: number;
}

export function LeagueTabs({ shown, onShow, unseen }: LeagueTabsProps) {
  return (
    <PlatformView role="tablist" style={styles.bar}>
      {tabs.map(({ id, label }) => (
        <Pressable
          key={id}
          role="tab"
          aria-selected={id === shown}
          onPress={() => onShow(id)}
          style={[styles.tab, id === shown && styles.shown]}
          testID={`league-tab-${id}`}
        >
          <Typography variant="body2" noWrap color={id === shown ? 'black' : 'white'}>
            {translation.t(label)}
          </Typography>
          {id === 'chat' && unseen > 0 ? (
            <PlatformView style={styles.badge}>
              <Typography fontSize="xs" color="white" testID="unseen-messages">
                {unseen}
              </Typography>
            </PlatformView>
          ) : null}
        </Pressable>
      ))}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 8, paddingTop: 12 },
  tab: {
    flex: 1,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rgba('white', 0.08),
  },
  shown: { backgroundColor: 'white' },
  badge: {
    position: 'absolute',
    top: -6,
    right: 0,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.palette.error.main,
  },
});
