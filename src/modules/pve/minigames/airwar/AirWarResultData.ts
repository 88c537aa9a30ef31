import type { AirwarChapterPointTemplate } from '@/conf/festival/airwar';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { md5 } from '@/utils/md5';

/** The server puts the same word before a report. */
const PREFIX = 'airwar';

/** How a flight has ended. */
export class AirWarResultData {
  pointId = 0;
  /** The hero had hit points left. */
  win = false;
  /** Beaten enemies and bosses. */
  enemyNum = 0;
  bossNum = 0;

  /** Goes with the report of a point that was won. */
  static getToken(time: number): string {
    return md5(`${PREFIX}${time}${GameData.globalInfo.serverRandomId}`);
  }

  getPointTemplate(): AirwarChapterPointTemplate | null {
    return GameConfig.getAirwarChapterPointTemplate(this.pointId);
  }

  /** The points of the chapter. */
  getPointCountNum(): number {
    const chapter = this.getPointTemplate()?.chapter;
    return GameConfig.getSheetList('airwarChapterPoint', 'id').filter((point) => point.chapter === chapter).length;
  }

  /** All the enemies of the point, but for its bosses. */
  getEnemyCountNum(): number {
    return this.count(false);
  }

  getBossCountNum(): number {
    return this.count(true);
  }

  private count(isBoss: boolean): number {
    const waves = GameConfig.getAirwarPointTemplate(this.pointId)?.enemyList ?? [];
    return waves.reduce((sum, { value, weight }) => {
      const lineup = GameConfig.getAirwarEnemyLineupTemplate(value);
      return lineup?.isBoss() === isBoss ? sum + lineup.num * weight : sum;
    }, 0);
  }
}
