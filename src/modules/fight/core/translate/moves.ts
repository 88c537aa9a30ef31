import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { FightConstants } from '@/conf/FightConstants';
import { FightLayout } from '@/conf/FightLayout';
import { GameConfig } from '@/conf/GameConfig';
import type { Point } from '@/engine';
import type { ActionWith, ArrivalAction } from '@/model/meta/fight/FightAction';
import { type FightFormation, SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import { FightWarrior, type FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { cloneIds, cloneOf } from '../clones';
import { WarriorAddCmd } from '../cmd/WarriorAddCmd';
import { WarriorDisappearCmd } from '../cmd/WarriorDisappearCmd';
import { WarriorMoveCmd } from '../cmd/WarriorMoveCmd';
import { WarriorUpdateCmd } from '../cmd/WarriorUpdateCmd';
import type { FightView } from '../FightView';
import { play } from './play';

const FLIGHT = 8;
const ELF_FLIGHT = 12;
const CLONE_RUN = 10;
const RUN = 8;
/** The next one may begin before he is quite back. */
const BACK_LOCK = 6;
const GONE = 12;
const GONE_LOCK = 8;

/** Room between two who fight each other. */
const CONTACT = 20;
/** Where elves hover, before the middle of the front. */
const FRONT = 1;
const ELF_DISTANCE = 100;
const MIDDLE = 4;
/** Skills that are used from the middle of the other side. */
const FROM_MIDDLE = 1;

const otherSide = (side: number) => (side === SIDE_ATTACKER ? SIDE_DEFENDER : SIDE_ATTACKER);

type Run = ActionWith<'warriorId' | 'targetId' | 'skillId'> & { offset?: number };

/** Takes in a fighter who is new. */
export function enlist(record: FightWarriorRecord, formation: FightFormation): FightWarrior {
  const warrior = new FightWarrior();
  warrior.setData({ ...record, pos: record.pos ?? 0, side: formation.side });
  warrior.formation = formation;
  warrior.dir = formation.side;
  return warrior;
}

/** Somebody new comes, or what is known of a fighter has changed. */
export function translateWarriorAdd(view: FightView, { warrior: news }: ArrivalAction) {
  const { record } = view;
  const { regTime } = view.timeline;
  // A whole record leaves out what is 0; mere news of a fighter, what hasn't changed.
  const data = news.templateId ? { pos: 0, hp: 0, morale: 0, ...news } : news;
  const warrior = record.getWarriorById(data.id);
  const fighter = view.warriorMap[data.id];
  if (!warrior || !fighter) {
    const own = data.profileId === record.attacker.playerId;
    // Who was put into the formation between two waves stands in his side's list already.
    warrior?.setData({ ...data, side: warrior.side });
    play(WarriorAddCmd.create(view, regTime, FLIGHT, FLIGHT), {
      warrior: warrior ?? enlist(data, own ? record.attacker : record.defender),
    });
    return;
  }
  const moves = data.pos !== undefined && data.pos !== warrior.pos;
  view.timeline.settleNumbers();
  warrior.setData({ ...data, side: warrior.side });
  play(WarriorUpdateCmd.create(view, regTime), { warriorId: data.id });
  if (moves) runTo(view, fighter, FightLayout.getPosition(warrior.pos, warrior.side), FLIGHT);
}

/** Runs out to whom he is going to strike. */
export function translateMove(view: FightView, action: Run) {
  const { warriorId, targetId, skillId, cloneId = 0 } = action;
  if (view.record.getWarriorById(warriorId)?.isElf()) {
    elfMove(view, action);
    return;
  }
  const fighter = view.warriorMap[warriorId];
  const target = view.warriorMap[targetId];
  const mover = fighter?.warrior;
  const aim = target?.warrior;
  if (!fighter || !mover || !target || !aim) return;
  if (standsBefore(aim, mover)) {
    mover.dir = otherSide(mover.side);
    return;
  }

  let duration = cloneId > 0 ? CLONE_RUN : RUN;
  let end: Point;
  if (GameConfig.getSkillTemplate(skillId)?.hasFlag(FROM_MIDDLE)) end = FightLayout.getPosition(MIDDLE, aim.side);
  else {
    duration -= Math.max(1, 3 - mover.row - aim.row);
    end = placeBefore(mover, aim, action);
  }
  const cmd = runTo(view, cloneId > 0 ? cloneOf(view, fighter, cloneId) : fighter, end, duration);
  cmd.cloneId = cloneId;
  cmd.warriorDepth = view.warriorDepth++;
  if (aim.side === mover.side) cmd.endSide = otherSide(mover.side);
}

/** Returns to his cell, also from somebody who has fallen meanwhile. His clones fade where they are. */
export function translateMoveBack(view: FightView, { warriorId, targetId }: ActionWith<'warriorId' | 'targetId'>) {
  const fighter = view.warriorMap[warriorId];
  const mover = fighter?.warrior;
  const aim = view.warriorMap[targetId]?.warrior ?? view.record.getWarriorById(targetId);
  dismissClones(view, warriorId);
  if (!fighter || !mover) return;
  if (aim && standsBefore(aim, mover)) mover.dir = mover.side;
  else runHome(view, fighter, BACK_LOCK);
}

/** Those of one fighter, or all. */
export function dismissClones(view: FightView, ownerId?: number) {
  for (const warriorId of cloneIds(view, ownerId)) {
    play(WarriorDisappearCmd.create(view, view.timeline.regTime, GONE), { warriorId });
  }
}

export function translateElfJoin(view: FightView, { warriorId }: ActionWith<'warriorId'>) {
  const elf = view.record.getWarriorById(warriorId);
  if (elf) flyIn(view, elf, FightLayout.getPositionFront(FRONT, otherSide(elf.side), ELF_DISTANCE));
}

export function translateElfExit(view: FightView, { warriorId }: ActionWith<'warriorId'>) {
  if (view.warriorMap[warriorId]) play(WarriorDisappearCmd.create(view, view.timeline.regTime, GONE), { warriorId });
}

export function translateWarriorDisappear(view: FightView, { warriorId }: ActionWith<'warriorId'>) {
  if (view.warriorMap[warriorId])
    play(WarriorDisappearCmd.create(view, view.timeline.regTime, GONE, GONE_LOCK), { warriorId });
}

/** Steps before somebody whom he protects. */
export function translateDefendMove(view: FightView, action: Run) {
  const guard = view.warriorMap[action.warriorId];
  const ward = view.warriorMap[action.targetId]?.warrior;
  if (guard?.warrior && ward) runTo(view, guard, placeBefore(guard.warrior, ward, action), RUN);
}

export function translateDefendMoveBack(view: FightView, { warriorId }: ActionWith<'warriorId'>) {
  const guard = view.warriorMap[warriorId];
  if (guard) runHome(view, guard, RUN);
}

/** A spirit that isn't on the field yet flies in, near whom it will strike. */
function elfMove(view: FightView, action: Run) {
  const elf = view.record.getWarriorById(action.warriorId)!;
  if (view.warriorMap[elf.id]) return;
  const target = view.warriorMap[action.targetId]?.warrior;
  const isNear = target && !GameConfig.getSkillTemplate(action.skillId)?.remote;
  const front = FightLayout.getPositionFront(FRONT, otherSide(elf.side), ELF_DISTANCE);
  flyIn(view, elf, isNear ? placeBefore(elf, target, action) : front);
}

function flyIn(view: FightView, warrior: FightWarrior, point: Point) {
  const lock = ELF_FLIGHT + (warrior.getElfTemplate()?.attackDelay ?? 0);
  play(WarriorAddCmd.create(view, view.timeline.regTime, ELF_FLIGHT, lock), { warrior, point });
}

/** The same side's fighter right before him: he needn't run to reach him. */
const standsBefore = (aim: FightWarrior, mover: FightWarrior) => aim.side === mover.side && aim.pos === mover.pos - 3;

function placeBefore(mover: FightWarrior, aim: FightWarrior, { offsetDis = 0, offset }: Run): Point {
  const reach = (warrior: FightWarrior) => FightConstants.getRole(warrior.bodyAssets)?.rf ?? 0;
  return FightLayout.getPositionFront(aim.pos, aim.side, reach(mover) + reach(aim) + CONTACT + offsetDis, offset);
}

function runHome(view: FightView, fighter: FightWarriorView, lock: number) {
  const { pos, side } = fighter.warrior!;
  runTo(view, fighter, FightLayout.getPosition(pos, side), RUN, lock).endSide = side;
}

/** From where his last run ends: in a series he hasn't got there yet. */
function runTo(view: FightView, fighter: FightWarriorView, end: Point, duration: number, lock = duration) {
  const { x: startX, y: startY } = fighter.standPoint ?? fighter;
  fighter.standPoint = end;
  const way = { warriorView: fighter, startX, startY, endX: end.x, endY: end.y };
  return play(WarriorMoveCmd.create(view, view.timeline.regTime, duration, lock), way);
}
