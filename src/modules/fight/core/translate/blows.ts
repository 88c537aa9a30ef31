import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { FightConstants } from '@/conf/FightConstants';
import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { Point } from '@/engine';
import type { ActionWith } from '@/model/meta/fight/FightAction';
import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import { actorId } from '../clones';
import { HPCmd } from '../cmd/HPCmd';
import { MissileCmd } from '../cmd/MissileCmd';
import { ScreenShakeCmd } from '../cmd/ScreenShakeCmd';
import { WarriorActionCmd } from '../cmd/WarriorActionCmd';
import { WarriorAvailableCmd } from '../cmd/WarriorAvailableCmd';
import { WarriorDeadCmd } from '../cmd/WarriorDeadCmd';
import { WarriorDisappearCmd } from '../cmd/WarriorDisappearCmd';
import type { FightView } from '../FightView';
import { hpNumber } from '../hpNumber';
import {
  alignHeight,
  effectOf,
  endTime,
  hurtEffectOf,
  keyTime,
  play,
  playOn,
  playOver,
  playSkillName,
  playSound,
  playWord,
  WORD_GAP,
} from './play';

/** How a change of life is shown. */
const HP_PLAIN = 0;
const HP_CRITICAL = 1;
const HP_BLOCKED = 2;
const HP_MISSED = 3;

/** A blow is felt for so long before the next thing happens. */
const IMPACT = 6;
/** Numbers stand over the bars. One line higher, while what came before has more than so many frames left. */
const NUMBER_GAP = 34;
const NUMBER_LINE = 38;
const STILL_READ = 8;
const FLIGHT = 5;
const MIDDLE = 2;
const SHAKE = 9;
const FALL_LOCK = 6;
const FADE = 10;
const APPEAR = 32;
const HP_BACK_LOCK = 10;
const SWALLOWED = 16;
const QUIET = 64;

const FALL = 'dead';
const READY = 'prepare';

/** The frame of an action on which it takes effect, counted from its start. */
function actionKey({ warrior }: FightWarriorView, action: string): number {
  const { key = 0, speed = 1 } = FightConstants.getRoleAction(warrior?.bodyAssets ?? 0, action) ?? {};
  return key * speed;
}

function act(view: FightView, at: number, fighter: FightWarriorView, action: string, nextAction = READY) {
  play(WarriorActionCmd.create(view, at), { warriorId: fighter.warrior!.id, action, nextAction });
}

type Attack = ActionWith<'warriorId' | 'skillId'>;
type Swallow = ActionWith<'skillId' | 'target'> & { warrior: number };

/** Whoever strikes does so: his weapon and the clip of the blow meet on one frame, up to which the next action waits. */
export function translateAttack(view: FightView, action: Attack) {
  const { warriorId, skillId, cloneId = 0, targetIdList = [], range = 0, pos, shake = 0 } = action;
  const fighter = view.warriorMap[actorId(warriorId, cloneId)] ?? view.warriorMap[warriorId];
  if (!fighter?.warrior || view.record.quickEndMode) return;
  const skill = GameConfig.getSkillTemplate(skillId);
  const isHeji = !!skill?.isHeji();

  let start = view.timeline.regTime;
  if (skill && skill.moraleCost > 0 && !isHeji && !cloneId) start = playSkillName(view, start, fighter, skill);
  const motion = skill?.skillAct || 'attack';
  act(view, start, fighter, motion);
  playSound(view, start, skill?.preHurtSound);
  const gesture = effectOf(skill?.actionEff);
  if (gesture) playOn(view, start, gesture, fighter, { flip: fighter.warrior.side === SIDE_DEFENDER, lock: 0, isHeji });

  const hurt = hurtEffectOf(skill);
  const targets = targetIdList.flatMap((id) => view.warriorMap[id] ?? []);
  const aim = targets.find(({ warrior }) => warrior!.pos === pos) ?? targets[0];
  let blow = start + Math.max(actionKey(fighter, motion), hurt ? keyTime(hurt) : 0);
  if (aim && skill?.remote && !isHeji && aim.warrior!.side !== fighter.warrior.side) {
    const way = { from: chestOf(fighter), to: chestOf(aim) };
    play(MissileCmd.create(view, blow, FLIGHT), way);
    blow += FLIGHT;
  }
  if (hurt) {
    for (const target of targets) {
      const place = { flip: target.warrior!.side === SIDE_ATTACKER, rangeType: range, source: warriorId, cloneId };
      const cmd = playOver(view, blow - keyTime(hurt), hurt, target, place);
      // Nobody of the struck side stands before a team skill.
      if (isHeji) Object.assign(cmd, { relativeWarriorId: 0, mainWarriorId: target.warrior!.id });
    }
  }
  playSound(view, blow, skill?.hurtSound);
  if (shake > 0) play(ScreenShakeCmd.create(view, blow, SHAKE), { radius: shake });
  view.timeline.regTime = Math.max(view.timeline.regTime, blow);
}

function chestOf(fighter: FightWarriorView): Point {
  const { x, y } = fighter.standPoint ?? fighter;
  return new Point(x, y + alignHeight(fighter, MIDDLE));
}

/** Life comes or goes, with its number. */
export function translateHp(view: FightView, { warriorId, delta = 0, kind = HP_PLAIN }: ActionWith<'warriorId'>) {
  const fighter = view.warriorMap[warriorId];
  if (!fighter?.warrior) return;
  const { regTime } = view.timeline;
  if (view.record.quickEndMode) {
    play(HPCmd.create(view, regTime), { warriorId, delta });
    return;
  }
  play(HPCmd.create(view, regTime, 0, IMPACT), { warriorId, delta });
  if (kind === HP_BLOCKED || kind === HP_MISSED) act(view, regTime, fighter, 'defend');
  else if (delta < 0) act(view, regTime, fighter, 'hurt');
  const curve = kind === HP_CRITICAL ? FightConstants.effect_critical : FightConstants.effect_hp;
  const isTaken = fighter.hpEndFrame - regTime > STILL_READ;
  const y = alignHeight(fighter) - NUMBER_GAP - (isTaken ? NUMBER_LINE : 0);
  playWord(view, regTime, fighter, hpNumber(delta, kind), curve, { y, top: true });
  fighter.hpEndFrame = regTime + curve.at(-1)!.at;
}

/** Falls, and is gone; or lies there unseen until somebody raises him. */
export function translateDead(view: FightView, { warriorId, stay = false }: ActionWith<'warriorId'>) {
  const fighter = view.warriorMap[warriorId];
  if (!fighter?.warrior) return;
  const { regTime } = view.timeline;
  const shows = !view.record.quickEndMode;
  if (shows) act(view, regTime, fighter, FALL, FALL);
  const { total = 0, speed = 1 } = FightConstants.getRoleAction(fighter.warrior.bodyAssets, FALL) ?? {};
  const fallen = shows ? regTime + total * speed : regTime;
  if (stay) play(WarriorAvailableCmd.create(view, fallen, shows ? FADE : 0, 0), { warriorId, visible: false });
  else play(WarriorDeadCmd.create(view, fallen, shows ? FADE : 1), { warriorId });
  view.timeline.regTime = regTime + (shows ? FALL_LOCK : 0);
}

/** Takes the blow that was meant for another. */
export function translateDefend(
  view: FightView,
  { skillId, warriorId, targetId }: ActionWith<'skillId' | 'warriorId' | 'targetId'>,
) {
  const guard = view.warriorMap[warriorId];
  if (!guard?.warrior || !view.warriorMap[targetId] || view.record.quickEndMode) return;
  const { regTime } = view.timeline;
  const { bodyAssets, side } = guard.warrior;
  const skill = GameConfig.getSkillTemplate(skillId);
  playSound(view, regTime, skill?.hurtSound);

  const motion = FightConstants.getRoleAction(bodyAssets, 'defend') ? 'defend' : 'hurt';
  const { key = 0, total = 0 } = FightConstants.getRoleAction(bodyAssets, motion) ?? {};
  act(view, regTime - key, guard, motion);
  playWord(view, regTime, guard, 'ui/fight/core/text_defend.png', FightConstants.effect_defend, {
    y: alignHeight(guard) - WORD_GAP,
  });
  guard.hpEndFrame = regTime + FightConstants.effect_defend.at(-1)!.at;
  const hurt = hurtEffectOf(skill);
  if (hurt) playOver(view, regTime, hurt, guard, { flip: side === SIDE_ATTACKER, lock: endTime(hurt) });
  view.timeline.regTime = Math.max(view.timeline.regTime, regTime - key + total);
}

export function translateSwallow(view: FightView, { skillId, warrior, target, flags = 0 }: Swallow) {
  const eater = view.warriorMap[warrior];
  const prey = view.warriorMap[target];
  if (!eater?.warrior || !prey?.warrior) return;
  const skill = GameConfig.getSkillTemplate(skillId);
  const shows = !view.record.quickEndMode;
  let at = view.timeline.regTime;

  const hurt = shows ? hurtEffectOf(skill) : null;
  if (hurt) at += playOn(view, at, hurt, prey, { flip: prey.warrior.side === SIDE_DEFENDER }).lockTime;
  play(WarriorDisappearCmd.create(view, at, SWALLOWED), { warriorId: target });
  const progress = effectOf('sword_train_progress');
  if (progress) at += playOn(view, at, progress, eater, { flip: eater.warrior.side === SIDE_DEFENDER }).lockTime;
  if (shows && !(flags & QUIET)) playSound(view, at, skill?.preHurtSound);
}

/** Raises a puppet, who has lain on the field. */
export function translatePuppet(
  view: FightView,
  { skillId, warriorId, puppetWarriorId }: ActionWith<'skillId' | 'warriorId' | 'puppetWarriorId'>,
) {
  const caster = view.warriorMap[warriorId];
  const puppet = view.warriorMap[puppetWarriorId];
  if (!caster?.warrior) return;
  if (view.record.quickEndMode) {
    play(WarriorAvailableCmd.create(view, view.timeline.regTime, 0, 0), { warriorId: puppetWarriorId, visible: true });
    return;
  }
  const skill = GameConfig.getSkillTemplate(skillId);
  let at = playArt(view, caster, skill);
  const effect = effectOf(skill?.actionEff);
  if (effect) at += playOn(view, at, effect, caster, { flip: caster.warrior.side === SIDE_DEFENDER }).lockTime;
  const hurt = hurtEffectOf(skill);
  if (hurt && puppet?.warrior)
    playOver(view, at, hurt, puppet, { flip: puppet.warrior.side === SIDE_ATTACKER, lock: 0 });
  if (!puppet) return;
  const fields = { warriorId: puppetWarriorId, visible: true, alphaTo: 1 };
  play(WarriorAvailableCmd.create(view, at, APPEAR, APPEAR), fields);
  puppet.checkBuff();
}

/** A puppet gets life. */
export function translatePuppetBack(
  view: FightView,
  { puppetWarriorId: warriorId, puppetHp: delta = 0 }: ActionWith<'puppetWarriorId'>,
) {
  const puppet = view.warriorMap[warriorId];
  if (!puppet?.warrior) return;
  let at = view.timeline.regTime;
  if (!view.record.quickEndMode) {
    const y = alignHeight(puppet) - WORD_GAP;
    playWord(view, at, puppet, 'ui/fight/core/text_niepan.png', FightConstants.effect_niepan, { y });
    const effect = effectOf('buff_add_2');
    if (effect) at += playOn(view, at, effect, puppet, { flip: puppet.warrior.side === SIDE_DEFENDER }).lockTime;
    play(WarriorAvailableCmd.create(view, at, 0, 0), { warriorId, visible: true });
    act(view, at, puppet, READY);
  }
  play(HPCmd.create(view, at, 0, HP_BACK_LOCK), { warriorId, delta });
}

/** Who can't die stands up again. */
export function translateUndeadRecover(
  view: FightView,
  { skillId, warriorId, delatHp }: ActionWith<'skillId' | 'warriorId' | 'delatHp'>,
) {
  standUp(view, warriorId, skillId, delatHp);
}

/** A friend's art has raised him. */
export function translateRevive(
  view: FightView,
  { skillId, warriorId, hp }: ActionWith<'skillId' | 'warriorId' | 'hp'>,
) {
  standUp(view, warriorId, skillId, hp);
}

function standUp(view: FightView, warriorId: number, skillId: number, delta = 0) {
  const fighter = view.warriorMap[warriorId];
  if (!fighter?.warrior) return;
  const skill = GameConfig.getSkillTemplate(skillId);
  let at = view.timeline.regTime;
  if (view.record.quickEndMode) {
    act(view, at, fighter, READY);
    play(WarriorAvailableCmd.create(view, at, 0, 0), { warriorId, visible: true });
  } else {
    const effect = effectOf('skill_common_fuhuo');
    if (effect) at += playOver(view, at, effect, fighter, { flip: fighter.warrior.side === SIDE_DEFENDER }).lockTime;
    if (skill) at = playSkillName(view, at, fighter, skill);
    play(WarriorAvailableCmd.create(view, at, APPEAR, APPEAR), { warriorId, visible: true });
    act(view, at, fighter, READY);
    fighter.checkBuff();
  }
  play(HPCmd.create(view, at), { warriorId, delta });
}

/** Name and gesture of an art. Gives the frame on which it takes effect. */
export function playArt(view: FightView, caster: FightWarriorView, skill: SkillTemplate | null): number {
  const start = skill ? playSkillName(view, view.timeline.regTime, caster, skill) : view.timeline.regTime;
  act(view, start, caster, 'skill');
  return start + actionKey(caster, 'skill');
}
