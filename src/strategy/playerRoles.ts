export { type ChosenRoles, saveRoles } from './settings/roles/chosenRoles';
export { RoleSwitches, type RoleSwitchesProps } from './settings/roles/RoleSwitches';
export { useRoleChoices } from './settings/roles/useRoleChoices';
export { useChosenRoles } from './settings/roles/useChosenRoles';
