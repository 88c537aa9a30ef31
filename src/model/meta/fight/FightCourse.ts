import { Updater } from '@/model/meta/Updater';
import { type ActionWith, type ArrivalAction, type FightAction, FightOp, innerActions } from './FightAction';
import { FightFormation, SIDE_ATTACKER } from './FightFormation';
import { FightSkill } from './FightSkill';
import { FightWarrior, type FightWarriorRecord } from './FightWarrior';

/** It has the type of a method, so that each one may ask for the fields which the server sends with its kind. */
type Rule = { take(action: FightAction): void }['take'];

/**
 * What the server's actions make of both sides, one after the other. It knows no screen and no clock: who shows the fight lets
 * each action happen when it is to be seen, and who skips it lets all of them happen at once.
 *
 *     record.course.take({ op: 3, warriorId: 101, delta: -50 });
 *
 * It announces each round and wave, and "QI_UPDATE"; fighters and sides announce what happens to them.
 */
export class FightCourse extends Updater {
  readonly attacker = new FightFormation();
  readonly defender = new FightFormation();
  /** Ids of those who have fallen and lie on the field until somebody raises them. All others who fall leave it. */
  readonly fallen = new Set<number>();
  round = 0;
  wave = 0;
  /** The side that acts first in this wave. */
  firstFormationId = 0;
  /** Of each wave that is decided, whether the attacker has won it. */
  waveResult: boolean[] = [];
  /** Its waves are fights of their own, and begin without qi. */
  multiple = false;

  /** By the action's kind. What isn't here is only to be seen. */
  private readonly rules: Readonly<Record<number, Rule | undefined>> = {
    [FightOp.BATCH]: this.takeInner,
    [FightOp.SERIES]: this.takeInner,
    [FightOp.WRAPPED]: this.takeInner,
    [FightOp.HP]: ({ warriorId, delta }: ActionWith<'warriorId'>) => this.heal(warriorId, delta),
    [FightOp.DEAD]: this.fall,
    [FightOp.BUFF_ADD]: this.addBuff,
    [FightOp.BUFF_REMOVE]: this.removeBuff,
    [FightOp.MORALE]: this.changeMorale,
    [FightOp.QI]: this.changeQi,
    [FightOp.DISAPPEAR]: ({ warriorId }: ActionWith<'warriorId'>) => this.leave(warriorId),
    [FightOp.WARRIOR]: this.arrive,
    [FightOp.ROUND]: this.beginRound,
    [FightOp.WAVE]: this.beginWave,
    [FightOp.WAVE_RESULT]: this.endWave,
    [FightOp.SUMMON]: this.summon,
    [FightOp.TRANSFORM]: this.transform,
    [FightOp.ELF_EXIT]: ({ warriorId }: ActionWith<'warriorId'>) => this.leave(warriorId),
    [FightOp.SWALLOW]: ({ target }: ActionWith<'target'>) => this.leave(target),
    [FightOp.SPLIT]: this.split,
    [FightOp.LEARN_SKILL]: this.learn,
    [FightOp.REVIVE]: ({ warriorId, hp }: ActionWith<'warriorId'>) => this.heal(warriorId, hp, true),
    [FightOp.PUPPET]: ({ puppetWarriorId }: ActionWith<'puppetWarriorId'>) => this.heal(puppetWarriorId, 0, true),
    [FightOp.PUPPET_BACK]: ({ puppetWarriorId, puppetHp }: ActionWith<'puppetWarriorId'>) =>
      this.heal(puppetWarriorId, puppetHp, true),
    [FightOp.UNDEAD_RECOVER]: ({ warriorId, delatHp }: ActionWith<'warriorId'>) => this.heal(warriorId, delatHp, true),
  };

  take(action: FightAction): void {
    this.rules[action.op ?? 0]?.call(this, action);
  }

  getWarriorById(id: number): FightWarrior | null {
    return this.attacker.getWarriorById(id) ?? this.defender.getWarriorById(id);
  }

  getFormation(id: number | undefined): FightFormation | null {
    return [this.attacker, this.defender].find((one) => one.id === id) ?? null;
  }

  private takeInner(action: FightAction): void {
    for (const inner of innerActions(action)) this.take(inner);
  }

  /** Life comes, or goes where it is below 0. `raises`: who has lain on the field stands again. */
  private heal(id: number, delta = 0, raises = false): void {
    if (raises) this.fallen.delete(id);
    const warrior = this.getWarriorById(id);
    if (!warrior) return;
    warrior.hp += delta;
    warrior.event('HP_UPDATE');
    this.sideOf(warrior).refreshFormation(false);
  }

  private fall({ warriorId, stay }: ActionWith<'warriorId'>): void {
    if (stay) {
      this.fallen.add(warriorId);
      return;
    }
    // What he had in life still counts for his side's.
    for (const { warriorList } of [this.attacker, this.defender]) remove(warriorList, warriorId);
    this.attacker.getMajorWarrior()?.event('QI_UPDATE');
  }

  private leave(id: number): void {
    for (const side of [this.attacker, this.defender]) if (remove(side.warriorList, id)) side.refreshFormation(true);
  }

  private addBuff({ warriorId, buff }: ActionWith<'warriorId'>): void {
    const warrior = this.getWarriorById(warriorId);
    if (!warrior || !buff || warrior.buffList.includes(buff.buffId)) return;
    warrior.buffList.push(buff.buffId);
    warrior.event('BUFF_UPDATE');
  }

  private removeBuff({ warriorId, buffId }: ActionWith<'warriorId' | 'buffId'>): void {
    const warrior = this.getWarriorById(warriorId);
    const at = warrior?.buffList.indexOf(buffId) ?? -1;
    if (!warrior || at < 0) return;
    warrior.buffList.splice(at, 1);
    warrior.event('BUFF_UPDATE');
  }

  private changeMorale({ warriorId, delta = 0 }: ActionWith<'warriorId'>): void {
    const warrior = this.getWarriorById(warriorId);
    if (!warrior || !delta) return;
    warrior.morale += delta;
    warrior.event('MORALE_UPDATE');
    this.sideOf(warrior).refreshFormation(false);
  }

  private changeQi({ formationId, delta = 0 }: ActionWith<'formationId'>): void {
    const formation = this.getFormation(formationId);
    if (!formation) return;
    formation.qi += delta;
    formation.refreshFormation(false);
    this.tellQi();
  }

  /** Somebody new comes, or what is known of a fighter has changed. */
  private arrive({ warrior: news }: ArrivalAction): void {
    // A whole record leaves out what is 0; mere news of a fighter, what hasn't changed.
    const data = news.templateId ? { pos: 0, hp: 0, morale: 0, ...news } : news;
    const warrior = this.getWarriorById(news.id);
    if (!warrior) {
      const side = data.profileId === this.attacker.playerId ? this.attacker : this.defender;
      // A spirit only passes: nobody has to beat it.
      this.join(data, side, data.type === FightWarrior.TYPE_ELF ? side.elfList : side.warriorList);
      return;
    }
    warrior.setData({ ...data, side: warrior.side });
    warrior.event('MORALE_UPDATE');
    this.sideOf(warrior).refreshFormation(false);
  }

  private summon({ warrior, formationId }: ArrivalAction): void {
    this.join(warrior, this.sideWith(formationId));
  }

  /** Another form takes a fighter's place. */
  private transform(action: ArrivalAction & ActionWith<'parentId'>): void {
    this.leave(action.parentId);
    this.summon(action);
  }

  /** A fighter's other selves appear beside him. */
  private split({ warriorList = [], formationId }: FightAction): void {
    for (const record of warriorList) this.join(record, this.sideWith(formationId));
  }

  private learn({ skill }: ActionWith<'skill'>): void {
    const major = this.attacker.getMajorWarrior();
    // The server may tell of it again.
    if (!major || major.skillList.some(({ skillId }) => skillId === skill.skillId)) return;
    const learnt = FightSkill.create(skill, major);
    major.normalSkillList.push(learnt);
    major.skillList.push(learnt);
  }

  private beginRound({ round }: ActionWith<'round'>): void {
    this.round = round;
    // By then a wave's fighters are all there.
    if (round <= 1) for (const side of [this.attacker, this.defender]) side.chooseLeader();
    this.update();
  }

  private beginWave({ wave, first }: ActionWith<'wave' | 'first'>): void {
    this.wave = wave;
    this.firstFormationId = first;
    for (const side of [this.attacker, this.defender]) {
      if (!side.warriorList.some(({ hp }) => hp > 0)) side.warriorList = [];
      // No action tells of it, and some buffs keep the protagonist out of the player's hands.
      for (const warrior of side.warriorList) if (warrior.hp > 0) warrior.buffList = [];
    }
    this.update();
  }

  private endWave({ result }: ActionWith<'result'>): void {
    this.waveResult.push(result > 0);
    if (this.multiple) this.attacker.qi = this.defender.qi = 0;
    this.update();
    this.tellQi();
  }

  /** The buttons of team skills listen to the protagonist. */
  private tellQi(): void {
    this.event('QI_UPDATE');
    this.attacker.getMajorWarrior()?.event('QI_UPDATE');
  }

  private join(record: FightWarriorRecord, formation: FightFormation, list = formation.warriorList): void {
    const warrior = new FightWarrior();
    warrior.setData({ ...record, pos: record.pos ?? 0, side: formation.side });
    warrior.dir = formation.side;
    this.fallen.delete(warrior.id);
    list.push(warrior);
    formation.refreshFormation(true);
  }

  private sideWith(formationId: number | undefined): FightFormation {
    return formationId === this.attacker.id ? this.attacker : this.defender;
  }

  private sideOf({ side }: FightWarrior): FightFormation {
    return side === SIDE_ATTACKER ? this.attacker : this.defender;
  }
}

/** Says whether he was there. */
function remove(warriors: FightWarrior[], id: number): boolean {
  const at = warriors.findIndex((one) => one.id === id);
  if (at >= 0) warriors.splice(at, 1);
  return at >= 0;
}
