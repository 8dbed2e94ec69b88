/*
 * Builds a fixed lookup of the players for whom a second classic role may be chosen. The table is
 * written as tuples and turned once, when the module loads, into an object keyed by id, so reading
 * an entry is a plain property access with no search. Rows run by their first role from D to C to
 * A, alphabetically within each, and the object keeps that order, because string keys that are not
 * integers stay in insertion order. Nothing here applies an override: the data tells a caller what
 * is allowed, and the choice itself has to be kept elsewhere.
 */
import type { ClassicRole } from './players';

/**
 * In the table `role` and `change` differ in each row, and neither is ever P: D may become C, C
 * may become D or A, and A may become C. A row that starts as D with C as the alternative thus
 * allows those two and no third. Both fields have the same type, so the compiler accepts a row
 * with the two swapped, which would silently turn the default into the alternative.
 */
export interface OverridablePlayer {
  /**
   * Repeats the key under which the entry is stored, so an entry taken from `Object.values` still
   * says whom it belongs to. The ids must be unique: with a repeated id the later row's data would
   * win, at the place of the earlier one. An id that is not in the table reads as undefined.
   */
  player_id: string;
  /**
   * In capitals in the table, and what the rows are sorted by within one `role`; a new row has to
   * be put in its place by hand, since nothing sorts the list. The lookup goes by id, so a changed
   * spelling here breaks no access by key.
   */
  name: string;
  /** The role that holds while nobody chose otherwise. */
  role: ClassicRole;
  /** The role that may be chosen instead. */
  change: ClassicRole;
}

/** This season's players with two classic roles, in the order in which they are offered. */
const players: [player_id: string, name: string, role: ClassicRole, change: ClassicRole][] = [
  ['69a08a72-7d22-43bf-a549-865f69311eee', 'ARDESIO', 'D', 'C'],
  ['1dae640f-8c5f-45e7-b1a5-3c40b002f8f7', 'BARSENTI', 'D', 'C'],
  ['9b62a82f-6788-4309-af48-14faf3735570', 'BELCORRE', 'D', 'C'],
  ['beda6d07-f223-4ba1-b5a3-e416a4d570a8', 'BOSCARDINI', 'D', 'C'],
  ['6608a5b3-6679-4a65-9f92-07f319a79c2e', 'BRUNASCO', 'D', 'C'],
  ['2884deb7-8cb7-4bba-82fb-2aa9f0bcd68b', 'CAMPODORO', 'D', 'C'],
  ['2c6d998e-ba4f-438e-b964-4dcababce852', 'CANTARUSSI', 'D', 'C'],
  ['174d806a-743f-44dd-ac17-3e764857b8a7', 'CIMBRONI', 'D', 'C'],
  ['897da21a-26be-4603-89da-6a57515c2c7b', 'COLDERINI', 'D', 'C'],
  ['7c246c0a-9582-4029-ad80-37ef38a17e30', 'CORVASCO', 'D', 'C'],
  ['016ff21c-5679-4a21-b41a-1c188e81bb8a', 'FONTASANA', 'D', 'C'],
  ['38b63a85-c29b-4801-bfc6-1ebbf05eed29', 'GARBESI', 'D', 'C'],
  ['d6e9a026-6b12-497e-8325-c0ede96e39ee', 'GRANAVERDE', 'D', 'C'],
  ['3b34014e-7579-475e-881b-bbff79bf6e86', 'LAMPERTESI', 'D', 'C'],
  ['357c738f-e558-4448-ba2f-74235f67fb63', 'LAVORANTI', 'D', 'C'],
  ['8b6a0ec5-0594-4ac1-8965-975cf4df76a9', 'LUNGAVILLA', 'D', 'C'],
  ['b9dec291-c1c8-4f0a-a288-316362c9123a', 'MALCORSI', 'D', 'C'],
  ['5b6c1a58-d731-4ab3-8504-cbd4285a0fbe', 'MORDENTI', 'D', 'C'],
  ['a6a61943-167d-489c-8a0b-52417938fd24', 'OLDRASCO', 'D', 'C'],
  ['01d7cc2d-7a79-4b35-8891-2fd974d3bd20', 'PIEVESANI', 'D', 'C'],
  ['4d7de674-535e-4064-96dd-7183c5a183f9', 'QUERCIASI', 'D', 'C'],
  ['0ef2f0b7-a1b9-4d7b-b436-5987e8232c9b', 'RAMBALDESI', 'D', 'C'],
  ['3fee6df9-4bb1-4591-a5a8-ca9ad73f6418', 'SALVORANTI', 'D', 'C'],
  ['e6f64ab1-0f29-4a20-8266-08b07fec7b90', 'SANTACROSA', 'D', 'C'],
  ['4d4127f5-0e77-4e6e-bfa2-a95cff1ce29f', 'SELVAGRECI', 'D', 'C'],
  ['58038241-fcf0-4d84-aae4-4d18634ffa44', 'TARVISENTI', 'D', 'C'],
  ['3a12e98c-8362-4630-8d6c-d388541fe91f', 'TRAVERSANTI', 'D', 'C'],
  ['372569bc-54f7-48d4-9362-963f68769a5e', 'VALDASTRI', 'D', 'C'],
  ['3b69c6d3-ec47-44e1-8fb9-50bd55408689', 'ALBERSINI', 'C', 'D'],
  ['e874179f-11b9-4312-97ef-8d94729533c3', 'ALDOVANTI', 'C', 'A'],
  ['33fcbdbb-614c-4cf3-9740-d9959aba4091', 'ARCANELLI', 'C', 'A'],
  ['94f0031c-3872-4d36-8744-527c25e76821', 'BALVERDI', 'C', 'A'],
  ['60609269-a28d-472f-aaef-6d52f912e57a', 'BRANZETTI', 'C', 'A'],
  ['929977a3-04c2-4329-a85c-cb33f471f67f', 'CARDEMOLA', 'C', 'A'],
  ['935e4051-a6b5-47ab-848e-cf26412fe792', 'CASTELVERO', 'C', 'A'],
  ['72acc617-842d-42ea-aaeb-c204f4d480c2', 'DALVERME', 'C', 'A'],
  ['9071a76a-2bca-42c1-9d6e-ddfda899ece1', 'DORIZZI', 'C', 'A'],
  ['75801acf-b3da-4033-8870-20bcf971795b', 'ERBACCINI', 'C', 'A'],
  ['b55e52c5-94a3-4c03-ae64-80416c778160', 'FALCERANO', 'C', 'A'],
  ['3ffe70c0-4273-4c27-b380-b05ce4abc9c2', 'FARDELLINI', 'C', 'A'],
  ['3138a388-b110-47df-993e-9a41fd42718b', 'FRASSANETTI', 'C', 'D'],
  ['35851bb6-6f01-4a14-8815-4ef1c3e8ba24', 'GALVORINI', 'C', 'A'],
  ['ff153d6c-6c35-4528-a2a0-5da2307a0eea', 'GHIRLANDINI', 'C', 'A'],
  ['a9a04886-ca07-4ffa-8f66-70546d813b6b', 'GUARDASONI', 'C', 'A'],
  ['3e97bfb6-3762-4915-bd93-cb13efa9c844', 'LOMBARESI', 'C', 'D'],
  ['5b83bdd1-edaf-4079-8d58-24052baf1a33', 'MARZORELLO', 'C', 'A'],
  ['8b242cd5-3fe7-412a-af51-443a15c0b8e4', 'MELEGARDI', 'C', 'D'],
  ['c3355070-f112-4740-a8f9-3ae53f69ec6f', 'MIRASOLE', 'C', 'A'],
  ['f53c14dc-ea77-469c-8e03-b83c281d3b87', 'NAVAGLI', 'C', 'A'],
  ['f1491f59-1299-421d-b1da-b4fd6791a4bb', 'NEVEGALI', 'C', 'A'],
  ['7d2ec2e6-8eb3-47d5-b328-93f9c6b6261e', 'PALVARINI', 'C', 'A'],
  ['7fc18279-adcc-41d9-b7af-cac61bfbdd2b', 'PENNAROSSA', 'C', 'A'],
  ['a1bc0309-7b96-4138-a9d7-fd1260c7af25', 'RIVASECCA', 'C', 'A'],
  ['d18132fb-3755-4c25-825b-6cbd3f604ff8', 'ROCCAFOLTI', 'C', 'D'],
  ['f53c86ec-9c3c-45f0-aef2-4dfb44fe615c', 'SPINAVERDI', 'C', 'A'],
  ['f3d4fb8b-baac-4f56-bd03-47d31a0773e9', 'UMBERSINI', 'C', 'A'],
  ['413e2949-f74b-4cf0-8eba-bb9bbeeaa5f5', 'VERGASOLI', 'C', 'D'],
  ['a2b5f7d9-9674-465c-aea7-b59c7eaab5e9', 'VOLTASIO', 'C', 'A'],
  ['6d1720cb-3f30-4684-aa1a-97523bf21bbb', 'ZAMPERLI', 'C', 'D'],
  ['0b822d04-2f59-4e3f-9eff-bbd28dad944c', 'ZERBASCHI', 'C', 'A'],
  ['35c261f5-bc37-44ee-b7ba-ab6f29a7ce5b', 'AMBRUZZI', 'A', 'C'],
  ['1010d9e7-a6d5-4ce6-a090-30ba7edfcc99', 'BIRAGNOLI', 'A', 'C'],
  ['e220846a-e0d2-4cee-9a0e-d31eb881f66f', 'CALVERINI', 'A', 'C'],
  ['d0995d45-3a0a-44c0-b942-339511d718a6', 'CERVASI', 'A', 'C'],
  ['1f081559-903e-4dc0-b01a-aefce22de0aa', 'FIORAVENTI', 'A', 'C'],
  ['9898ac0d-2b19-466b-b791-c59ad8009fdd', 'LANDRISI', 'A', 'C'],
  ['f86525b0-c78e-47f7-b4c0-95724e566c9e', 'MONTALBERI', 'A', 'C'],
  ['517f3d02-1b2f-428d-a759-7b4ccaa589a6', 'ORSAVECCHI', 'A', 'C'],
  ['1c8fef07-213a-4192-9a99-b3b0d4fc2b49', 'PORTAVENTO', 'A', 'C'],
  ['1f46d2d5-8097-44ea-9531-680b33d6477b', 'RONDASCHI', 'A', 'C'],
  ['908a2fe5-88e4-4a5f-a52f-55a80a6607bb', 'SERRALUNGHI', 'A', 'C'],
  ['12557203-48a2-4b93-9d05-6e34b6856d8e', 'STRADELLANI', 'A', 'C'],
  ['591a1a65-83e2-4939-afc8-91da600c4091', 'TERRAMORSI', 'A', 'C'],
  ['97ccb06f-a071-4bf1-ba88-a65e482cdc3b', 'TORREVASCHI', 'A', 'C'],
  ['756ff7ac-0848-4543-afe4-d9e44331c88b', 'VENTIMIRI', 'A', 'C'],
];

/** By `player_id`. */
export const playerOverridable: Record<string, OverridablePlayer> = Object.fromEntries(
  players.map(([player_id, name, role, change]) => [player_id, { player_id, name, role, change }]),
);
