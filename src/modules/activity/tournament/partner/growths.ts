import { attrLines, describeForm, describeWeapon, describeWeaponItem, type ShowcaseData } from '@/component';
import type { AttrLine } from '@/component/growth/AttrRows';
import { GameConfig } from '@/conf/GameConfig';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { STAGE_NAMES } from '@/conf/warrior/WarriorAwakenStageTemplate';
import { ApexWarrior, EQUIP, type Growth, LEVEL, STAR, TALENT, WEAPON } from '@/model/meta/tournament/ApexWarrior';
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
  const own = attrLines(now, isNext ? form.getNextTemplate() : null);
  if (!form.awakenStage && !partner.awakensNext) return own.slice(0, 5);
  const [share, then] = [form.getWarriorAwakenStageTemplate(), form.getNextAwakenStageTemplate()].map(
    (stage) => `+${Math.round(100 * (stage?.attrPer ?? 0))}%`,
  );
  return [{ name: '全屬性', value: share, next: isNext ? then : undefined }, ...own.slice(0, 4)];
}

/** The better his quality, the more each talent gives. */
function talentLines(partner: ApexWarrior, isNext: boolean): AttrLine[] {
  const { type, initColor } = partner.getFormTemplate();
  const factor = GameConfig.getColorTemplate(initColor)?.talentFactor ?? 1;
  const [now, next] = [0, 1].map((more) => GameConfig.getWarriorTalentTemplate(type, partner.talentLevel + more));
  const keys = ['hp', 'att', 'phyDef', 'magDef'] as const;
  return keys.map((key) => ({
    name: PropertyConstants.getShortTitle(key),
    value: `+${Math.floor((now?.[key] ?? 0) * factor)}`,
    next: isNext && next ? `+${Math.floor(next[key] * factor)}` : undefined,
  }));
}

function equipLines({ equipLevel, data }: ApexWarrior, isNext: boolean): AttrLine[] {
  const chainOf = (grade: number) => GameConfig.getSheetList('equipChain', 'id').findLast((one) => one.grade <= grade);
  const [now, next] = [0, 1].map((more) => data.terms.sheets.equip(equipLevel + more)?.grade ?? 1);
  const both = (name: string, write: (grade: number) => string): AttrLine => ({
    name,
    value: write(now),
    next: isNext && write(next) !== write(now) ? write(next) : undefined,
  });
  return [
    both('品質', (grade) => `${ColorTemplate.getName(grade)}品`),
    both('啟靈', (grade) => `${chainOf(grade)?.level ?? 0}級`),
  ];
}

/** How far he has come, in words: behind the last star he awakens by stages. */
export function growthText(kind: Growth, value: number): string {
  if (kind === STAR && value > ApexWarrior.TOP_STAR) return STAGE_NAMES[value - ApexWarrior.TOP_STAR];
  return `${value}${GROWTH_LOOKS[kind].unit}`;
}

function weaponLines(partner: ApexWarrior, isNext: boolean): AttrLine[] {
  const { weaponStar, weaponTemplate } = partner;
  if (!weaponTemplate) return [];
  const [now, next] = [0, 1].map((more) => Weapon.attributesOf(weaponTemplate.itemId, weaponStar + more));
  return attrLines(weaponStar ? now : next, weaponStar && isNext ? next : null).slice(0, 5);
}

/** What the button of the next step says. */
export function labelOf(partner: ApexWarrior, kind: Growth): string {
  if (kind === STAR && partner.awakensNext) return `覺醒${growthText(STAR, partner.getNextGrowth(STAR))}`;
  return kind === WEAPON && !partner.weaponStar ? '啟動神兵' : GROWTH_LOOKS[kind].button;
}

/** What celebrates the last step, as a picture of words. */
export function effectOf(partner: ApexWarrior, kind: Growth): string {
  if (kind === STAR && partner.getForm().awakenStage > 0) return 'awaken_succ';
  return kind === WEAPON && partner.weaponStar === 1 ? 'active_succ' : GROWTH_LOOKS[kind].effect;
}

/** Why there is no next step; empty while there is one. */
export function writeNote(partner: ApexWarrior, kind: Growth): string {
  if (kind === WEAPON && !partner.weaponTemplate) return '該夥伴沒有專屬神兵';
  if (!partner.getNextStep(kind)) return '已達到最高等級';
  return kind === WEAPON && !partner.isOwn ? '由招募他的隊友強化' : '';
}

/** His weapon afloat, or himself by name over its shade. */
export function describePartnerWeapon(partner: ApexWarrior): ShowcaseData {
  const { weaponTemplate, weaponStar } = partner;
  if (weaponTemplate && weaponStar) return describeWeapon(weaponTemplate.itemId, weaponStar);
  return { ...describeForm(partner.getForm()), figure: describeWeaponItem(null).figure };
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
