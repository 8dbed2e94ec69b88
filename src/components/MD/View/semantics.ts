import { type AccessibilityProps, type AccessibilityRole, Platform, type Role } from 'react-native';

/** What `role` and the `aria-` properties say too. Browsers ignore a part of these, so the kit takes none of them. */
export type OldSemantics = Exclude<
  keyof AccessibilityProps,
  | 'role'
  | `aria-${string}`
  | 'accessible'
  | 'accessibilityHint'
  | 'accessibilityActions'
  | 'onAccessibilityAction'
>;

const otherNames: Partial<Record<Role, AccessibilityRole>> = { heading: 'header', img: 'image' };

/** On phones, the platform's touchables are deaf to `role`. */
export const touchableRole = (role: Role | undefined) =>
  role && ((otherNames[role] ?? role) as AccessibilityRole);

/** For a button that stays pressed: phones know it as selected, which browsers take from no button. */
export const pressedState = (isPressed: boolean) =>
  Platform.OS === 'web' ? { 'aria-pressed': isPressed } : { 'aria-selected': isPressed };
