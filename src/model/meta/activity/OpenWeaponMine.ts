import type { OpenMinePointTemplate } from '@/conf/activity/activity';
import type { OpenMineTypeTemplate } from '@/conf/activity/OpenMineTypeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';

export interface MineRecord {
  /** No other mine ever has it. */
  id: number;
  /** The rows of its place and of its kind. */
  point: number;
  type: number;
  /** Since when it lies there, ms. */
  time: number;
}

export interface MineFind {
  mineId: number;
  /** In ms. */
  pickTime: number;
}

/** An ore that lies in a scene until midnight. */
export class OpenMine {
  readonly id: number;
  /** It stays in its scene, also for who has dug at it. */
  readonly available = true;

  constructor(private readonly record: MineRecord) {
    this.id = record.id;
  }

  getPointTemplate(): OpenMinePointTemplate {
    return GameConfig.getOpenMinePointTemplate(this.record.point)!;
  }

  getTypeTemplate(): OpenMineTypeTemplate {
    return GameConfig.getOpenMineTypeTemplate(this.record.type)!;
  }

  isOverTime(): boolean {
    return !DateUtil.isToday(this.record.time);
  }
}

/** A mine at which the player has dug. */
export class OpenWeaponMineRecord {
  constructor(
    readonly mineId: number,
    readonly pickTime: number,
  ) {}

  getMine(): OpenMine | null {
    return GameData.openWeaponData.mineObject[this.mineId] ?? null;
  }
}
