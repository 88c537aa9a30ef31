import { Updater } from '@/model/meta/Updater';
import { FightWarrior, type FightWarriorRecord } from './FightWarrior';

/** A side as the server sends it. */
export interface FightFormationRecord {
  id?: number;
  playerId?: number;
  name?: string;
  bodyAssets?: number;
  fc?: number;
  qi?: number;
  warriorList?: FightWarriorRecord[];
  candidateList?: FightWarriorRecord[];
  elfList?: FightWarriorRecord[];
}

/** The player's side, and the one above it. */
export const SIDE_ATTACKER = 8;
export const SIDE_DEFENDER = 4;

/** One side of a fight, or one team of it. */
export class FightFormation extends Updater {
  id = 0;
  /** The player; for fights of the game's own, the point, boss or template that is fought. */
  playerId = 0;
  name = '';
  bodyAssets = 0;
  side = 0;
  fc = 0;
  qi = 0;
  hp = 0;
  totalHp = 0;

  /** Who stands on the field. Fighters who fall leave it. */
  warriorList: FightWarrior[] = [];
  /** Who may join. */
  candidateList: FightWarrior[] = [];
  elfList: FightWarrior[] = [];
  /** Gives the side his face and name, also when he has fallen. */
  leader: FightWarrior | null = null;

  /** A side's fighters act in the order of their cells. */
  static giveTurns(side: readonly FightWarrior[]): void {
    for (const [i, warrior] of side.toSorted((a, b) => a.pos - b.pos).entries()) {
      warrior.fightIndex = i + 1;
      warrior.event('FIGHT_INDEX_UPDATE');
    }
  }

  /** Replaces the side. Fighters who stay keep their object, since figures show them. */
  override setData(record: FightFormationRecord | null, side = this.side): void {
    const { warriorList, candidateList, elfList, ...fields } = record ?? {};
    super.setData({ fc: 0, qi: 0, ...fields, side });
    const known = [...this.warriorList, ...this.candidateList, ...this.elfList];
    this.warriorList = this.fill(warriorList, known, 0);
    this.candidateList = this.fill(candidateList, known);
    this.elfList = this.fill(elfList, known);
    this.refreshFormation(true);
  }

  /** Recomputes the side: with `changed`, after somebody has come or gone; without, after a number has changed. */
  refreshFormation(changed: boolean): void {
    const sum = (field: 'hp' | 'maxHp') => this.warriorList.reduce((total, warrior) => total + warrior[field], 0);
    if (changed) {
      for (const warrior of this.warriorList) warrior.formation = this;
      this.totalHp = sum('maxHp');
    }
    this.hp = sum('hp');
    this.update();
  }

  chooseLeader(): void {
    this.leader = this.getMajorWarrior() ?? this.warriorList[0] ?? null;
  }

  showElf(): boolean {
    return this.elfList.length > 0;
  }

  getWarriorById(id: number): FightWarrior | null {
    return this.warriorList.find((one) => one.id === id) ?? this.elfList.find((one) => one.id === id) ?? null;
  }

  getWarriorByPos(pos: number): FightWarrior | null {
    return this.warriorList.find((one) => one.pos === pos) ?? null;
  }

  getWarriorByRowCol(row: number, col: number): FightWarrior | null {
    return this.getWarriorByPos(row * 3 + col);
  }

  getWarriorByTemplateId(templateId: number): FightWarrior | null {
    return this.warriorList.find((one) => one.templateId === templateId) ?? null;
  }

  /** On the field or in the list. */
  getWarriorInAllList(templateId: number): FightWarrior | null {
    return (
      this.getWarriorByTemplateId(templateId) ?? this.candidateList.find((one) => one.templateId === templateId) ?? null
    );
  }

  /** Into a maze go the protagonist and partners who have the level. */
  getMazeCandidateList(levelLimit: number): FightWarrior[] {
    return this.candidateList.filter((one) => one.isMajor() || one.level >= levelLimit);
  }

  getWarriorNumExceptNpcs(): number {
    return this.warriorList.filter((one) => !one.isNpc()).length;
  }

  getMajorWarrior(): FightWarrior | null {
    return this.warriorList.find((one) => one.isMajor()) ?? null;
  }

  /** The server may send null for nobody, and leaves out zeros: the cell, and the life of who has fallen. */
  private fill(
    records: readonly FightWarriorRecord[] | null | undefined,
    known: FightWarrior[],
    usualPos = -1,
  ): FightWarrior[] {
    return (records ?? []).map((record) => {
      const at = known.findIndex((one) =>
        record.id ? one.id === record.id : !one.id && one.templateId === record.templateId,
      );
      const warrior = at < 0 ? new FightWarrior() : known.splice(at, 1)[0];
      warrior.setData({ buffList: [], hp: 0, morale: 0, ...record, pos: record.pos ?? usualPos, side: this.side });
      warrior.dir = this.side;
      warrior.formation = this;
      return warrior;
    });
  }
}
