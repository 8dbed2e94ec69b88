import { type ProgramOptions, run } from './programs';

/** Only the settings that the caller's shell holds count: `.env` names those of a release. */
const settings = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1' };

export function runExpo(args: string[], options: ProgramOptions = {}) {
  return run(['expo', ...args], { ...options, settings: { ...settings, ...options.settings } });
}
