import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** A stage of the sword training. */
export class SwordTrainTemplate extends Template {
  id = 0;
  type = 0;
  name = '';
  /** Of the player. */
  level = 0;
  /** One fight a wave. */
  pointList: number[] = [];

  /** The stage after the one that was passed. */
  static getNextTrainTemplate(passedId: number, type: number): SwordTrainTemplate | null {
    const stages = GameConfig.getSheetList('swordTrain', 'id').filter((one) => one.type === type);
    return stages[stages.findIndex((one) => one.id === passedId) + 1] ?? null;
  }

  /** What the wave that is fought at a point brings. */
  static getWaveAward(pointId: number): AwardItem | null {
    const award = GameConfig.getPvePointTemplate(pointId)?.mainAwards[0]?.randomAwards[0];
    return award ? AwardItem.create(award) : null;
  }

  /** What the first so many waves bring together. All pay in the goods of the first. */
  getAward(waves = this.pointList.length): AwardItem | null {
    const awards = this.pointList.map(SwordTrainTemplate.getWaveAward);
    const total = awards.slice(0, waves).reduce((sum, award) => sum + (award?.num ?? 0), 0);
    return awards[0] ? AwardItem.createBy(awards[0].id, total) : null;
  }
}
