import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { needRow } from '../../sheets';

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

/** Puts a thing on a warrior, whoever wears it now, and gives all that have moved. */
export function wear(player: Player, item: Item, warriorId: number): Item[] {
  const before = player.bag.items.find(
    (other) => other !== item && other.pos === warriorId && slotOf(other) === slotOf(item),
  );
  // Two warriors change their equipment; of other gear the replaced piece goes to the bag.
  if (before) move(before, homeOf(item) === EQUIPMENT ? item.pos : 0);
  move(item, warriorId);
  return before ? [item, before] : [item];
}

export function takeOff(item: Item): Item[] {
  move(item, 0);
  return [item];
}
