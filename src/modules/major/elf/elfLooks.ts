import type { BannerData } from '@/component';
import type { ElfTemplate } from '@/conf/elf/elf';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';

const TIER = 5;
const STAR_SKINS = ['ui/custom/star_30.png', 'ui/custom/star_red_30.png', 'ui/custom/star_awaken_30.png'];
export const DARK_STAR = 'ui/custom/star_30_gray_2.png';

/** Five plain stars, then five red ones in their place, then awakened ones. `total` counts those of that sort up to `maxStar`. */
export function starsOf(star: number, maxStar = star): Required<NonNullable<BannerData['stars']>> {
  const last = STAR_SKINS.length - 1;
  const tier = Math.max(0, Math.min(last, Math.ceil(star / TIER) - 1));
  const rest = maxStar - tier * TIER;
  return { lit: star - tier * TIER, total: tier === last ? rest : Math.min(TIER, rest), skin: STAR_SKINS[tier] };
}

/** The qualities that spirits have, the best first. */
export const elfColors = () =>
  [...new Set(GameConfig.getSheetList('elf', 'color').map(({ color }) => color))].reverse();

/** 物攻 or 仙攻. */
export const attackWord = ({ attKey }: ElfTemplate) => PropertyConstants.getShortTitle(attKey);

/** The protagonist's attack of the sort that the spirit strikes with. */
export const majorAttack = ({ attKey }: ElfTemplate) => GameData.warriorData.getMajorWarrior()?.getForm()[attKey] ?? 0;

export const ownAttack = (elf: Item) => elf.getAttributes()[elf.getElfTemplate().attKey] ?? 0;

export const inheritedAttack = (elf: Item, star = elf.getElfStarTemplate()) =>
  Math.ceil(majorAttack(elf.getElfTemplate()) * (star?.majorAttRate ?? 0));

export const skillOf = (star: { skill: number } | null) => GameConfig.getSkillTemplate(star?.skill ?? 0);

export const percent = (share: number) => `${Math.round(share * 1000) / 10}%`;
