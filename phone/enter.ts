import { settings } from '../sandbox/settings';
import type { Phone } from './openPhone';

export interface Account {
  email: string;
  /** Has none yet. */
  isNew?: boolean;
}

/** From the first start to the home. Everybody in the stand-in services' world has the demo's password. */
export async function enter(phone: Phone, { email, isNew }: Account) {
  await phone.need('onboarding-forward-button');
  while (!phone.find('login-screen-btn')) await phone.press('onboarding-forward-button');
  await phone.press(isNew ? 'register-screen-btn' : 'login-screen-btn');
  await phone.type('signin-email-input', email);
  await phone.type('signin-password-input', settings.demo.password);
  if (isNew) await phone.type('signin-repeat-input', settings.demo.password);
  await phone.press('signin-submit-btn');
  await phone.need('home-auction_tab');
}
