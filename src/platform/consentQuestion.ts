import { settings } from '@/settings';
import { uuid } from './uuid';

/** The answer must bring back `state`: whoever else sends one cannot know it. */
export function consentQuestion(provider: keyof typeof settings.signInPages) {
  const page = settings.signInPages[provider];
  const state = uuid();
  return { state, url: `${page}${page.includes('?') ? '&' : '?'}state=${state}` };
}
