import { type FightAction, FightOp } from '@/model/meta/fight/FightAction';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { type Random, random } from '../../../art/draw';
import { buffRules, type Reach, ruleOf, SHIELDED, type SkillRule, STUNNED } from './rules';

export const ATTACKER = 8;
export const DEFENDER = 4;
export type Side = typeof ATTACKER | typeof DEFENDER;

const FULL_MORALE = 4;
const FULL_QI = 100;
const QI_OF_A_BLOW = 12;

const PLAIN = 0;
const CRITICAL = 1;
const BLOCKED = 2;
const MISSED = 3;
const HEALED = 4;

const BY_ROW = 1;
const BY_COLUMN = 2;

const CLEANSED = 1;
const QUIET = 0;
const WITH_WORD = 1;

/** Whoever is that much stronger fells with one blow what else takes three. */
const MOST_EDGE = 2.2;

export interface Fighter extends FightWarriorRecord {
  id: number;
  pos: number;
  hp: number;
  maxHp: number;
  morale: number;
  side: Side;
  /** Buffs and the rounds that they still last. */
  buffs: Map<number, number>;
  /** Skills and the rounds until they are ready. */
  resting: Map<number, number>;
}

/**
 * The field of a fight on the server. Each method is something that can happen there: it changes the numbers and notes the
 * actions that the client plays, so both always agree.
 */
export class Battle {
  fighters: Fighter[] = [];
  /** Fallen, but still on the field: they can be raised. */
  readonly fallen: Fighter[] = [];
  round = 0;
  /** What has happened so far. */
  actions: FightAction[] = [];
  /** How hard each side strikes now. */
  readonly edge: Record<Side, number> = { [ATTACKER]: 1, [DEFENDER]: 1 };
  /** What of that reaches the defenders. */
  armour = 1;
  /** Fighters by their ids whose life was changed: blows still take shares of what they had before. */
  bodies: Readonly<Record<number, number>> = {};

  private readonly qi: Record<Side, number>;
  private readonly random: Random;

  constructor(
    readonly data: FightInit,
    seed: number | string,
  ) {
    this.random = random(seed);
    this.qi = { [ATTACKER]: data.attacker?.qi ?? 0, [DEFENDER]: data.defender?.qi ?? 0 };
    this.fighters = [...this.lineUp(data.attacker, ATTACKER), ...this.lineUp(data.defender, DEFENDER)];
    this.weigh();
  }

  formationId(side: Side): number {
    return (side === ATTACKER ? this.data.attacker : this.data.defender)?.id ?? 0;
  }

  of(side: Side): Fighter[] {
    return this.fighters.filter((one) => one.side === side);
  }

  enemiesOf({ side }: Fighter): Fighter[] {
    return this.of(side === ATTACKER ? DEFENDER : ATTACKER);
  }

  find(id: number): Fighter | undefined {
    return this.fighters.find((one) => one.id === id);
  }

  note(op: number, fields: Omit<FightAction, 'op'> = {}) {
    this.actions.push({ op, ...fields });
  }

  /** Somebody uses a skill: on this target alone, unless `more` names others. */
  noteAttack(warriorId: number, skillId: number, { id, pos }: Fighter, more: Omit<FightAction, 'op'> = {}) {
    this.note(FightOp.ATTACK, { warriorId, skillId, targetIdList: [id], range: 0, pos, shake: 0, ...more });
  }

  /** What `run` notes happens side by side; with `delay` frames between one and the next. */
  together(run: () => void, delay = 0) {
    this.group(FightOp.BATCH, run, delay);
  }

  /** What `run` notes happens one after another. */
  inTurn(run: () => void) {
    this.group(FightOp.SERIES, run);
  }

  beginRound() {
    this.round++;
    this.note(FightOp.ROUND, { round: this.round });
    for (const { resting } of this.fighters) {
      for (const [skill, rounds] of resting)
        if (rounds > 1) resting.set(skill, rounds - 1);
        else resting.delete(skill);
    }
  }

  /** Buffs do their work, and some leave. */
  endRound() {
    this.together(() => {
      for (const one of this.fighters) this.inTurn(() => this.wearBuffs(one));
    });
    this.bury();
  }

  canAct(one: Fighter): boolean {
    return one.hp > 0 && !one.buffs.has(STUNNED);
  }

  canUse(one: Fighter, skillId: number): boolean {
    const skill = one.skillList?.find((known) => known.skillId === skillId);
    if (!skill || one.resting.has(skillId)) return false;
    const { team, moraleCost } = ruleOf(skillId);
    if (!team) return one.morale >= moraleCost;
    return this.qi[one.side] >= FULL_QI && this.partners(one, skillId).length === (skill.partnerList ?? []).length;
  }

  /** The strongest skill that is ready. */
  choose(one: Fighter): number {
    const ready = (one.skillList ?? []).map(({ skillId }) => skillId).filter((id) => this.canUse(one, id));
    const worth = (id: number) =>
      (ruleOf(id).team ? 1000 : 0) + 100 * ruleOf(id).moraleCost + Math.abs(ruleOf(id).power);
    return ready.sort((a, b) => worth(b) - worth(a))[0] ?? 1001;
  }

  use(one: Fighter, skillId: number) {
    const rule = ruleOf(skillId);
    if (rule.rest) one.resting.set(skillId, rule.rest + 1);
    if (rule.team) this.strikeTogether(one, skillId, rule);
    else if (rule.reach === 'own') this.help(one, skillId, rule);
    else this.strike(one, skillId, rule);
    if (rule.moraleCost) this.changeMorale(one, -rule.moraleCost);
    else this.changeMorale(one, 1);
    this.bury();
  }

  addBuff(one: Fighter, buffId: number, source: Fighter, skillId: number, more: Record<string, unknown> = {}) {
    if (one.hp <= 0) return;
    one.buffs.set(buffId, buffRules[buffId]!.rounds);
    this.note(FightOp.BUFF_ADD, { skillId, warriorId: one.id, buff: { buffId, source: source.id }, ...more });
  }

  removeBuff(one: Fighter, buffId: number, cleansed = false) {
    if (!one.buffs.delete(buffId)) return;
    this.note(FightOp.BUFF_REMOVE, { warriorId: one.id, buffId, flag: cleansed ? CLEANSED : 0 });
  }

  changeMorale(one: Fighter, delta: number, effect = QUIET) {
    const change = Math.max(-one.morale, Math.min(delta, FULL_MORALE - one.morale));
    if (!change || one.hp <= 0) return;
    one.morale += change;
    this.note(FightOp.MORALE, { warriorId: one.id, delta: change, effect });
  }

  changeQi(side: Side, delta: number) {
    const change = Math.max(-this.qi[side], Math.min(delta, FULL_QI - this.qi[side]));
    if (!change) return;
    this.qi[side] += change;
    this.note(FightOp.QI, { formationId: this.formationId(side), delta: change });
  }

  /** Life comes or goes; never more than there is. */
  change(one: Fighter, delta: number, kind: number) {
    const change = Math.max(-one.hp, Math.min(delta, one.maxHp - one.hp));
    one.hp += change;
    this.note(FightOp.HP, { warriorId: one.id, delta: change, kind });
  }

  /** Whoever has no life left falls. `stays`: he can be raised again. */
  bury(stays: (one: Fighter) => boolean = () => false) {
    const dead = this.fighters.filter(({ hp }) => hp <= 0);
    if (!dead.length) return;
    this.together(() => {
      for (const one of dead) {
        const stay = stays(one);
        if (stay) {
          this.fallen.push(one);
          for (const buff of [...one.buffs.keys()]) this.removeBuff(one, buff);
        }
        this.note(FightOp.DEAD, { warriorId: one.id, ...(stay && { stay }) });
      }
    });
    this.fighters = this.fighters.filter(({ hp }) => hp > 0);
  }

  /** Whoever lies on the field stands again. */
  rise(one: Fighter, hp: number) {
    this.fallen.splice(this.fallen.indexOf(one), 1);
    one.hp = hp;
    this.fighters.push(one);
  }

  /** Somebody new comes onto the field; the action that brings him is noted by the caller. */
  join(record: FightWarriorRecord, side: Side): FightWarriorRecord {
    const own = side === ATTACKER ? this.data.attacker?.playerId : 0;
    const fighter = this.enlist({ ...record, profileId: own }, side);
    this.fighters.push(fighter);
    return recordOf(fighter);
  }

  /** Leaves the field alive. */
  leave(one: Fighter) {
    this.fighters = this.fighters.filter((other) => other !== one);
  }

  /** Both sides' strength as they stand there. */
  weigh() {
    const power = (side: Side) => this.of(side).reduce((sum, { fc = 0 }) => sum + fc, 1);
    const edge = Math.max(1 / MOST_EDGE, Math.min(power(ATTACKER) / power(DEFENDER), MOST_EDGE));
    this.edge[ATTACKER] = edge;
    this.edge[DEFENDER] = 1 / edge;
  }

  lineUp(formation: FightFormationRecord | undefined, side: Side): Fighter[] {
    return (formation?.warriorList ?? []).map((record) => this.enlist(record, side));
  }

  /** Which fighters a skill reaches: one, or those beside or behind him as well. */
  reached(target: Fighter, reach: Reach): Fighter[] {
    const side = this.of(target.side);
    if (reach === 'all') return side;
    if (reach === 'row') return side.filter(({ pos }) => Math.floor(pos / 3) === Math.floor(target.pos / 3));
    if (reach === 'column') return side.filter(({ pos }) => pos % 3 === target.pos % 3);
    return [target];
  }

  /** The nearest enemy: in his column if he can, from the front row on. */
  targetOf(one: Fighter): Fighter | undefined {
    const distance = ({ pos }: Fighter) => Math.floor(pos / 3) * 10 + Math.abs((pos % 3) - (one.pos % 3));
    return this.enemiesOf(one).sort((a, b) => distance(a) - distance(b))[0];
  }

  hit(one: Fighter, target: Fighter, power: number) {
    const chance = this.random();
    if (chance < 0.05) {
      this.change(target, 0, MISSED);
      return;
    }
    const kind = chance > 0.85 ? CRITICAL : chance < 0.12 || target.buffs.has(SHIELDED) ? BLOCKED : PLAIN;
    const factor = kind === CRITICAL ? 1.5 : kind === BLOCKED ? 0.7 : 1;
    const armour = product(target, 'armour') * (target.side === DEFENDER ? this.armour : 1);
    const strength = product(one, 'strength') * armour * this.edge[one.side];
    const harm = (this.bodies[target.id] ?? target.maxHp) * power * factor * strength * (0.85 + 0.3 * this.random());
    this.change(target, -Math.max(1, Math.round(harm)), kind);
  }

  /** Runs there, strikes, and runs back. */
  strike(one: Fighter, skillId: number, rule: SkillRule, target = this.targetOf(one)) {
    if (!target) return;
    const targets = this.reached(target, rule.reach);
    const targetIdList = targets.map(({ id }) => id);
    const range = rule.reach === 'row' ? BY_ROW : rule.reach === 'column' ? BY_COLUMN : 0;
    const strong = rule.moraleCost > 0;
    if (!rule.remote) this.note(FightOp.MOVE, { warriorId: one.id, targetId: target.id, skillId, offsetDis: 0 });
    this.inTurn(() => {
      this.noteAttack(one.id, skillId, target, { targetIdList, range, shake: strong ? 12 : 0 });
      this.together(() => {
        for (const each of targets) this.hit(one, each, rule.power);
      });
      this.afflict(targets, rule, one, skillId);
      this.changeQi(one.side, QI_OF_A_BLOW);
    });
    this.together(() => {
      this.bury();
      if (!rule.remote) this.note(FightOp.MOVE_BACK, { warriorId: one.id, targetId: target.id });
    });
  }

  /** The player chooses by what he sees, so he is told how long the fighter's skills still rest. */
  tellRest(one: Fighter) {
    const skillList = (one.skillList ?? []).map((skill) => ({ ...skill, cd: one.resting.get(skill.skillId) ?? 0 }));
    if (skillList.every(({ cd }, i) => cd === (one.skillList![i]!.cd ?? 0))) return;
    one.skillList = skillList;
    this.note(FightOp.WARRIOR, { warrior: recordOf(one) });
  }

  /** Between two waves, which the client knows without being told. */
  dropQi() {
    this.qi[ATTACKER] = this.qi[DEFENDER] = 0;
  }

  private wearBuffs(one: Fighter) {
    for (const [buff, rounds] of [...one.buffs]) {
      const { life = 0 } = buffRules[buff]!;
      const matters = life < 0 || (life > 0 && one.hp < one.maxHp);
      if (matters) this.change(one, Math.round(one.maxHp * life), life > 0 ? HEALED : PLAIN);
      if (one.hp <= 0) return;
      if (rounds > 1) one.buffs.set(buff, rounds - 1);
      else this.removeBuff(one, buff);
    }
  }

  private afflict(targets: Fighter[], { buff }: SkillRule, source: Fighter, skillId: number) {
    this.together(() => {
      if (buff) for (const each of targets) this.addBuff(each, buff, source, skillId);
    });
  }

  /** Heals or strengthens the side: whoever has lost most. */
  private help(one: Fighter, skillId: number, rule: SkillRule) {
    const weakest = this.of(one.side).sort((a, b) => a.hp / a.maxHp - b.hp / b.maxHp)[0]!;
    this.inTurn(() => {
      this.noteAttack(one.id, skillId, weakest);
      if (rule.power) this.change(weakest, Math.round(-rule.power * weakest.maxHp), HEALED);
      if (rule.buff) this.addBuff(weakest, rule.buff, one, skillId);
    });
  }

  private strikeTogether(one: Fighter, skillId: number, rule: SkillRule) {
    const target = this.targetOf(one);
    if (!target) return;
    const warriorIdList = [one.id, ...this.partners(one, skillId).map(({ id }) => id)];
    const targets = this.reached(target, rule.reach);
    const targetIdList = targets.map(({ id }) => id);
    this.changeQi(one.side, -FULL_QI);
    this.note(FightOp.TEAM_SKILL, { warriorIdList, targetIdList, skillId });
    const range = rule.reach === 'column' ? BY_COLUMN : 0;
    this.together(() => {
      for (const warriorId of warriorIdList) {
        const leads = warriorId === one.id;
        const fields = { targetIdList: leads ? targetIdList : [], range, shake: leads ? 24 : 0 };
        this.noteAttack(warriorId, skillId, target, fields);
      }
    });
    this.together(() => {
      for (const each of targets) this.hit(one, each, rule.power);
    }, 2);
    this.note(FightOp.TEAM_SKILL_END, { warriorIdList, targetIdList });
    this.afflict(targets, rule, one, skillId);
    this.together(() => {
      for (const each of targets) this.changeMorale(each, -1, WITH_WORD);
    });
  }

  private partners(one: Fighter, skillId: number): Fighter[] {
    const { partnerList = [] } = one.skillList?.find((skill) => skill.skillId === skillId) ?? {};
    return this.of(one.side).filter(({ templateId }) => partnerList.includes(templateId));
  }

  private group(op: number, run: () => void, delay = 0) {
    const before = this.actions;
    this.actions = [];
    run();
    const actionList = this.actions;
    this.actions = before;
    if (!actionList.length) return;
    this.note(op, { actionList, ...(delay && { offset: actionList.map((_, i) => i * delay) }) });
  }

  private enlist(record: FightWarriorRecord, side: Side): Fighter {
    const hp = record.hp ?? 100;
    return {
      ...record,
      id: record.id!,
      pos: record.pos!,
      hp,
      maxHp: record.maxHp ?? hp,
      morale: record.morale ?? 0,
      side,
      buffs: new Map(),
      resting: new Map(),
    };
  }
}

/** What the client is told of a fighter. */
export function recordOf({ buffs, resting: _, ...record }: Fighter): FightWarriorRecord {
  return { ...record, buffList: [...buffs.keys()] };
}

const product = ({ buffs }: Fighter, field: 'strength' | 'armour') =>
  [...buffs.keys()].reduce((all, buff) => all * (buffRules[buff]![field] ?? 1), 1);
