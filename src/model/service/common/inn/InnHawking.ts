import { InnFeature, YAOHE_COUNTER, YAOHE_ITEM } from '@/conf/inn/InnConstants';
import { yaoheTimes } from '@/conf/inn/yaoheTimes';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';
import { HOUR } from '@/utils/spans';
import { InnGuests } from './InnGuests';
import { INN_RO } from './InnRoom';

const MANAGER_LINES = 10001;
const WAITER_LINES = 10002;
/** One shout at a time, single or automatic. */
const ANY_SHOUT = null;

declare module '@/core/mvc' {
  interface Answers {
    4344: number; // how many shouts were used
  }
  interface Notifications {
    INN_YAOHE_SUCC: undefined;
    /** The time that was added, in ms. */
    INN_SHOW_YAOHE: number;
  }
}

/** Hawking, which brings guests more quickly for as long as it lasts. */
export abstract class InnHawking extends InnGuests {
  override onRegister() {
    super.onRegister();
    this.onRpc(4344, this.setYaoheSucc);
  }

  /** Shouts once, or with `auto` as often as fits: free shouts first, then items. */
  yaohe(auto: boolean): void {
    const { inn } = GameData.innData;
    if (inn.yaoheStartTime + inn.yaoheContinueTime > DateUtil.now()) {
      TipsView.showAlert('當前正在吆喝中！');
      return;
    }
    if (freeShouts() <= 0 && !GameUtil.checkItem(YAOHE_ITEM, 1, true, true)) return;
    if (roomAfterShout() >= 0) {
      this.yaoHeSure(auto);
      return;
    }
    const { most } = yaoheTimes();
    const pattern = most >= HOUR ? '吆喝時長累計最多{h}小時' : '吆喝時長累計最多{mm}分鐘';
    const alert = new AlertContext(DateUtil.formatTime(most, pattern), null, null, 'center');
    AlertView.alert(Object.assign(alert, { singleton: true }));
  }

  checkInnYaoheTip(): void {
    GameUtil.addCallLater(this, this.doCheckInnYaoheTip);
  }

  private yaoHeSure(auto: boolean) {
    this.rpcOnce(INN_RO, 'yaohe', [auto], ANY_SHOUT);
  }

  private setYaoheSucc(count: number) {
    this.answered('yaohe');
    const { inn } = GameData.innData;
    const now = DateUtil.now();
    const added = yaoheTimes().each * count;
    inn.yaoheStartTime = now;
    inn.yaoheContinueTime = inn.getTemplate()?.yaoheTime ?? 0;
    inn.yaoheFinishTime = Math.max(now, inn.yaoheFinishTime) + added;
    inn.update();
    this.checkWaiterYaoheTime();
    this.notify('INN_YAOHE_SUCC');
    this.notify('INN_SHOW_YAOHE', added);
    this.checkInnYaoheTip();
  }

  private checkWaiterYaoheTime() {
    const { manager, waiterList } = GameData.innData;
    manager?.sayAny(MANAGER_LINES, true);
    for (const waiter of waiterList) waiter.sayAny(WAITER_LINES, true);
  }

  private doCheckInnYaoheTip() {
    const count = roomAfterShout() > 0 ? freeShouts() + GameData.itemData.getItemNum(YAOHE_ITEM) : 0;
    GameData.featureData.getFeature(InnFeature.YAOHE).setTipNum(count);
  }
}

const freeShouts = () => GameData.profile.getCd(YAOHE_COUNTER).getValue();

/** What would be left of the most that may lie ahead, after one more shout. */
function roomAfterShout(): number {
  const { each, most } = yaoheTimes();
  return DateUtil.now() + most - GameData.innData.inn.yaoheFinishTime - each;
}
