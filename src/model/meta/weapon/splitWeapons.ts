/*
 * Breaks stacks of weapons in an award list into single pieces and keeps the order of the list.
 */
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';

export const WEAPON = 2101;

/** Weapons one by one, all else as it is. */
export const splitWeapons = (awards: readonly Goods[]): AwardItem[] =>
  awards.flatMap(({ id, num }) => {
    const isWeapon = GameConfig.getItemTemplate(id)?.category === WEAPON;
    // 3 of a weapon become three entries of 1; flatMap unpacks the array and takes a lone item as
    // it is.
    return isWeapon ? Array.from({ length: num }, () => AwardItem.createBy(id, 1)) : AwardItem.createBy(id, num);
  });
