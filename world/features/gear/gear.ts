import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { needRow, row } from '../../sheets';
import { pushWarrior, recordOf, warriorOf } from '../warrior/warriors';

const EQUIPMENT = 6;
const DEVIL_STONES = 9;

/** Free gear lies in the bag of its category, worn gear in the one after it. */
const homeOf = ({ templateId }: Item) => needRow('itemCategory', categoryOf(templateId)).packIndex!;
const categoryOf = (templateId: number) => needRow('item', templateId).category!;

/** The slot that the thing takes: by its kind, a devil stone by where it was put. */
const slotOf = (item: Item) =>
  homeOf(item) === DEVIL_STONES ? `stone ${item.instance.pos}` : categoryOf(item.templateId);

/** To a warrior, or into the bag (0). */
function move(item: Item, warriorId: number) {
  item.pos = warriorId;
  item.packIndex = homeOf(item) + (warriorId ? 1 : 0);
}

/** Strengthening stays in its slot, so that a better piece never makes its wearer weaker. */
function passStrength(from: Item, to: Item) {
  const [before, now] = [from, to].map(({ instance }) => ({ strengthenLevel: 0, strengthenExp: 0, ...instance }));
  const { strengthenMax = 0 } = needRow('equip', to.templateId);
  if (before.strengthenLevel <= now.strengthenLevel || before.strengthenLevel > strengthenMax) return;
  [from.instance, to.instance] = [now, before];
}

/** Puts a thing on a warrior, whoever wears it now, and gives all that have moved. */
export function wear(player: Player, item: Item, warriorId: number): Item[] {
  const before = player.bag.items.find(
    (other) => other !== item && other.pos === warriorId && slotOf(other) === slotOf(item),
  );
  // Two warriors change their equipment; of other gear the replaced piece goes to the bag.
  const isEquipment = homeOf(item) === EQUIPMENT;
  if (before) move(before, isEquipment ? item.pos : 0);
  if (before && isEquipment) passStrength(before, item);
  move(item, warriorId);
  return before ? [item, before] : [item];
}

export function takeOff(item: Item): Item[] {
  move(item, 0);
  return [item];
}

/** One of the player's things, if the sheet knows it: equipment, a devil stone or soul equipment. */
export function gear(player: Player, id: number, sheet: 'equip' | 'devilStone' | 'soulEquip'): Item {
  const item = player.bag.item(id);
  const known = sheet === 'devilStone' ? row(sheet, item.templateId, 1) : row(sheet, item.templateId);
  return known ? item : player.refuse('這件物品不能這樣使用');
}

/** Whoever wears the thing is stronger or weaker now. */
export const pushWearer = (player: Player, { pos }: Item) => pos && pushWarrior(player, pos);

/**
 * Puts things on or takes them off, and tells the warriors concerned. Gives what the answer says: the things that have
 * moved, and the warrior's attributes before and after.
 */
export function change(player: Player, warriorId: number, run: () => Item[]) {
  const warrior = warriorOf(player, warriorId);
  const oldWarriorVO = recordOf(player, warrior);
  const wearers = new Map(player.bag.items.map(({ id, pos }) => [id, pos]));
  const moved = [...new Set(run())];
  const concerned = new Set([warriorId, ...moved.flatMap(({ id, pos }) => [pos, wearers.get(id)!])]);
  concerned.delete(0);
  for (const id of concerned) pushWarrior(player, id);
  if (player.world.faults.reversed) moved.reverse();
  return { moved, oldWarriorVO, newWarriorVO: recordOf(player, warrior) };
}

export function pushWorn(player: Player, code: 1406 | 1410, { moved, ...warriors }: ReturnType<typeof change>) {
  player.push(code, { resultList: moved.map((updateVO) => ({ updateVO })), ...warriors });
}

/** A role begins with a thing on a warrior. */
export function wearAtFirst(player: Player, id: number, warriorId: number, instance: object = {}) {
  const item = player.bag.item(player.bag.give([{ id, num: 1 }], true)[0].id);
  item.instance = { ...item.instance, ...instance };
  move(item, warriorId);
}
