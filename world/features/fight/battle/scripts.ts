/*
 * Describes staged fights as data and builds the opening state of one by its name. scriptedFight
 * turns the cells of each wave into formations, which get their fighters from fighter, and then
 * adds spirit, boss, names and extra skills. The tide and the steps by round are not part of its
 * result; they have to be taken from fightScripts under the same name and run against the Battle.
 * Every hero starts with the same level and life, so the tide is what tips a fight. Some entries
 * read the sheets while the module loads, so those must be ready before it is imported.
 */
import { FightOp } from '@/model/meta/fight/FightAction';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { needRow, row } from '../../../sheets';
import { forms, PROTAGONIST } from '../../warrior/heroes';
import { blockFor, elfStrikes, raise, say, split, strikeWithClones, summon, swallow, transform } from './arts';
import { ATTACKER, type Battle, DEFENDER } from './Battle';
import { ruleOf } from './rules';

type Step = (battle: Battle) => void;

interface Course {
  /** Sets how hard both sides strike, before each round. */
  tide?: (battle: Battle, round: number, wave: number) => void;
  /** What happens at the beginning of a round, by its number; the first round of the second wave is 11. */
  rounds?: Record<number, Step>;
}

/** A fight with a course of its own: who fights, and what must happen in it. */
interface FightScript extends Course {
  /** The kind under which it is opened, and the point that is fought. */
  type: number;
  /**
   * Also serves as the playerId of the other side's formations, and as the pvePoint row that may
   * supply a name.
   */
  point: number;
  /** Heroes of both sides by wave, as cell and template; above 10000 it is one of the game's own. */
  own: Places[];
  others: Places[];
  maxRound?: number;
  byHand?: boolean;
  elf?: boolean;
  /** The cell of a great enemy. */
  boss?: number;
  /** What the other side is called, where that is no point; and its id as a team. */
  name?: string;
  teamId?: number;
}

/**
 * Whole-number keys are walked in ascending order, so the fighter in the lowest cell comes first
 * in the warriorList, whatever order they are written in.
 */
type Places = Record<number, number>;

const MINE = 1;
const THEIRS = 2;
const RIVAL = 7;
const ELF = 7001;
const FIREFLY = 110100001;
/**
 * Added to a template to mark one of the game's own, and taken off again in fighter: 10,221
 * becomes templateId 221.
 */
const PVE = 10_000;
const PVE_FIGHTER = 2;
const SPIRIT = 5;
const BOSS = 6;

const BOSS_LIFE = 1_000_000;

const TEAM_STRIKE = 6101;
const TEAM_COLUMN = 6102;
const LEARNT = 6002;
/**
 * One strikes a row and one heals its own side, so the choice by hand is a real one.
 */
const CHOICES = [6003, 6005];
/**
 * Keeps the reach of the plain blow, but takes 1.3 of a life from an equal enemy. ruleOf reads the
 * skill sheet here, at import.
 */
const HEAVY = { ...ruleOf(1001), power: 1.3 };
const WORDS = 900000301;

/**
 * Returns a setter, so a fixed pair can be a tide as it stands, while a tide that depends on the
 * round calls the result at once. Both values are replaced, not multiplied.
 */
const edge = (own: number, others: number) => (battle: Battle) => {
  battle.edge[ATTACKER] = own;
  battle.edge[DEFENDER] = others;
};
/** Nobody falls, or the fight would be over before its last art. */
const gentle = edge(0.12, 0.12);

/**
 * Here i is a place in the current list, not a cell, and somebody must stand there.
 */
const first = (battle: Battle, side: typeof ATTACKER | typeof DEFENDER, i = 0) => battle.of(side)[i]!;

/**
 * Needs three defenders and at least one attacker on the field.
 */
const weakenRow: Step = (battle) => {
  const hero = first(battle, ATTACKER);
  const [one, two, three] = battle.of(DEFENDER);
  battle.together(() => {
    battle.addBuff(one!, 205, hero, 6002);
    battle.addBuff(one!, 103, hero, 6002, { afterDelay: 4 });
    battle.addBuff(two!, 204, hero, 6003);
    battle.addBuff(three!, 202, hero, 6001);
  }, 2);
  battle.addBuff(hero, 205, one!, 6002, { fantan: true, fantanId: one!.id });
  battle.inTurn(() => {
    // The remainder wraps round when there are fewer than five friends: with three, 231 goes to
    // the first again and 222 to the second.
    for (const [i, buff] of [230, 101, 115, 231, 222].entries()) {
      const friend = battle.of(ATTACKER)[i % battle.of(ATTACKER).length]!;
      battle.addBuff(friend, buff, hero, 6004);
    }
  });
  battle.removeBuff(hero, 205, true);
};

const strikeTogether =
  (side: typeof ATTACKER | typeof DEFENDER, skillId: number): Step =>
  (battle) => {
    // The bar is filled before canUse is asked, because a team skill needs it full. If nobody can
    // use the skill, the qi is all that changes.
    battle.changeQi(side, 100);
    const leader = battle.of(side).find((one) => battle.canUse(one, skillId));
    if (leader) battle.use(leader, skillId);
  };

const SIX = { 0: PROTAGONIST, 1: 223, 2: 221, 3: 228, 5: 216, 7: 225 };
const RIVALS = { 0: 222, 2: 226, 4: 231 };
const DEMONS = { 0: PVE + 221, 2: PVE + 221, 4: PVE + 231 };
const fiveOf = (leader: number, men: number) => ({ 0: men, 2: men, 4: leader, 6: men, 8: men });

/** Nobody has stayed at home. */
const NINE = { 0: PROTAGONIST, 1: 221, 2: 223, 3: 228, 4: 216, 5: 225, 6: 224, 7: 230, 8: 232 };
const NINE_RIVALS = { 0: 222, 1: 226, 2: 231, 3: 227, 4: 229, 5: 214, 6: 218, 7: 219, 8: 220 };

/** A short fight that is there for the screen of its kind. */
const screenOf = (type: number, point: number, others: Places, more: Partial<FightScript> = {}): FightScript => ({
  type,
  point,
  own: [{ 0: PROTAGONIST, 2: 221, 4: 216 }],
  others: [others],
  tide: edge(2, 0.3),
  ...more,
});

/** Nobody fells him in the rounds that there are. */
const bossOf = (type: number, more: Partial<FightScript> = {}): FightScript => {
  // Type 13 gives point 13000001. That row must exist and list warriors, the first of whom takes
  // cell 4, the one marked as boss. Whoever overrides the other side through more must keep the
  // leader in that cell.
  const point = type * 1_000_000 + 1;
  const [leader] = needRow('pvePoint', point).warriors!;
  return screenOf(type, point, { 4: PVE + leader }, { boss: 4, maxRound: 4, tide: edge(0.12, 0.1), ...more });
};

/** The fights that show everything a fight can hold, and those that measure it. */
export const fightScripts: Record<string, FightScript> = {
  story: {
    type: 29,
    point: 10080022,
    own: [{ 0: PROTAGONIST, 4: 201 }],
    others: [{ 1: PVE + 201, 3: PVE + 202, 5: PVE + 202 }],
    maxRound: 2,
    // The second round is the last that maxRound allows, so the own side's edge leaps to 9 to
    // settle the fight in it.
    tide: (battle, round) => edge(round > 1 ? 9 : 2.6, 0.3)(battle),
    rounds: {
      1: (battle) => {
        say(battle, { target: 0, dialogue: [WORDS] });
        // Can be found by his template because formation keeps it as the id of a plain hero on the
        // own side.
        const hero = battle.find(PROTAGONIST)!;
        hero.skillList = [...(hero.skillList ?? []), { skillId: LEARNT, level: 1 }];
        battle.note(FightOp.LEARN_SKILL, { skill: { skillId: LEARNT, level: 1 } });
      },
      2: (battle) => {
        const answer = { targetId: first(battle, DEFENDER).id, talk: '舔光啦！一滴也沒給你剩下！', delay: 12 };
        say(battle, { target: 0, talk: '燈油呢？' }, answer);
      },
    },
  },

  waves: {
    type: 12,
    point: RIVAL,
    elf: true,
    own: [
      { 0: PROTAGONIST, 2: 221, 7: 216 },
      { 0: 223, 2: 225 },
      { 1: 224, 3: 228, 5: 230 },
    ],
    others: [
      { 0: 222, 2: 214 },
      { 0: 231, 2: 232, 7: 229 },
      { 1: 227, 3: 218 },
    ],
    tide: (battle, _, wave) => (wave === 1 ? edge(0.3, 3)(battle) : edge(2, 0.4)(battle)),
    rounds: {
      1: (battle) => elfStrikes(battle, ELF, true),
      // Waves are ten rounds apart in this numbering, so 21 opens the third and last one.
      21: (battle) => elfStrikes(battle, ELF, false),
    },
  },

  arts: {
    type: 17,
    point: 10080021,
    maxRound: 9,
    own: [{ 0: PROTAGONIST, 2: 221, 4: 223, 6: 228, 8: 216 }],
    others: [{ 0: 222, 2: 226, 4: 231, 6: 224, 8: 229 }],
    tide: (battle, round) => (round > 6 ? edge(5, 0.1) : gentle)(battle),
    rounds: {
      1: weakenRow,
      2: (battle) => {
        strikeTogether(ATTACKER, TEAM_STRIKE)(battle);
        strikeTogether(DEFENDER, TEAM_COLUMN)(battle);
      },
      3: (battle) => {
        blockFor(battle, first(battle, DEFENDER), first(battle, ATTACKER), first(battle, ATTACKER, 2));
        // Cell 8 is a filler, as summon chooses the cell itself. The ids 81 to 83 are picked by
        // hand and must not meet one already in the fight.
        summon(battle, ATTACKER, fighter(PVE + 231, 8, 81, MINE));
        battle.note(FightOp.WRAPPED, { action: { op: FightOp.MORALE, warriorId: PROTAGONIST, delta: 0, effect: 16 } });
      },
      4: (battle) => {
        transform(battle, first(battle, DEFENDER, 1), fighter(PVE + 221, 7, 82, THEIRS));
        // The place is looked up after transform has taken one fighter out and put another in, so
        // the order of these two calls decides who is split.
        split(battle, first(battle, DEFENDER, 2), 83);
      },
      5: (battle) => {
        strikeWithClones(battle, first(battle, ATTACKER), 3);
        // Needs two defenders at least, or the first and the last would be the same fighter.
        swallow(battle, first(battle, DEFENDER), battle.of(DEFENDER).at(-1)!);
      },
      6: (battle) => {
        // Each call looks its fighter up anew, and each leaves him at half of his maxHp, 6000 of
        // 12,000.
        raise(battle, first(battle, ATTACKER, 1), 'revive');
        raise(battle, first(battle, ATTACKER, 1), 'puppet');
        raise(battle, first(battle, DEFENDER, 1), 'undead');
      },
    },
  },

  hand: {
    type: 14,
    point: 10080022,
    byHand: true,
    own: [{ 0: PROTAGONIST, 2: 221, 4: 216 }],
    others: [{ 0: PVE + 221, 2: PVE + 221, 4: PVE + 231 }],
    tide: edge(0.8, 0.3),
    rounds: { 2: (battle) => battle.changeQi(ATTACKER, 100) },
  },

  lost: {
    type: 18,
    point: 10080021,
    own: [{ 0: PROTAGONIST, 4: 201 }],
    others: [{ 0: PVE + 102, 2: PVE + 102, 4: PVE + 101 }],
    boss: 4,
    tide: (battle, round) => (round < 4 ? gentle : edge(0.1, 9))(battle),
  },

  crowd: {
    type: 31,
    point: 10080021,
    maxRound: 60,
    own: [NINE],
    others: [NINE_RIVALS],
    // The edge is set before every round, but the buffs are given only in the first. Their usual
    // two rounds would not last through sixty, so every count is set to infinity. Only keys
    // already present are written, so the walk over them gains no entries.
    tide(battle, round) {
      edge(0.01, 0.01)(battle);
      if (round > 1) return;
      battle.together(() => {
        for (const one of battle.fighters) {
          const [friend] = battle.of(one.side);
          for (const buff of [101, 102, 230]) battle.addBuff(one, buff, friend!, 6004);
          for (const buff of one.buffs.keys()) one.buffs.set(buff, Number.POSITIVE_INFINITY);
        }
      });
    },
  },

  arena: screenOf(3, RIVAL, RIVALS, { name: '聽雨樓主', elf: true }),
  mirage: screenOf(12, RIVAL, RIVALS, { name: '幻境守將' }),
  element: screenOf(34, 7101, DEMONS, { name: '金靈' }),
  guTower: screenOf(41, 1, DEMONS, { name: '守塔蠱' }),
  teamPoint: screenOf(21, 1, DEMONS, { name: '磨影' }),
  street: screenOf(29, 10080021, NINE_RIVALS, { own: [NINE] }),
  tower: screenOf(6, 25, NINE_RIVALS, { own: [NINE], name: '守塔人', elf: true }),
  clanBoss: bossOf(13),
  warriorUp: bossOf(24),
  yama: bossOf(39, { elf: true }),
  // The first blow on him fills three tiers at once.
  sharpPlus: bossOf(25, {
    own: [SIX],
    others: [fiveOf(PVE + 2501, PVE + 102)],
    rounds: { 1: (battle) => battle.strike(first(battle, ATTACKER), 1001, HEAVY, first(battle, DEFENDER, 2)) },
  }),
  sword: {
    type: 28,
    point: 28001011,
    teamId: 101,
    own: [SIX],
    tide: edge(9, 0.6),
    others: [{ 1: PVE + 102 }, fiveOf(PVE + 101, PVE + 102), DEMONS],
  },
};

/** Both sides as the script names them, for the player who watches. */
export function scriptedFight(name: string, playerId: number, id = 1): FightInit {
  // An unknown name fails right here, on taking apart undefined.
  const { type, point, own, others, maxRound = 20, elf, boss, byHand, teamId, name: other } = fightScripts[name]!;
  const attackers = own.map((places) => formation(MINE, playerId, places));
  const defenders = others.map((places) => formation(THEIRS, point, places));
  const spirit = { id: ELF, templateId: FIREFLY, type: SPIRIT, pos: 1, level: 1, star: 1, hp: 1, maxHp: 1 };
  // Only the first wave brings the spirit.
  if (elf) attackers[0]!.elfList = [{ ...spirit, profileId: playerId }];
  // Looks in the first wave alone. Without a boss in the script no pos matches, and chief stays
  // undefined.
  const chief = defenders[0]!.warriorList.find(({ pos }) => pos === boss);
  if (chief) chief.type = BOSS;
  // Where the damage counts, he has a life to match.
  const isHunted = !!chief && !row('pvePoint', point)?.scene;
  // A million in place of the 12,000 that fighter gives everybody.
  if (isHunted) Object.assign(chief, { hp: BOSS_LIFE, maxHp: BOSS_LIFE });
  // The script's own name wins. Otherwise the sheet is asked only for a hunted boss or a team; in
  // the remaining fights no name is set.
  const called = other ?? (isHunted || teamId ? needRow('pvePoint', point).name : '');
  if (called) Object.assign(defenders[0]!, { name: called });
  if (isHunted) Object.assign(attackers[0]!, { name: '尋墨人' });
  // Who chooses by hand has something to choose from.
  if (byHand) attackers[0]!.warriorList[0]!.skillList!.push(...CHOICES.map((skillId) => ({ skillId, level: 1 })));
  // The first wave is always given by itself; the team lists, which include it again, appear only
  // with more than one wave. So teamId has no effect on a single wave.
  return {
    id,
    type,
    status: 2,
    maxRound,
    firstFormationId: MINE,
    attacker: attackers[0],
    defender: defenders[0],
    ...(own.length > 1 && { attackerTeam: { formationList: attackers } }),
    ...(others.length > 1 && { defenderTeam: { teamId, formationList: defenders } }),
  };
}

function formation(id: number, playerId: number, places: Places) {
  const warriorList = Object.entries(places).map(([pos, template]) => {
    // A plain hero of the own side keeps his template as id, so he may appear only once across its
    // waves. Others get a number from side, template and cell: 10,231 in cell 4 of the other side
    // gives 20,000 + 4 + 2310 = 22,314. The same template in the same cell of two waves would give
    // the same id twice.
    const number = id === MINE && template < PVE ? template : id * PVE + Number(pos) + (template % PVE) * 10;
    return { ...fighter(template, Number(pos), number, id), profileId: playerId };
  });
  return { id, playerId, fc: 5000, warriorList, elfList: [] as FightWarriorRecord[] };
}

function fighter(template: number, pos: number, id: number, side: number): FightWarriorRecord {
  const life = { pos, level: 30, fc: 1000, hp: 12_000, maxHp: 12_000, morale: 2 };
  const base = { id, ...life };
  // Leaves before the hero's form is looked up, so these fighters carry no star, formId or
  // skillList.
  if (template > PVE) return { ...base, templateId: template - PVE, type: PVE_FIGHTER };
  const form = forms.find(({ warriorId }) => warriorId === template)!;
  const skills = row('warriorStar', form.id, 5);
  const partnerList = side === MINE ? [221, 216] : [226, 231];
  // Only these two get the team skill. Which one they get, and with which partners, depends on the
  // side and not on the hero.
  const leads = template === PROTAGONIST || template === 222;
  return {
    ...base,
    templateId: template,
    formId: form.id,
    star: 5,
    skillList: [
      ...[skills?.commonSkillId, skills?.finalSkillId].map((skillId) => ({ skillId: skillId!, level: 1 })),
      ...(leads ? [{ skillId: side === MINE ? TEAM_STRIKE : TEAM_COLUMN, level: 1, partnerList }] : []),
    ],
  };
}
