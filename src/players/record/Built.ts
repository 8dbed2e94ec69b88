/** Every field of a record must be given, be it as absent. */
export type Built<Fields> = { [Name in keyof Required<Fields>]: Fields[Name] };
