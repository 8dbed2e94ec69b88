import { type TextKey, translation } from '@/i18n';

interface RoomTab {
  id: string;
  label: TextKey;
  /** Strangers who watch hear and read nothing of what the members say to each other. */
  forMembers?: true;
}

const tabs = [
  { id: 'strategy', label: 'strategy_label' },
  { id: 'guida', label: 'guide_label' },
  { id: 'historic', label: 'history_label' },
  { id: 'simulate', label: 'simulate_label' },
  { id: 'top', label: 'top_11_label' },
  { id: 'soundboard', label: 'soundboard_page_title', forMembers: true },
  { id: 'chat', label: 'chat_label', forMembers: true },
] as const satisfies readonly RoomTab[];

export type RoomTabId = (typeof tabs)[number]['id'];

export const roomTabs = (isSpectator: boolean) =>
  tabs
    .filter((tab) => !(isSpectator && 'forMembers' in tab))
    .map(({ id, label }) => ({ id, label: translation.t(label), testID: `room-tab-${id}` }));
