import { createMMKV } from 'react-native-mmkv';
import type { TextStore } from './storage';

/** A browser has one store for a page's own use; it keeps secrets as safely as the browser's profile. */
export const storage: TextStore = createMMKV();
export const secretStorage: TextStore = createMMKV({ id: 'secrets' });
