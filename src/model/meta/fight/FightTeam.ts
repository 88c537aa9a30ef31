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
