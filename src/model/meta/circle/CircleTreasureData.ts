import type { CircleTreasureTypeTemplate } from '@/conf/circle/circle';
import { Updater } from '@/model/meta/Updater';

/** A treasure that is still in the ground. */
export interface CircleTreasure {
  id: number;
  scene: number;
  pointX: number;
  pointY: number;
  getTypeTemplate(): Pick<CircleTreasureTypeTemplate, 'radius'>;
}

/** A reading of the compass. */
export class CircleTreasureContext {
  /** `angle`: degrees, clockwise from straight up. */
  constructor(
    readonly treasure: CircleTreasure,
    readonly angle: number,
    readonly pos: { x: number; y: number },
  ) {}
}

/** The recurring treasure hunt. */
export class CircleTreasureData extends Updater {
  /** The least time between two readings of the compass, in ms. */
  static readonly USE_TIME_LIMIT = 3000;

  recordList: any[] = [];
  treasureList: CircleTreasure[] = [];
  /** The player has taken the compass out, and it is of use where he is. */
  openUseAlert = false;
  showUseView = false;
  lastUseTime = 0;

  getAvailableTreasures(sceneId: number): CircleTreasure[] {
    return this.treasureList.filter(({ scene }) => scene === sceneId);
  }
}
