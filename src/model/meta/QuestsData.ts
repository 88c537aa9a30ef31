import { Updater } from './Updater';

/** Quests and the automatic path that serves them. */
export class QuestsData extends Updater {
  questsDic: Record<number, any> = {};
  finished: number[] = [];
  majorQuests: any = null;
  lastQuests: any = null;
  majorExpExplore: any = null;
  dialogue: any = null;
  showQuestEffect = false;

  dailyQuestsList: any[] = [];
  weekQuestsList: any[] = [];
  gameClubQuestsList: any[] = [];
  petRaceQuestsList: any[] = [];
  goldenEggQuestsList: any[] = [];
  luckyWheelQuestsList: any[] = [];
  circleLuckyWheelQuestsList: any[] = [];
  ancientQuestsList: any[] = [];
  sharpPlusQuestsList: any[] = [];
  dragonQuestsList: any[] = [];
  sevenDaysQuestsList: any[] = [];
  fiveDaysQuestsList: any[] = [];

  pathType = 0;
  pathTarget: any = null;
  pathQuests: any = null;
  pathEffect: any = null;
  pathActualPoint = 0;
  fromEntry = 0;
  lockStatus = 0;

  private pathLocks = new Set<string>();

  /** Nobody walks by himself while any reason holds the path. */
  lockPath(reason: string): void {
    this.pathLocks.add(reason);
  }

  unlockPath(reason: string): void {
    this.pathLocks.delete(reason);
  }

  isPathLock(): boolean {
    return this.pathLocks.size > 0;
  }
}
