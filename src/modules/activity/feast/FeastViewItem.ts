import { type Claim, ClaimRow } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { STAMINA } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { FEAST_LENGTH, FeastItem } from '@/model/meta/activity/FeastItem';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { HOUR } from '@/utils/spans';

const NAMES = ['早宴', '午宴', '晚宴'];
const PORTION = 60;

/** One of the day's feasts, from when to when it is served. */
export class FeastViewItem extends ClaimRow<FeastItem> {
  protected override readonly events = { claim: 'RECEIVE_BTN_CLICK' };

  constructor() {
    super({ text: 'beside' });
  }

  protected describe({ feastIndex, feastStatus }: FeastItem): Claim {
    const length = ConstantTemplate.getNumberValue(FEAST_LENGTH);
    const begin = (GameData.activityData.getActivity(ActivityId.FEAST)?.launchTime ?? 0) + feastIndex * length;
    const hour = (time: number) => `${Math.round((time - DateUtil.getDailyZero(begin)) / HOUR)}時`;
    const isNext = feastStatus === FeastItem.STATUS_NEXT;
    const isMissed = feastStatus === FeastItem.STATUS_EXPIRED;
    return {
      state: feastStatus === FeastItem.STATUS_RECEIVED ? 'received' : isNext ? 'unreached' : 'due',
      text: NAMES[feastIndex],
      note: isMissed ? '席面還留著' : `${hour(begin)}至${hour(begin + length)}`,
      awards: [AwardItem.createBy(STAMINA, PORTION)],
      label: isNext ? '未開席' : undefined,
    };
  }

  protected override payloadOf({ feastIndex }: FeastItem): number {
    return feastIndex;
  }
}
