/*
 * Turns single actions of a fight into pieces on a `FightTimeline`: motions, clips, sounds,
 * numbers and the frame on which the action itself happens. The translators count in frames from
 * `fight.regTime`, and with `hold` they say how long the next action has to wait. Those that
 * change life or presence pass the action to `happen` even if its fighter isn't on the field, so
 * that only the show is lost. Callbacks for life and fading look their fighter up again by id,
 * since he may be gone when they run.
 */
import { EffectView } from '@/component';
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { FightConstants } from '@/conf/FightConstants';
import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GuideView } from '@/core/ui';
import { chance, Point } from '@/engine';
import type { ActionWith } from '@/model/meta/fight/FightAction';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { actorId } from '../clones';
import type { FightTimeline } from '../FightTimeline';
import { hpNumber } from '../hpNumber';
import { sineInOut } from './easing';
import {
  act,
  alignHeight,
  effectOf,
  endTime,
  hurtEffectOf,
  isTurned,
  keyTime,
  playOn,
  playOver,
  playSkillName,
  playSound,
  playWord,
  READY,
  WORD_GAP,
} from './play';
import { blinkOut, showAgain, vanish } from './presence';

/**
 * `shoot` plays this clip, and the preloading fetches it for skills that are `remote`.
 */
export const MISSILE = 'fight_missile';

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
const SHAKE_DECAY = 0.85;
const FALL_LOCK = 6;
const FADE = 10;
const APPEAR = 32;
const HP_BACK_LOCK = 10;
const SWALLOWED = 16;
/**
 * One bit of `flags`, tested with `&`, so others may be set beside it: 64 and 65 both keep a
 * swallow silent.
 */
const QUIET = 64;

const FALL = 'dead';

/** The frame of an action on which it takes effect, counted from its start. */
function actionKey({ warrior }: FightWarriorView, action: string): number {
  // An unknown action counts as key 0, that is, it takes effect at its start. With key 10 and
  // speed 2 it does so on frame 20.
  const { key = 0, speed = 1 } = FightConstants.getRoleAction(warrior?.bodyAssets ?? 0, action) ?? {};
  return key * speed;
}

type Attack = ActionWith<'warriorId' | 'skillId'>;
/**
 * Here `warrior` is the id of the one who swallows, not the data of a fighter.
 */
type Swallow = ActionWith<'skillId' | 'target'> & { warrior: number };

/** Whoever strikes does so: his weapon and the clip of the blow meet on one frame, up to which the next action waits. */
export function translateAttack(fight: FightTimeline, action: Attack) {
  const { warriorId, skillId, cloneId = 0, targetIdList = [], range = 0, pos, shake = 0 } = action;
  const { fighters } = fight.field;
  const sourceId = actorId(warriorId, cloneId);
  // If the clone isn't on the field, the fighter he was made from strikes in his place.
  const fighter = fighters[sourceId] ?? fighters[warriorId];
  if (!fighter?.warrior) return;
  const skill = GameConfig.getSkillTemplate(skillId);
  const isHeji = !!skill?.isHeji();

  // A name is shown for skills that cost morale, but not for a clone's blow nor where `isHeji`
  // holds. It can move `start`, and everything below counts from there.
  const names = skill && skill.moraleCost > 0 && !isHeji && !cloneId;
  const start = names ? playSkillName(fight, fighter, skill) : fight.regTime;
  const motion = skill?.skillAct || 'attack';
  act(fight, fighter, motion, READY, start);
  playSound(fight, skill?.preHurtSound, start);
  const gesture = effectOf(skill?.actionEff);
  if (gesture) playOn(fight, gesture, fighter, { at: start, lock: 0, isLight: isHeji });

  const hurt = hurtEffectOf(skill);
  const targets = targetIdList.flatMap((id) => fighters[id] ?? []);
  // The target on the place `pos` is aimed at, else the first; with no target on the field there
  // is no aim and no missile.
  const aim = targets.find(({ warrior }) => warrior!.pos === pos) ?? targets[0];
  // The later of the two keys wins, so the clip needn't begin before `start`. With 20 for the
  // motion and 12 for the clip the blow falls on `start` + 20, and the clip begins at `start` + 8.
  let blow = start + Math.max(actionKey(fighter, motion), hurt ? keyTime(hurt) : 0);
  if (aim && skill?.remote && !isHeji && aim.warrior!.side !== fighter.warrior.side) {
    shoot(fight, blow, chestOf(fighter), chestOf(aim));
    // Clip, sound, shaking and hold all follow `blow`, so the flight delays them together by its 5
    // frames.
    blow += FLIGHT;
  }
  if (hurt) {
    for (const target of targets) {
      const place = { at: blow - keyTime(hurt), flip: !isTurned(target), range, sourceId, isAboveSide: isHeji };
      playOver(fight, hurt, target, place);
    }
  }
  playSound(fight, skill?.hurtSound, blow);
  if (shake > 0) shakeField(fight, blow, shake);
  // Waits for the blow only, not for the end of the motion, so a loss of life that follows shows
  // at the moment of the hit.
  fight.hold(blow);
}

function chestOf(fighter: FightWarriorView): Point {
  const { x, y } = fighter.standPoint ?? fighter;
  return new Point(x, y + alignHeight(fighter, MIDDLE));
}

/** A blow from afar flies to whom it is meant for, and is there when its last frame has passed. */
function shoot(fight: FightTimeline, at: number, from: Point, to: Point) {
  const [x, y] = [to.x - from.x, to.y - from.y];
  let missile: EffectView | null = null;
  const fly = (frame: number) => {
    // Made on the first frame of the flight, so nothing lies on the field before; `end` copes with
    // a flight that never began.
    missile ??= fight.field.ground.addChild(EffectView.create()).setData(MISSILE, false, true);
    // Frames count from 1: on frame 2 two fifths of the way are done, on frame 5 all of it.
    const passed = frame / FLIGHT;
    missile.pos(from.x + x * passed, from.y + y * passed).rotation = (Math.atan2(y, x) * 180) / Math.PI;
    missile.update();
  };
  fight.play(fly, { at, frames: FLIGHT, end: () => missile?.recover() });
}

/** The field shakes, and the scene's map below it. */
function shakeField(fight: FightTimeline, at: number, radius: number) {
  const { screen } = fight;
  const shake = (frame: number) => {
    const passed = frame - 1;
    // Sideways it jumps at random within half the radius, up and down it changes sign with each
    // frame: a radius of 10 gives 10, then -8.5, then about 7.2.
    screen.shake((0.5 - chance()) * radius * SHAKE_DECAY ** passed, radius * (-SHAKE_DECAY) ** passed);
  };
  // Without the last call the field would stay where the final jump left it.
  fight.play(shake, { at, frames: SHAKE, end: () => screen.shake(0, 0) });
}

/** Life comes or goes, with its number. */
export function translateHp(fight: FightTimeline, action: ActionWith<'warriorId'>) {
  const { warriorId, delta = 0, kind = HP_PLAIN } = action;
  const fighter = fight.field.fighters[warriorId];
  // Comes before the return below, because the life in the record has to change even when nobody
  // is there to show it.
  fight.happen(action, () => fight.field.fighters[warriorId]?.updateHp());
  if (!fighter) return;
  const { regTime } = fight;
  // Blocked and missed go before the sign of `delta`: a blocked blow that still costs life is
  // shown as a defence. Healing moves nobody.
  if (kind === HP_BLOCKED || kind === HP_MISSED) act(fight, fighter, 'defend');
  else if (delta < 0) act(fight, fighter, 'hurt');
  const curve = kind === HP_CRITICAL ? FightConstants.effect_critical : FightConstants.effect_hp;
  // With `regTime` 100 and the last number ending on 112, 12 frames are left, more than 8, so this
  // one stands 34 + 38 = 72 above the bar. Ending on 108 it would take the usual 34.
  const isTaken = fighter.hpEndFrame - regTime > STILL_READ;
  const y = alignHeight(fighter) - NUMBER_GAP - (isTaken ? NUMBER_LINE : 0);
  playWord(fight, fighter, () => hpNumber(delta, kind), curve, { y, top: true });
  // The next number for this fighter reads this to find out whether the line is still taken.
  fighter.hpEndFrame = regTime + curve.at(-1)!.at;
  fight.hold(regTime + IMPACT);
}

/** Falls, and is gone; or lies there unseen until somebody raises him. The next action begins meanwhile. */
export function translateDead(fight: FightTimeline, action: ActionWith<'warriorId'>) {
  const { warriorId, stay = false } = action;
  const { field, regTime } = fight;
  const fighter = field.fighters[warriorId];
  if (!fighter?.warrior) return fight.happen(action);
  const { bodyAssets, side } = fighter.warrior;
  const { total = 0, speed = 1 } = FightConstants.getRoleAction(bodyAssets, FALL) ?? {};
  // The fade begins when the fall has been played to its end; a figure without that motion fades
  // at once.
  const at = regTime + total * speed;
  fight.aside(regTime, () => {
    // The motion is also its own successor, so he stays down instead of standing ready again.
    act(fight, fighter, FALL, FALL);
    if (stay) {
      // Whoever stays is only made invisible and keeps his place in `fighters`, where
      // `translatePuppet` and `translateRevive` look for him.
      fight.happen(action);
      blinkOut(fight, warriorId, { at, frames: FADE });
      return;
    }
    const fade = (frame: number) => {
      const one = field.fighters[warriorId];
      if (!one) return;
      one.alpha = sineInOut(frame, 1, -1, FADE);
      one.hideBubble();
    };
    const gone = () => {
      // Taken off the field before it is destroyed, so later lookups by id find nothing instead of
      // a dead view.
      field.takeOut(warriorId)?.destroy();
      if (side === SIDE_ATTACKER) GuideView.check();
    };
    fight.play(fade, { at, frames: FADE });
    // Falls on the last frame of the fade: with `at` 40 it covers 40 to 49, and he goes on 49.
    fight.happen(action, gone, at + FADE - 1);
  });
  // Only these 6 frames are waited for, however long falling and fading take.
  fight.hold(regTime + FALL_LOCK);
}

/** Takes the blow that was meant for another. */
export function translateDefend(
  fight: FightTimeline,
  { skillId, warriorId, targetId }: ActionWith<'skillId' | 'warriorId' | 'targetId'>,
) {
  const { fighters } = fight.field;
  const guard = fighters[warriorId];
  if (!guard?.warrior || !fighters[targetId]) return;
  const { regTime } = fight;
  const { bodyAssets } = guard.warrior;
  const skill = GameConfig.getSkillTemplate(skillId);
  playSound(fight, skill?.hurtSound);

  // Not each figure has a motion for defending; the others use the one for being hurt.
  const motion = FightConstants.getRoleAction(bodyAssets, 'defend') ? 'defend' : 'hurt';
  const { key = 0, total = 0 } = FightConstants.getRoleAction(bodyAssets, motion) ?? {};
  // Begins early, so that the key frame meets the blow at `regTime`. With key 4 and total 10 at
  // frame 100 it starts on 96, and the hold below ends on 106.
  act(fight, guard, motion, READY, regTime - key);
  const curve = FightConstants.effect_defend;
  playWord(fight, guard, 'ui/fight/core/text_defend.png', curve, { y: alignHeight(guard) - WORD_GAP });
  // Occupies the line over the bar, so a number that soon follows moves up and doesn't cover the
  // word.
  guard.hpEndFrame = regTime + curve.at(-1)!.at;
  const hurt = hurtEffectOf(skill);
  if (hurt) playOver(fight, hurt, guard, { flip: !isTurned(guard), lock: endTime(hurt) });
  fight.hold(regTime - key + total);
}

export function translateSwallow(fight: FightTimeline, action: Swallow) {
  const { skillId, warrior, target, flags = 0 } = action;
  const { [warrior]: eater, [target]: prey } = fight.field.fighters;
  const skill = GameConfig.getSkillTemplate(skillId);
  const hurt = hurtEffectOf(skill);
  if (hurt && prey) playOn(fight, hurt, prey);
  fight.happen(action);
  // The prey disappears over 16 frames whether or not the eater is on the field.
  vanish(fight, target, { frames: SWALLOWED });
  if (!eater) return;
  const progress = effectOf('sword_train_progress');
  if (progress) playOn(fight, progress, eater);
  if (!(flags & QUIET)) playSound(fight, skill?.preHurtSound);
}

/** Raises a puppet, who has lain on the field. */
export function translatePuppet(fight: FightTimeline, action: ActionWith<'skillId' | 'warriorId' | 'puppetWarriorId'>) {
  const { skillId, warriorId, puppetWarriorId } = action;
  const caster = fight.field.fighters[warriorId];
  const puppet = fight.field.fighters[puppetWarriorId];
  if (!caster) return fight.happen(action);
  const skill = GameConfig.getSkillTemplate(skillId);
  playArt(fight, caster, skill);
  const effect = effectOf(skill?.actionEff);
  if (effect) playOn(fight, effect, caster);
  const hurt = hurtEffectOf(skill);
  if (hurt && puppet) playOver(fight, hurt, puppet, { flip: !isTurned(puppet), lock: 0 });
  // Stands before the test for the puppet, so the action happens even if there is nobody to raise.
  fight.happen(action);
  if (!puppet) return;
  showAgain(fight, puppetWarriorId, APPEAR);
  puppet.checkBuff();
}

/** A puppet gets life. */
export function translatePuppetBack(fight: FightTimeline, action: ActionWith<'puppetWarriorId'>) {
  const { puppetWarriorId } = action;
  const puppet = fight.field.fighters[puppetWarriorId];
  if (puppet) {
    const y = alignHeight(puppet) - WORD_GAP;
    playWord(fight, puppet, 'ui/fight/core/text_niepan.png', FightConstants.effect_niepan, { y });
    const effect = effectOf('buff_add_2');
    if (effect) playOn(fight, effect, puppet);
    act(fight, puppet, READY);
    showAgain(fight, puppetWarriorId);
  }
  // Outside the block above: the life changes with or without a puppet on the field, and the new
  // value is shown if he is there by then.
  fight.happen(action, () => fight.field.fighters[puppetWarriorId]?.updateHp());
  if (puppet) fight.hold(fight.regTime + HP_BACK_LOCK);
}

/** Who can't die stands up again, or a friend's art has raised him. */
export function translateRevive(fight: FightTimeline, action: ActionWith<'skillId' | 'warriorId'>) {
  const { warriorId, skillId } = action;
  const fighter = fight.field.fighters[warriorId];
  if (!fighter) return fight.happen(action);
  const skill = GameConfig.getSkillTemplate(skillId);
  const effect = effectOf('skill_common_fuhuo');
  if (effect) playOver(fight, effect, fighter);
  // When there is a skill, its name comes first; standing up and the new life both wait for the
  // frame this gives back.
  const at = skill ? playSkillName(fight, fighter, skill) : fight.regTime;
  showAgain(fight, warriorId, APPEAR);
  act(fight, fighter, READY, READY, at);
  fighter.checkBuff();
  fight.happen(action, () => fight.field.fighters[warriorId]?.updateHp(), at);
}

/** Name and gesture of an art, which takes effect at the end of its hold. */
export function playArt(fight: FightTimeline, caster: FightWarriorView, skill: SkillTemplate | null) {
  if (skill) playSkillName(fight, caster, skill);
  act(fight, caster, 'skill');
  // The hold ends on the key frame of the gesture, not on its last one.
  fight.hold(fight.regTime + actionKey(caster, 'skill'));
}
