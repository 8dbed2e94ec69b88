export { AstaSettings } from './settings/AstaSettings';
export { EntryWithNumberSelector } from './settings/EntryWithNumberSelector';
export { rosterProblem, startingDraft } from './settings/rosterDraft';
export { SettingHeading } from './settings/SettingHeading';
export { SettingWithGroupButton } from './settings/SettingWithGroupButton';
export { draftOf, editsOf, type SettingsDraft } from './settings/settingsDraft';
