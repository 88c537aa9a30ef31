import { inOrder } from '@/core/mvc';
import { Updater } from '@/model/meta/Updater';
import { FightFormation, type FightFormationRecord } from './FightFormation';
import type { FightWarrior, FightWarriorRecord } from './FightWarrior';
import { teamsText } from './teamsText';

/** The formations of one side that fight one after another. */
export interface FightTeamRecord {
  teamId?: number;
  name?: string;
  sid?: number;
  formationList?: FightFormationRecord[];
  candidateList?: FightWarriorRecord[];
}

/** All formations of one side, in the order in which they fight. */
export class FightTeam extends Updater {
  teamId = 0;
  name = '';
  /** Number of the server that it comes from. */
  sid = 0;
  formationList: FightFormation[] = [];

  /** Heroes who stand in none of them. */
  private readonly reserve = new FightFormation();

  get candidateList(): FightWarrior[] {
    return this.reserve.candidateList;
  }

  /** It stands as in that text of `teamsText`. */
  standsSo(text: unknown): boolean {
    return text === teamsText(this.formationList.map(({ warriorList }) => warriorList));
  }

  /** The formations change places, each named by the one that it had, from 1. */
  reorder(order: readonly number[]): void {
    this.formationList = inOrder(this.formationList, order);
  }

  /** The record with its formations in the order in which they stand here: the server may have told it before a new one. */
  orderAsHere(record: FightTeamRecord): FightTeamRecord {
    const left = [...(record.formationList ?? [])];
    const formationList = this.formationList.map((here) => {
      const isSame = ({ warriorList }: FightFormationRecord) =>
        !!warriorList?.some(({ templateId }) => here.getWarriorByTemplateId(templateId));
      return left.splice(Math.max(0, left.findIndex(isSame)), 1)[0];
    });
    return { ...record, formationList };
  }

  override setData(record: FightTeamRecord, side = this.reserve.side): void {
    const { formationList, candidateList, ...fields } = record;
    super.setData(fields);
    this.formationList = (formationList ?? []).map((one, i) => {
      const formation = this.formationList[i] ?? new FightFormation();
      formation.setData(one, side);
      return formation;
    });
    this.reserve.setData({ candidateList }, side);
    this.update();
  }
}
