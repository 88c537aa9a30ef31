import type { CircleTreasureTemplate, CircleTreasureTypeTemplate } from '@/conf/circle/circle';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** A treasure that is still in the ground. */
export interface CircleTreasure {
  id: number;
  scene: number;
  pointX: number;
  pointY: number;
  getTypeTemplate(): Pick<CircleTreasureTypeTemplate, 'radius'>;
}

const DIRECTIONS = ['正北', '東北', '正東', '東南', '正南', '西南', '正西', '西北'];
const FULL_TURN = 360;
const METRES_PER_PIXEL = 0.02;

/** A reading of the compass. */
export class CircleTreasureContext {
  /** `angle`: degrees, clockwise from straight up. */
  constructor(
    readonly treasure: CircleTreasure,
    readonly angle: number,
    readonly pos: { x: number; y: number },
  ) {}

  getDirection(): string {
    const { length } = DIRECTIONS;
    return DIRECTIONS[Math.round((this.angle / FULL_TURN) * length) % length];
  }

  /** Whole metres to where it can be dug up. */
  getDistance(): number {
    const { treasure, pos } = this;
    const pixels = Math.hypot(treasure.pointX - pos.x, treasure.pointY - pos.y) - treasure.getTypeTemplate().radius;
    return Math.ceil(pixels * METRES_PER_PIXEL);
  }
}

/** A treasure that the player has dug up in this run. */
export class CircleTreasureRecord {
  constructor(
    readonly treasureId: number,
    /** In ms. */
    readonly pickTime: number,
  ) {}

  getTreasure(): CircleTreasureTemplate | null {
    return GameConfig.getCircleTreasureTemplate(this.treasureId);
  }
}

export interface CircleTreasureFind {
  treasureId: number;
  pickTime: number;
}

/** The recurring treasure hunt. */
export class CircleTreasureData extends Updater {
  /** The least time between two readings of the compass, in ms. */
  static readonly USE_TIME_LIMIT = 3000;

  /** The last one at the end. */
  recordList: CircleTreasureRecord[] = [];
  treasureList: CircleTreasure[] = [];
  /** The player has taken the compass out, and it is of use where he is. */
  openUseAlert = false;
  showUseView = false;
  lastUseTime = 0;

  override setData({ recordList = [] }: { recordList: CircleTreasureFind[] }): void {
    this.recordList = recordList.map(({ treasureId, pickTime }) => new CircleTreasureRecord(treasureId, pickTime));
  }

  getAvailableTreasures(sceneId: number): CircleTreasure[] {
    const found = new Set(this.recordList.map(({ treasureId }) => treasureId));
    return this.treasureList.filter(({ id, scene }) => scene === sceneId && !found.has(id));
  }
}
