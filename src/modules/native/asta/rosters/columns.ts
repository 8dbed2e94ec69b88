import { StyleSheet } from 'react-native';

/** Shared by the list's heading and its rows. In px. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  value: { width: 40 },
  price: { width: 60 },
  action: { width: 70 },
});
