import { AwardTile, type Tile } from '@/component';
import { PAYMENT_TOKEN } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';

/** What one of the days after the binding pays. */
export class RebateDayView extends AwardTile<number> {
  protected describe(day: number): Tile {
    const { commonData: record } = GameData.profile;
    const today = DateUtil.getOffsetOfTowDate(record.boundRebateTime, DateUtil.now()) + 1;
    const isReceived = record.openRebateReceived[day] > 0;
    return {
      caption: `第${day}日`,
      awards: AwardItem.generate([{ id: PAYMENT_TOKEN, num: record.getRebateByDay(day) }]),
      state: isReceived ? 'received' : record.boundRebate && day <= today ? 'due' : 'waiting',
      label: record.boundRebate ? undefined : '',
    };
  }

  protected override alsoFollows() {
    return [GameData.profile.commonData];
  }
}
