import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import { GameData } from '@/model/meta/GameData';
import { SharpPlusBossAwardTemplate } from './SharpPlusBossAwardTemplate';

/** A day's enemy in the contest of strength. */
export class SharpPlusBossTemplate extends Template {
  id = 0;
  openDay = 0;
  formation = '';
  warrior = 0;
  elementType = 0;

  static getSharpPlusBossTemplate(): SharpPlusBossTemplate | null {
    const day = GameData.globalInfo.getOpenDay();
    return GameConfig.getSheetList('sharpPlusBoss', 'openDay').findLast((one) => one.openDay <= day) ?? null;
  }

  getFirstAwardTemplate(): SharpPlusBossAwardTemplate | null {
    return SharpPlusBossAwardTemplate.getTier(this.id, 1);
  }
}
