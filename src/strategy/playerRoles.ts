export { type ChosenRoles, saveRoles } from './settings/roles/chosenRoles';
export { RoleSwitches, type RoleSwitchesProps } from './settings/roles/RoleSwitches';
export { useChosenRoles } from './settings/roles/useChosenRoles';
export { useRoleChoices } from './settings/roles/useRoleChoices';
