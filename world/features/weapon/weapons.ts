import { area } from '../../game/area';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import { needRow, row } from '../../sheets';

export const WEAPONS = 22;

export interface Growth {
  star: number;
  warriorTemplateId: number;
}

/** What has gone into the stars of each weapon, by its item. A thing of the bag doesn't carry it. */
export const consumedOf = area('weaponStars', () => ({}) as Record<number, Goods[]>);

/** Weapons of the handbook that the player has owned; true when the award was taken. */
export const handbookOf = area('weaponPhotos', () => ({}) as Record<number, boolean>);

export const growthOf = ({ instance }: Item): Growth => instance;
export const ownWeapons = (player: Player): Item[] => player.bag.items.filter(({ packIndex }) => packIndex === WEAPONS);

export function weaponOf(player: Player, id: number): Item {
  const item = player.bag.item(id);
  return row('weapon', item.templateId) ? item : player.refuse('這不是神兵');
}

export const starRow = (item: Item) => needRow('weaponStar', item.templateId, growthOf(item).star);

/** The weapon that a hero wears. It stays in the bag of the free ones. */
export const wornBy = (player: Player, warriorId: number): Item | undefined =>
  ownWeapons(player).find((item) => growthOf(item).warriorTemplateId === warriorId);

/** The hero has taken on another form: a weapon that was made for one of his others leaves him. */
export function dropForeignWeapon(player: Player, warriorId: number, formId: number) {
  const worn = wornBy(player, warriorId);
  if (worn && needRow('weapon', worn.templateId).formId !== formId) growthOf(worn).warriorTemplateId = 0;
}
