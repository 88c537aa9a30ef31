import { Updater } from '@/model/meta/Updater';

/** The battle between the servers. */
export class BattleData extends Updater {
  scoreMemberList: any[] = [];
  finalsRound = 0;
}
