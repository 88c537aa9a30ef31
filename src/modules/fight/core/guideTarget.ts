/*
 * Finds the sprite in a fight that a guide should point at, and lists the ids of these guides by
 * urgency. `guideTarget` first rules out fights that the player doesn't steer by hand, then serves
 * the guides that need a paused round, and last the two buttons that need no pause. For the guide
 * to a skill of the point it turns to `skillOfPoint`, which also sets the guide's text.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/pve/pve';
import type { Sprite } from '@/engine';
import type { FightView } from './FightView';

export const TEAM_GUIDE = 12502;
const AUTO_FIGHT = 14101;
const SPEED = 16701;
const POINT_SKILL = 16401;
/** Guides to skills of the protagonist. */
const SKILLS: Record<number, number | undefined> = { 13502: 110001, 14402: 160001, 15101: 160002 };

/** The guides of fights, the most urgent first. */
export const FIGHT_GUIDES = [TEAM_GUIDE, ...Object.keys(SKILLS).map(Number), POINT_SKILL, AUTO_FIGHT, SPEED];

/** What a guide of fights points at; null while there is nothing to press. */
export function guideTarget(view: FightView, id: number): Sprite | null {
  const { record } = view;
  const point = record.getPvePointTemplate();
  if (!point || record.replay || record.review || record.autoFight) return null;
  const chooses = record.isPaused() && !record.finish;
  if (id === TEAM_GUIDE) {
    return chooses && record.attacker.getMajorWarrior()?.getHejiSkillActive()
      ? view.skills.getHejiSkillListItem()
      : null;
  }
  if (SKILLS[id]) return chooses ? view.skills.getMajorSkillListItem(SKILLS[id]) : null;
  if (id === POINT_SKILL) return chooses ? skillOfPoint(view, point, id) : null;
  // `chooses` has covered the finish for the guides above; the two buttons below don't ask for it,
  // so it is tested here.
  if (record.finish) return null;
  if (id === AUTO_FIGHT) {
    return view.controls.checkAutoFightOpen() ? view.controls.autoFightBtn : null;
  }
  const isSpeed = id === SPEED && view.checkSpeedUpEnable() && view.controls.checkTwoSpeedOpen();
  return isSpeed && view.controls.speedUpBtn?.visible ? view.controls.speedUpBtn : null;
}

/** The point says which kind of skill would help in this round. */
function skillOfPoint(view: FightView, point: PvePointTemplate, id: number): Sprite | null {
  const { record } = view;
  const morale = record.attacker.getMajorWarrior()?.morale ?? 0;
  // Any id is led back to the first of its hundred: 16401 - 1 + 1 stays 16401.
  for (const wanted of point.getGuideParams(id - (id % 100) + 1)) {
    // Searched from the back, on a copy, because `reverse` would turn the view's own list around.
    const button = [...view.skills.majorSkillList].reverse().find(({ dataSource: skill }) => {
      const template = skill?.getTemplate();
      if (!skill || !template || morale < template.moraleCost || skill.cd > 0) return false;
      if (wanted.select && wanted.select !== template.select) return false;
      if (wanted.round && wanted.round !== record.course.round) return false;
      // A wanted morale must equal the cost; without one only a free skill fits, and only at a
      // morale of 0.
      return wanted.morale ? wanted.morale === template.moraleCost : !template.moraleCost && !morale;
    });
    if (!button) continue;
    GameConfig.getGuideTemplate(id)?.setDynamicTxt(wanted.text);
    return button;
  }
  return null;
}
