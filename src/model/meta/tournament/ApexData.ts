import { TournamentData } from './TournamentData';

/** The apex tournament. */
export class ApexData extends TournamentData {
  myTeam: any = null;
  recruitedList: any[] = [];
  unRecruitedList: any[] = [];
  warriorMap: Record<number, any> = {};
  apexChatTime = 0;

  getWarrior(id: number): any {
    return this.warriorMap[id] ?? null;
  }
}
