/*
 * Plays out the special turns of a fight on the Battle it is given, from a blocked blow to a
 * return from death. Apart from plain talk, each art does two things: it writes notes for the
 * record and changes the fighters through hit, change, join, leave or rise. The order of calls
 * matters, because hp and free cells are read at the moment they are needed.
 */
import { FightOp } from '@/model/meta/fight/FightAction';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { ATTACKER, type Battle, type Fighter, type Side } from './Battle';
import { ruleOf } from './rules';

const HEALED = 4;
const CELLS = 9;

/**
 * These ids only label what is noted. The arts look up no rule for them: the strength goes
 * straight to hit, 0.3 in blockFor and 0.2 for a clone.
 */
const GUARD = 6006;
const TRANSFORM = 6007;
const SPLIT = 6008;
const SWALLOW = 6009;
const REVIVE = 6010;
const PUPPET = 6011;
const UNDEAD = 6012;
const SHADOWS = 6013;

interface Talk {
  talk?: string;
  dialogue?: number[];
  targetId?: number;
  target?: number;
  delay?: number;
}

export function say(battle: Battle, ...talkList: Talk[]) {
  battle.note(FightOp.TALK, { talkList });
}

/** Somebody takes the blow that was meant for another. */
export function blockFor(battle: Battle, enemy: Fighter, ward: Fighter, guard: Fighter) {
  const skillId = 1001;
  battle.inTurn(() => {
    battle.note(FightOp.GUARD_MOVE, { warriorId: guard.id, targetId: ward.id, skillId: GUARD, offsetDis: 0 });
    battle.note(FightOp.MOVE, { warriorId: enemy.id, targetId: ward.id, skillId, offsetDis: 110 });
    // The enemy has moved to the ward, but from here the attack and the hit both name the guard,
    // so he alone is hurt.
    battle.noteAttack(enemy.id, skillId, guard);
    battle.together(() => {
      battle.note(FightOp.GUARD, { skillId, warriorId: guard.id, targetId: ward.id });
      battle.hit(enemy, guard, 0.3);
    });
    battle.note(FightOp.MOVE_BACK, { warriorId: enemy.id, targetId: ward.id });
    battle.note(FightOp.GUARD_MOVE_BACK, { warriorId: guard.id });
  });
}

/** He stays where he is, and a clone of him strikes each of the first enemies. */
export function strikeWithClones(battle: Battle, one: Fighter, count: number) {
  const targets = battle.enemiesOf(one).slice(0, count);
  battle.together(() => {
    targets.forEach((target, i) => {
      const cloneId = i + 1;
      const way = { warriorId: one.id, targetId: target.id, skillId: SHADOWS, cloneId, offsetDis: 0 };
      battle.inTurn(() => {
        battle.note(FightOp.MOVE, way);
        battle.noteAttack(one.id, SHADOWS, target, { cloneId });
        battle.hit(one, target, 0.2);
      });
    });
  }, 3);
  // Needs at least one enemy, since it reads the first target.
  battle.note(FightOp.MOVE_BACK, { warriorId: one.id, targetId: targets[0]!.id });
}

/**
 * The pos in the record is overridden. freeCell runs before join, so the newcomer doesn't count
 * among the taken cells.
 */
export function summon(battle: Battle, side: Side, record: FightWarriorRecord) {
  battle.note(FightOp.SUMMON, {
    warrior: battle.join({ ...record, pos: freeCell(battle, side) }, side),
    formationId: battle.formationId(side),
  });
}

/** Another form takes his place. */
export function transform(battle: Battle, one: Fighter, form: FightWarriorRecord) {
  battle.leave(one);
  // Only place, side and life carry over; the id and the skills are those of the form.
  const warrior = battle.join({ ...form, pos: one.pos, hp: one.hp, maxHp: one.maxHp }, one.side);
  battle.note(FightOp.TRANSFORM, {
    skillId: TRANSFORM,
    warrior,
    parentId: one.id,
    formationId: battle.formationId(one.side),
  });
}

/** Half of his life goes on beside him. */
export function split(battle: Battle, one: Fighter, id: number) {
  // Rounded down, so an odd point stays with him: of 12,001 the twin gets 6000.
  const half = Math.floor(one.hp / 2);
  battle.change(one, -half, 0);
  // A spread copies references, so with these two left in, both halves would hold the same
  // objects.
  const { buffs: _, resting: __, ...self } = one;
  const twin = battle.join({ ...self, id, hp: half, skillList: [], pos: freeCell(battle, one.side) }, one.side);
  const formationId = battle.formationId(one.side);
  battle.note(FightOp.SPLIT, { skillId: SPLIT, warriorId: one.id, warriorList: [twin], formationId });
}

/**
 * The prey leaves without a blow, and the hp he still has is the gain. No limit by maxHp is set
 * here.
 */
export function swallow(battle: Battle, one: Fighter, prey: Fighter) {
  battle.leave(prey);
  battle.note(FightOp.SWALLOW, { skillId: SWALLOW, warrior: one.id, target: prey.id, flags: 0 });
  battle.change(one, prey.hp, HEALED);
}

/** He falls, and stands again: by a friend's art, as a puppet, or because he can't die. */
export function raise(battle: Battle, one: Fighter, way: 'revive' | 'puppet' | 'undead') {
  // First his whole life goes, then bury is narrowed to him, so this call picks out nobody else
  // who may have fallen.
  battle.change(one, -one.hp, 0);
  battle.bury((dead) => dead === one);
  const hp = Math.floor(one.maxHp / 2);
  const friend = battle.of(one.side)[0]!;
  if (way === 'revive') battle.note(FightOp.REVIVE, { skillId: REVIVE, warriorId: one.id, hp });
  if (way === 'undead') battle.note(FightOp.UNDEAD_RECOVER, { skillId: UNDEAD, warriorId: one.id, delatHp: hp });
  if (way === 'puppet') {
    battle.note(FightOp.PUPPET, { skillId: PUPPET, warriorId: friend.id, puppetWarriorId: one.id });
    battle.note(FightOp.PUPPET_BACK, { puppetWarriorId: one.id, puppetHp: hp });
  }
  battle.rise(one, hp);
}

/** A spirit flies in, strikes everybody and leaves. `joins`: it comes to stay by its side before it chooses whom. */
export function elfStrikes(battle: Battle, id: number, joins: boolean, skillId = 1002) {
  const target = battle.of(4)[0]!;
  if (joins) battle.note(FightOp.ELF_JOIN, { warriorId: id });
  else battle.note(FightOp.MOVE, { warriorId: id, targetId: target.id, skillId, offsetDis: 0 });
  const targets = battle.of(target.side);
  const targetIdList = targets.map((one) => one.id);
  battle.noteAttack(id, skillId, target, { targetIdList });
  // The spirit is just an id and no Fighter, so the first attacker stands in as the striker for
  // hit.
  const helper = battle.of(ATTACKER)[0]!;
  battle.together(() => {
    for (const one of targets) battle.hit(helper, one, ruleOf(skillId).power / 10);
  });
  battle.note(FightOp.ELF_EXIT, { warriorId: id });
  battle.bury();
}

/**
 * Picks the highest free cell of 0 to 8: with 0, 2, 4, 6 and 8 taken it gives 7. On a full side it
 * gives 8, taken or not.
 */
function freeCell(battle: Battle, side: Side): number {
  const taken = battle.of(side).map(({ pos }) => pos);
  return Array.from({ length: CELLS }, (_, pos) => pos).findLast((pos) => !taken.includes(pos)) ?? CELLS - 1;
}
