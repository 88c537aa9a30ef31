import { Updater } from '@/model/meta/Updater';

/** The apex tournament. */
export class ApexData extends Updater {
  myTeam: any = null;
  recruitedList: any[] = [];
  unRecruitedList: any[] = [];
  warriorMap: Record<number, any> = {};
  finalsRound = 0;
  apexChatTime = 0;

  getWarrior(id: number): any {
    return this.warriorMap[id] ?? null;
  }
}
