import { TalentSkill } from '@/model/meta/warrior/TalentSkill';
import type { Warrior } from '@/model/meta/warrior/Warrior';

/** What the talent adds to a hero's attributes. */
export const TALENT_ATTRIBUTES = ['hp', 'att', 'phyDef', 'magDef'] as const;

/** The one that his next talent level raises; null at the top. */
export function nextTalentOf(warrior: Warrior): TalentSkill | null {
  const talent = warrior.getForm().getTalentList()[warrior.getTalentLevel() % TalentSkill.COUNT];
  return (warrior.getNextTalentTemplate() && talent) ?? null;
}

/** What he has to reach before his next talent level; empty when he has. */
export function unmetText(warrior: Warrior): string {
  const { warriorLevelReq = 0, warriorStarReq = 0 } = warrior.getNextTalentTemplate() ?? {};
  if (warrior.level < warriorLevelReq) return `需夥伴達到${warriorLevelReq}級`;
  return warrior.getStar() < warriorStarReq ? `需夥伴達到${warriorStarReq}星` : '';
}
