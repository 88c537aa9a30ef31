import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { FightConstants } from '@/conf/FightConstants';
import { FightLayout } from '@/conf/FightLayout';
import { GameConfig } from '@/conf/GameConfig';
import type { Point } from '@/engine';
import type { ActionWith, ArrivalAction } from '@/model/meta/fight/FightAction';
import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { cloneIds, cloneOf } from '../clones';
import type { FightTimeline } from '../FightTimeline';
import { sineInOut } from './easing';
import { READY } from './play';
import { vanish } from './presence';

const FLIGHT = 8;
const ELF_FLIGHT = 12;
const CLONE_RUN = 10;
const RUN = 8;
/** The next one may begin before he is quite back. */
const BACK_LOCK = 6;
const GONE = 12;
const GONE_LOCK = 8;

/** Spirits come from here, and higher than others. */
const ELF_CELL = 10;
const ELF_ARC = 100;
const ARC = 40;
const BEHIND = -400;
/** He may set out where he can be seen, so he shows by and by. */
const FADE_FRAMES = 4;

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

interface Flight {
  at?: number;
  frames?: number;
  lock?: number;
  /** Where he lands, if not on his cell. */
  point?: Point;
}

/** A fighter whom the course knows flies in. */
export function flyIn(fight: FightTimeline, id: number, { at, frames = FLIGHT, lock, point }: Flight) {
  const { field, record, screen } = fight;
  const enter = (warrior: FightWarrior, end: Point) => {
    const fighter = field.enter(warrior, end);
    fighter.inFight = true;
    fighter.standPoint = end;
    if (warrior.isElf()) fighter.setFlags(0);
    else if (warrior.side === SIDE_ATTACKER && record.attackerTeam) screen.checkFightInfo();
  };
  const fly = (frame: number, isLast: boolean) => {
    const warrior = record.course.getWarriorById(id);
    if (!warrior) return;
    const { side, pos } = warrior;
    const end = point ?? FightLayout.getPosition(pos, side);
    if (frame === 1) enter(warrior, end);
    const fighter = field.fighters[id];
    if (!fighter) return;
    if (isLast) {
      fighter.pos(end.x, end.y).alpha = 1;
      fighter.updateHp();
    } else {
      const isElf = warrior.isElf();
      const start = isElf ? FightLayout.getPosition(ELF_CELL, side) : FightLayout.getPositionFront(pos, side, BEHIND);
      const lift = (isElf ? ELF_ARC : ARC) * Math.sin((Math.PI * frame) / frames);
      fighter.alpha = Math.min(1, frame / FADE_FRAMES);
      fighter.pos(
        sineInOut(frame, start.x, end.x - start.x, frames),
        sineInOut(frame, start.y, end.y - start.y, frames) - lift,
      );
    }
    field.adjustDepth();
  };
  fight.play(fly, { at, frames, lock });
}

/** Somebody new comes, or what is known of a fighter has changed. */
export function translateWarriorAdd(fight: FightTimeline, action: ArrivalAction) {
  const { id } = action.warrior;
  const { course } = fight.record;
  const fighter = fight.field.fighters[id];
  const cell = course.getWarriorById(id)?.pos;
  fight.happen(action);
  if (!fighter || cell === undefined) {
    flyIn(fight, id, { lock: FLIGHT });
    return;
  }
  fighter.updateMorale();
  fighter.updateHp();
  const { pos, side } = course.getWarriorById(id)!;
  if (pos !== cell) runTo(fight, fighter, FightLayout.getPosition(pos, side), { frames: FLIGHT });
}

/** Runs out to whom he is going to strike. */
export function translateMove(fight: FightTimeline, action: Run) {
  const { warriorId, targetId, skillId, cloneId = 0 } = action;
  const { field } = fight;
  if (fight.record.course.getWarriorById(warriorId)?.isElf()) {
    elfMove(fight, action);
    return;
  }
  const fighter = field.fighters[warriorId];
  const mover = fighter?.warrior;
  const aim = field.fighters[targetId]?.warrior;
  if (!fighter || !mover || !aim) return;
  if (standsBefore(aim, mover)) {
    mover.dir = otherSide(mover.side);
    return;
  }

  let frames = cloneId > 0 ? CLONE_RUN : RUN;
  let end: Point;
  if (GameConfig.getSkillTemplate(skillId)?.hasFlag(FROM_MIDDLE)) end = FightLayout.getPosition(MIDDLE, aim.side);
  else {
    frames -= Math.max(1, 3 - mover.row - aim.row);
    end = placeBefore(mover, aim, action);
  }
  const runner = cloneId > 0 ? cloneOf(field, fighter, cloneId) : fighter;
  const facing = aim.side === mover.side ? otherSide(mover.side) : 0;
  runTo(fight, runner, end, { frames, facing, depth: ++field.runs });
}

/** Returns to his cell, also from somebody who has fallen meanwhile. His clones fade where they are. */
export function translateMoveBack(fight: FightTimeline, { warriorId, targetId }: ActionWith<'warriorId' | 'targetId'>) {
  const fighter = fight.field.fighters[warriorId];
  const mover = fighter?.warrior;
  const aim = fight.record.course.getWarriorById(targetId);
  dismissClones(fight, warriorId);
  if (!fighter || !mover) return;
  if (aim && standsBefore(aim, mover)) mover.dir = mover.side;
  else runHome(fight, fighter, BACK_LOCK);
}

/** Those of one fighter, or all. */
export function dismissClones(fight: FightTimeline, ownerId?: number) {
  for (const id of cloneIds(fight.field, ownerId)) vanish(fight, id, { frames: GONE });
}

export function translateElfJoin(fight: FightTimeline, { warriorId }: ActionWith<'warriorId'>) {
  const elf = fight.record.course.getWarriorById(warriorId);
  if (elf) elfFlyIn(fight, elf, FightLayout.getPositionFront(FRONT, otherSide(elf.side), ELF_DISTANCE));
}

export function translateElfExit(fight: FightTimeline, action: ActionWith<'warriorId'>) {
  fight.happen(action);
  if (fight.field.fighters[action.warriorId]) vanish(fight, action.warriorId, { frames: GONE });
}

export function translateWarriorDisappear(fight: FightTimeline, action: ActionWith<'warriorId'>) {
  fight.happen(action);
  const { warriorId } = action;
  if (fight.field.fighters[warriorId]) vanish(fight, warriorId, { frames: GONE, lock: GONE_LOCK });
}

/** Steps before somebody whom he protects. */
export function translateDefendMove(fight: FightTimeline, action: Run) {
  const { fighters } = fight.field;
  const guard = fighters[action.warriorId];
  const ward = fighters[action.targetId]?.warrior;
  if (guard?.warrior && ward) runTo(fight, guard, placeBefore(guard.warrior, ward, action));
}

export function translateDefendMoveBack(fight: FightTimeline, { warriorId }: ActionWith<'warriorId'>) {
  const guard = fight.field.fighters[warriorId];
  if (guard) runHome(fight, guard, RUN);
}

/** A spirit that isn't on the field yet flies in, near whom it will strike. */
function elfMove(fight: FightTimeline, action: Run) {
  const elf = fight.record.course.getWarriorById(action.warriorId)!;
  const { fighters } = fight.field;
  if (fighters[elf.id]) return;
  const target = fighters[action.targetId]?.warrior;
  const isNear = target && !GameConfig.getSkillTemplate(action.skillId)?.remote;
  const front = FightLayout.getPositionFront(FRONT, otherSide(elf.side), ELF_DISTANCE);
  elfFlyIn(fight, elf, isNear ? placeBefore(elf, target, action) : front);
}

function elfFlyIn(fight: FightTimeline, elf: FightWarrior, point: Point) {
  const lock = ELF_FLIGHT + (elf.getElfTemplate()?.attackDelay ?? 0);
  flyIn(fight, elf.id, { frames: ELF_FLIGHT, lock, point });
}

/** The same side's fighter right before him: he needn't run to reach him. */
const standsBefore = (aim: FightWarrior, mover: FightWarrior) => aim.side === mover.side && aim.pos === mover.pos - 3;

function placeBefore(mover: FightWarrior, aim: FightWarrior, { offsetDis = 0, offset }: Run): Point {
  const reach = (warrior: FightWarrior) => FightConstants.getRole(warrior.bodyAssets)?.rf ?? 0;
  return FightLayout.getPositionFront(aim.pos, aim.side, reach(mover) + reach(aim) + CONTACT + offsetDis, offset);
}

function runHome(fight: FightTimeline, fighter: FightWarriorView, lock: number) {
  const { pos, side } = fighter.warrior!;
  runTo(fight, fighter, FightLayout.getPosition(pos, side), { lock, facing: side });
}

interface Way {
  at?: number;
  frames?: number;
  lock?: number;
  /** The side to which he looks from then on: 8 or 4; 0 leaves it. */
  facing?: number;
  /** Above 0 he is drawn before those who have run out earlier. */
  depth?: number;
}

/** A fighter, or a clone of him, runs somewhere from where he is by then. */
export function runTo(fight: FightTimeline, fighter: FightWarriorView, end: Point, way: Way = {}) {
  const { at, frames = RUN, lock = frames, facing = 0, depth = 0 } = way;
  let [x, y] = [0, 0];
  const run = (frame: number, isLast: boolean) => {
    const { warrior } = fighter;
    if (!warrior || fighter.destroyed) return;
    if (frame === 1) {
      ({ x, y } = fighter);
      fighter.depth = depth;
      fighter.standPoint = end;
      // A clone shows from its first step on.
      if (warrior.id < 0) fighter.visible = true;
      if (x !== end.x || y !== end.y) Object.assign(warrior, { action: 'run', nextAction: '', frame: 0 });
    }
    if (isLast) {
      fighter.pos(end.x, end.y);
      if (facing) warrior.dir = facing;
      if (warrior.action === 'run') Object.assign(warrior, { action: READY, frame: 0 });
    } else fighter.pos(sineInOut(frame, x, end.x - x, frames), sineInOut(frame, y, end.y - y, frames));
    fight.field.adjustDepth();
  };
  fight.play(run, { at, frames, lock });
}
