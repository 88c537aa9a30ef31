import { attrLines } from '@/component';
import type { AttrLine } from '@/component/growth/AttrRows';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { type ApexWarrior, EQUIP, type Growth, LEVEL, STAR, TALENT, WEAPON } from '@/model/meta/tournament/ApexWarrior';
import { Weapon } from '@/model/meta/weapon/Weapon';

interface GrowthLook {
  /** What the values and the activations of the kind are called. */
  name: string;
  unit: string;
  button: string;
  /** The picture of its chain. */
  chain: string;
  /** The picture of words that celebrates a step. */
  effect: string;
  /** What a step changes beside the value itself. Without `isNext` nothing follows. */
  lines(partner: ApexWarrior, isNext: boolean): AttrLine[];
}

/** Main attributes grow with the level. */
function mainLines(partner: ApexWarrior, isNext: boolean): AttrLine[] {
  const levels = [partner.level, partner.getNextGrowth(LEVEL)];
  const form = partner.getForm();
  return PropertyConstants.WUWEI_PROP_LIST.map((key) => {
    const [value, then] = levels.map((level) => Math.floor(form.getWuweiProperty(key, level)));
    return { name: PropertyConstants.getTitle(key), value, next: isNext ? then : undefined };
  });
}

/** The next one's attributes come to those that he has. */
function starLines(partner: ApexWarrior, isNext: boolean): AttrLine[] {
  const form = partner.getForm();
  const now = form.getWarriorStarTemplate();
  return attrLines(now, isNext ? form.getNextTemplate() : null).slice(0, 5);
}

function talentLines(partner: ApexWarrior, isNext: boolean): AttrLine[] {
  const { type } = partner.getFormTemplate();
  const [now, next] = [0, 1].map((more) => GameConfig.getWarriorTalentTemplate(type, partner.talentLevel + more));
  const keys = ['hp', 'att', 'phyDef', 'magDef'] as const;
  return keys.map((key) => ({
    name: PropertyConstants.getShortTitle(key),
    value: `+${now?.[key] ?? 0}`,
    next: isNext && next ? `+${next[key]}` : undefined,
  }));
}

function equipLines({ equipLevel, data }: ApexWarrior, isNext: boolean): AttrLine[] {
  const chainOf = (grade: number) => GameConfig.getSheetList('equipChain', 'id').findLast((one) => one.grade <= grade);
  const [now, next] = [0, 1].map((more) => data.terms.sheets.equip(equipLevel + more)?.grade ?? 1);
  const both = (name: string, write: (grade: number) => string): AttrLine => ({
    ...{ name, value: write(now), next: isNext ? write(next) : undefined },
  });
  return [
    both('品質', (grade) => `${ColorTemplate.getName(grade)}品`),
    both('啟靈', (grade) => `${chainOf(grade)?.level ?? 0}級`),
  ];
}

function weaponLines(partner: ApexWarrior, isNext: boolean): AttrLine[] {
  const { weaponStar, weaponTemplate } = partner;
  if (!weaponTemplate) return [];
  const [now, next] = [0, 1].map((more) => Weapon.attributesOf(weaponTemplate.itemId, weaponStar + more));
  return attrLines(weaponStar ? now : next, weaponStar && isNext ? next : null).slice(0, 5);
}

/** How the pages tell of the ways to grow. */
export const GROWTH_LOOKS: Record<Growth, GrowthLook> = {
  [LEVEL]: { name: '等級', unit: '級', button: '升級', chain: 'level', effect: 'upgrade_succ', lines: mainLines },
  [STAR]: { name: '星級', unit: '星', button: '升星', chain: 'star', effect: 'star_succ', lines: starLines },
  [TALENT]: {
    name: '天賦',
    unit: '級',
    button: '提升天賦',
    chain: 'talent',
    effect: 'upgrade_succ',
    lines: talentLines,
  },
  [EQUIP]: { name: '裝備', unit: '級', button: '強化裝備', chain: 'equip', effect: 'upgrade_succ', lines: equipLines },
  [WEAPON]: { name: '神兵', unit: '星', button: '提升神兵', chain: 'weapon', effect: 'star_succ', lines: weaponLines },
};
