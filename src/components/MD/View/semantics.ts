import type { AccessibilityProps, AccessibilityRole, Role } from 'react-native';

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
