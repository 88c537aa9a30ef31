import type { FisherLevelTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import { LastingObjects } from '@/model/meta/LastingObjects';
import type { Fields } from '@/model/meta/Updater';
import { CareerInfo, type RecordLog } from './CareerInfo';
import { FishGround } from './FishGround';

/** In 斤. */
export interface FishRecordLog extends RecordLog {
  weight: number;
  lastWeight?: number;
}

/** The fisher's side of the profile. */
export interface FisherRecord {
  levelAwardReceiveds: number[];
  fishTypeActived: number[];
  fishCountInfo: Record<number, number>;
  fishWeightInfo: Record<number, number>;
  grounds: ({ templateId: number } & Fields<FishGround>)[];
  /** When the server's newest record was set; ms. */
  recordTime: number;
}

/** What the player has caught, where, and the cast that is under way. */
export class FisherInfo extends CareerInfo {
  fishTypeActived: number[] = [];
  fishCountInfo: Record<number, number> = {};
  /** The heaviest that he has caught of each kind. */
  fishWeightInfo: Record<number, number> = {};
  fishRecordLogs: FishRecordLog[] = [];
  fishRecordLogTip = false;
  recordTime = 0;

  allFishGroundMap: Record<number, FishGround> = {};
  /** Where he fishes just now; 0: nowhere. */
  currentGroundId = 0;

  /** Times of the server: the fish bites, and lets go again. 0: the line isn't out. */
  currentFishBiteTime = 0;
  currentFishBiteLoseTime = 0;
  /** A large fish pulls at the line, since then. */
  currentFishId = 0;
  currentFishCatchTime = 0;

  readonly #grounds = new LastingObjects(FishGround);

  get activated(): readonly number[] {
    return this.fishTypeActived;
  }

  get counts(): Readonly<Record<number, number>> {
    return this.fishCountInfo;
  }

  get recordLogs(): readonly FishRecordLog[] {
    return this.fishRecordLogs;
  }

  get recordLogTip(): boolean {
    return this.fishRecordLogTip;
  }

  set recordLogTip(due: boolean) {
    this.fishRecordLogTip = due;
  }

  /** Those of the list of grounds. */
  get fishGroundList(): FishGround[] {
    return Object.values(this.allFishGroundMap).filter((ground) => {
      const template = ground.getTemplate();
      return !template.kind && !template.isContest();
    });
  }

  getCurrGround(): FishGround | null {
    return this.allFishGroundMap[this.currentGroundId] ?? null;
  }

  /** The water that begins at a point of a scene. */
  getGroundByPoint(pointId: number): FishGround | null {
    return Object.values(this.allFishGroundMap).find((ground) => ground.getTemplate().pointId === pointId) ?? null;
  }

  getCurrLevelTemp(): FisherLevelTemplate | null {
    return GameConfig.getFisherLevelTemplate(this.currentLevel);
  }

  override setData({ grounds, ...record }: FisherRecord): void {
    super.setData(record);
    this.allFishGroundMap = this.#grounds.renewAll(GameConfig.getSheetList('fishGround', 'id'), grounds);
  }

  /** The line is in again. */
  resetCurrentFishInfo(): void {
    this.currentFishBiteTime = this.currentFishBiteLoseTime = 0;
    this.currentFishId = this.currentFishCatchTime = 0;
    this.update();
  }
}
