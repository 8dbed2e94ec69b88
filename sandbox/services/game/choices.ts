/*
 * Lists the choices of the match days and carries out the one that a manager makes. What a day
 * offers comes from `choiceOf`; the manager's record keeps just the index taken on each day.
 * `listChoices` joins the two for the app, while `makeChoice` runs through its refusals first,
 * then charges, records the index and applies the effects. Both go through `takenChoices`, which
 * fills the record on first use.
 */
import type { BRVChoice, ChoiceOption } from '@/api/game/challenges';
import type { Call } from '../../http/call';
import type { Manager } from '../../state/game';
import type { Account } from '../../state/state';
import { structures } from '../../world/game/catalogue';
import { choiceOf, type Option } from '../../world/game/choices';
import { dayNow } from '../../world/game/gameDay';
import { givePack } from '../../world/game/packs';
import type { Subject } from '../../world/game/scenePictures';
import { structureLevels } from '../../world/game/structureLevels';
import { seededId } from '../../world/random';
import { lastDay } from '../../world/season';
import { charge, managerOf, maxCredits, refuseWithoutTeam, usedCredits } from './managers';
import { refuse } from './refuse';
import { giveReward } from './rewards';
import { ownedLevel } from './structures';

const month = 30 * 24 * 3_600_000;
/** Choices cannot take the credits left below it. */
const lowestCredits = -20;
/** The coming match days whose choice is known already. */
const daysAhead = 3;

/**
 * The id follows from the day alone, so nothing has to be stored to recognise it. `makeChoice`
 * gets back to the day by trying the ids one after another.
 */
const choiceId = (day: number) => seededId(`choice/${day}`);

/** Whoever has played for a while has taken every choice but the latest ones. */
function takenChoices(call: Call, manager: Manager): Record<string, number> {
  const { clock } = call.context;
  const isOld = clock.now() - manager.created_at > month;
  // On day 10 an old account gets days 1 to 7 as taken, and days 8, 9 and 10 stay open. On day 3
  // or earlier nothing is filled in.
  const past = isOld ? Math.max(0, dayNow(call.context) - 3) : 0;
  // Filled once and then kept, so days that pass later are not added. The first option is merely
  // recorded here: it is neither charged nor carried out.
  manager.choices ??= Object.fromEntries(Array.from({ length: past }, (_, before) => [before + 1, 0]));
  return manager.choices;
}

const pictureOf = (subject: Subject, origin: string) => `${origin}/content/scenes/${subject}.webp`;

/**
 * `structure` and `picture` are taken out of what the app receives. The picture becomes an
 * address, and the structure becomes the manager's own level beside the highest one.
 */
function offered({ structure, picture, ...option }: Option, manager: Manager, origin: string): ChoiceOption {
  const img = pictureOf(picture, origin);
  if (!structure) return { ...option, img };
  return {
    ...option,
    img,
    category_level: ownedLevel(manager, structure),
    category_level_max: structureLevels[structure].levels.length,
  };
}

export function listChoices(call: Call, account: Account): BRVChoice[] {
  const manager = managerOf(call, account);
  if (!manager) return [];
  const taken = takenChoices(call, manager);
  // On day 10 the list reaches day 13, unless the season ends before. Days for which `choiceOf`
  // has nothing are left out.
  const known = Math.min(lastDay, dayNow(call.context) + daysAhead);
  return Array.from({ length: known }, (_, before) => before + 1).flatMap((day) => {
    const choice = choiceOf(day);
    if (!choice) return [];
    const { choice_text, picture, choices: options, ...data } = choice;
    const choices = options.map((option) => offered(option, manager, call.origin));
    // Index 0 is a real choice, so the checks compare with undefined instead of testing for truth.
    const index = taken[day];
    const selected = index === undefined ? undefined : choices[index];
    return {
      choice_id: choiceId(day),
      day,
      choice_text,
      choice_data: { ...data, img: pictureOf(picture, call.origin), choices },
      choice_selected: selected && index !== undefined ? { ...selected, index } : null,
    };
  });
}

function carryOut({ type, structure, category_bonus_value = 1 }: Option, manager: Manager, day: number) {
  // Credits won are booked as a negative charge: a bonus of 3 is a charge of -3.
  if (type === 'EXTRA_CREDITS') charge(manager, -category_bonus_value);
  if (structure) {
    // Relies on the check in `makeChoice` that the highest level is not yet reached.
    const level = ownedLevel(manager, structure) + 1;
    manager.ownedLevels = { ...manager.ownedLevels, [structure]: level };
    const item = structures.find(({ category }) => category.type === structure && category.level === level);
    // Without a catalogue item of the new level, the level still rises, but the structure in place
    // stays as it was.
    if (item) {
      manager.foundStructures = [...new Set([...(manager.foundStructures ?? []), item.item_id])];
      manager.structures[structure] = item.item_id;
    }
  }
  // A bonus of 2 on day 5 gives packs seeded `choice/5/0` and `choice/5/1`. The place in the seed
  // keeps the pieces of one choice apart.
  for (let piece = 0; piece < category_bonus_value; piece += 1) {
    if (type === 'EXTRA_PACKS') givePack(manager, `choice/${day}/${piece}`);
    if (type === 'EXTRA_REWARDS') giveReward(manager, `choice/${manager.user_id}/${day}/${piece}`);
  }
}

/** Only the option's place counts; what it costs and does is the game's own knowledge. */
export function makeChoice(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const choice_id = call.requiredText('choice_id');
  const sent = (call.fields.choice ?? {}) as { index?: unknown; price?: unknown };
  const today = Math.min(lastDay, dayNow(call.context));
  // Searches up to today only, although the list already shows coming days; their ids end in
  // `NO_CHOICE`.
  const day = Array.from({ length: today }, (_, before) => before + 1).find(
    (one) => choiceId(one) === choice_id,
  );
  const choice = day === undefined ? undefined : choiceOf(day);
  // A missing index turns into NaN, which finds no option and is refused below.
  const option = choice?.choices[Number(sent.index)];
  if (day === undefined || !choice || !option) return refuse('NO_CHOICE', 'Questa scelta non è disponibile');
  const taken = takenChoices(call, manager);
  if (taken[day] !== undefined) return refuse('CHOSEN', 'Hai già fatto la scelta di questa giornata');
  const { structure, price = 0 } = option;
  if (structure && ownedLevel(manager, structure) >= structureLevels[structure].levels.length) {
    return refuse('HIGHEST', 'Questa struttura è già al livello massimo');
  }
  // The price sent is what the user saw, and it has to match before anything is charged. If it is
  // missing it counts as 0, which fits a free option. The day's own `credits_cost` is not
  // compared.
  if (Number(sent.price ?? 0) !== price)
    return refuse('OTHER_PRICE', `Questa scelta ora costa ${price} crediti`);
  const cost = price + (choice.credits_cost ?? 0);
  // With 100 credits at most and 115 used, a cost of 5 leads to exactly -20 and passes, while 6
  // leads to -21 and is refused. A choice that costs nothing is open even to someone already below
  // the limit. Credits that the option itself would bring are not counted.
  if (cost > 0 && maxCredits(call, account) - usedCredits(manager) - cost < lowestCredits) {
    return refuse('NO_CREDITS', `Con questa scelta scenderesti sotto i ${lowestCredits} crediti`);
  }
  charge(manager, cost);
  // `taken` is the manager's own record and not a copy, so this line is what makes a second choice
  // for the day fail.
  taken[day] = Number(sent.index);
  carryOut(option, manager, day);
  return {};
}
