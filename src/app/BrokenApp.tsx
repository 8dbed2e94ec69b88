import { Pressable, StyleSheet, Text } from 'react-native';
import { PlatformView } from '@/components/MD';
import { translation } from '@/i18n';
import { restartApp } from '@/platform/updates';

/** Shown when the root itself broke: plain views and the system's font, for whatever else may be what is broken. */
export function BrokenApp({ onRetry }: { onRetry: () => void }) {
  return (
    <PlatformView style={styles.page}>
      <Text style={styles.text}>{translation.t('broken_text')}</Text>
      <Pressable
        role="button"
        onPress={() => restartApp().catch(onRetry)}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        testID="app-retry"
      >
        <Text style={styles.label}>{translation.t('retry_button_label')}</Text>
      </Pressable>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: '#15095F',
  },
  text: { color: '#F4F2FF', fontSize: 17, textAlign: 'center' },
  button: {
    minHeight: 48,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#7C66FF',
  },
  pressed: { opacity: 0.7 },
  label: { color: '#F4F2FF', fontSize: 14, fontWeight: '600', textTransform: 'uppercase' },
});
