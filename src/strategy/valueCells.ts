// The planner's cells whose values are edited in a dialog, for other tables of planned players.
export { SpecializedInputCell } from './planner/cells/SpecializedInputCell';
export { SpecializedSelectCell } from './planner/cells/SpecializedSelectCell';
