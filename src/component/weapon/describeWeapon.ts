import { FormulaUtil } from '@/conf/FormulaUtil';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Item } from '@/model/meta/item/Item';
import { Weapon } from '@/model/meta/weapon/Weapon';
import type { ShowcaseData } from '../growth/Showcase';

const SCALE = 1.2;

/** Banner and floating picture of a weapon at a star, for a `Showcase`. It needn't be anybody's. */
export function describeWeapon(templateId: number, star: number): ShowcaseData {
  const { name, color, icon } = GameConfig.getItemTemplate(templateId)!;
  const total = GameConfig.getWeaponTemplate(templateId)?.getMaxStar();
  return {
    name,
    color,
    stars: { lit: star, total },
    legend: Weapon.isLegend(templateId),
    figure: { url: AssetsUtil.getWeaponUrl(icon), floats: true, scale: SCALE },
    power: FormulaUtil.evalFc(Weapon.attributesOf(templateId, star)),
  };
}

/** The same for one of the player's, or the shade of a weapon where there is none. */
export function describeWeaponItem(item: Item | null): ShowcaseData {
  if (item) return describeWeapon(item.templateId, item.getInstance(Weapon)?.star ?? 1);
  return { name: '', color: 1, bare: true, figure: { url: AssetsUtil.getWeaponUrl(''), scale: SCALE } };
}
