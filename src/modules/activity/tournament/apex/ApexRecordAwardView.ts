import { type Claim, ClaimRow, fitToRows } from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import type { ApexPreRecord } from '@/model/meta/tournament/ApexData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopup } from '@/view';
import type layout from './ApexRecordAwardView.layout';

const { apexData } = GameData;
const FULL_HEIGHT = 900;
const isPaid = ({ dayTime }: ApexPreRecord) => apexData.receiveTimeList.includes(dayTime);

/** What a day of fights has brought. A tap on a day that isn't paid raises "RECEIVE_DAY_AWARD" with it. */
class ApexDayAwardViewItem extends ClaimRow<ApexPreRecord> {
  protected override readonly events = { claim: 'RECEIVE_DAY_AWARD', go: 'RECEIVE_DAY_AWARD' };

  protected describe(day: ApexPreRecord): Claim {
    const isToday = DateUtil.isToday(day.dayTime);
    return {
      text: DateUtil.format(day.dayTime, '{MM}月{DD}日'),
      awards: AwardItem.generate(day.awardList),
      state: isPaid(day) ? 'received' : isToday ? 'go' : 'due',
      label: isToday ? '明日可領' : undefined,
    };
  }
}

export interface ApexRecordAwardView extends Named<typeof layout> {}

/** The days of the preliminaries with their awards. */
export class ApexRecordAwardView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.dayList.itemRender = ApexDayAwardViewItem;
    follow(this, apexData, this.draw);
    this.draw();
  }

  /** Those that wait first, each kind in its order. Today shows as soon as it holds something. */
  private draw(): void {
    const days = apexData.dayRecordList
      .filter(({ dayTime, awardList }) => awardList.length > 0 || !DateUtil.isToday(dayTime))
      .sort((a, b) => Number(isPaid(a)) - Number(isPaid(b)) || a.dayTime - b.dayTime);
    this.dayList.array = days;
    fitToRows(this, this.dayList, FULL_HEIGHT);
    this.nothingView.visible = !days.length;
  }
}
