import { InnFeature, YAOHE_ITEM } from '@/conf/inn/InnConstants';
import { yaoheTimes } from '@/conf/inn/yaoheTimes';
import { CounterId } from '@/conf/profile/CounterId';
import { Service } from '@/core/mvc';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { HOUR } from '@/utils/spans';
import { INN_RO } from './room';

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
export class InnHawkingService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4344, this.setYaoheSucc);
  }

  override onInitialize() {
    super.onInitialize();
    for (const data of shouts()) data.onUpdate(this, this.checkInnYaoheTip);
    this.checkYaoheInterval();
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

  /** The more stars the inn has, the sooner free shouts come back. */
  checkYaoheInterval(): void {
    GameData.profile.getCd(CounterId.YAOHE).sooner = GameData.innData.inn.getGradeShare('yaoheCdReduce');
  }

  checkInnYaoheTip(): void {
    CallLater.add(this, this.doCheckInnYaoheTip);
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

/** What a shout is paid with. */
const shouts = () => [GameData.profile.getCd(CounterId.YAOHE), GameData.itemData.getDefaultItem(YAOHE_ITEM)];

const freeShouts = () => GameData.profile.getCd(CounterId.YAOHE).getValue();

/** What would be left of the most that may lie ahead, after one more shout. */
function roomAfterShout(): number {
  const { each, most } = yaoheTimes();
  return DateUtil.now() + most - GameData.innData.inn.yaoheFinishTime - each;
}
