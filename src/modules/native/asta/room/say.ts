import { tellFailure } from '@/store/tellFailure';

/** In px: the controls at the room's foot stay in sight, also the teams to choose from. */
const ABOVE_FOOTER = 116;

/** Tells the person in the room that something was not done, and why. */
export const say = (message: string) => tellFailure(message, ABOVE_FOOTER);
