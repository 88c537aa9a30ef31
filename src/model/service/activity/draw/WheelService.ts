import type { Answers } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { LuckyWheelData, type WheelRecord } from '@/model/meta/activity/LuckyWheelData';
import type { LuckyWheelGift } from '@/model/meta/activity/LuckyWheelGift';
import type { WheelKind } from '@/model/meta/activity/luckyWheels';
import { GameData } from '@/model/meta/GameData';
import { CallLater } from '@/utils/CallLater';
import { type Draw, DrawService } from './DrawService';

/** One request at a time, whatever is turned. */
const ANY = null;
const [ONCE, FIVE_TIMES] = ['turnLuckyWheelOnce', 'turnLuckyWheelFiveTimes'] as const;

/** One turn or five, as the server has decided them. */
export interface WheelTurn extends Draw {
  /** On which award the pointer stops. */
  endTemplate: number;
  /** What the request has brought; at the end of a round, all of that. The final prize is then the first result. */
  allAwards?: { id: number; num: number }[];
  /** How the wheel stands afterwards. */
  record: WheelRecord;
}

/** The answers of each wheel: a turn, the choice of the final prize, a purchase, and how it stands. */
export type WheelCodes =
  { turn: 53001; final: 53002; gift: 53003; state: 53004 } | { turn: 53011; final: 53012; gift: 53013; state: 53014 };

declare module '@/core/mvc' {
  interface Answers {
    53001: WheelTurn;
    53002: number; // the final prize that was chosen, by its index
    53003: { templateId: number; count: number }; // the pack that was bought, and how many of it by now
    53004: WheelRecord;
    53011: WheelTurn;
    53012: number;
    53013: { templateId: number; count: number };
    53014: WheelRecord;
  }
  interface Notifications {
    /** The server has told how a wheel stands. */
    LUCKY_WHEEL_INFO: WheelKind;
    /** The screen of the wheel takes the turn and shows it. */
    LUCKY_WHEEL_TURN: { wheel: WheelKind; turn: WheelTurn };
    /** Comes before the wheel's data know of the choice. */
    LUCKY_WHEEL_FINAL_AWARD: { wheel: WheelKind; index: number };
  }
}

/** A wheel of luck. */
export abstract class WheelService extends DrawService<WheelTurn> {
  protected abstract readonly wheel: WheelKind;
  protected abstract readonly remote: string;
  protected abstract readonly codes: WheelCodes;

  abstract get data(): LuckyWheelData;

  override onRegister() {
    super.onRegister();
    const { codes, wheel } = this;
    this.onRpc(codes.turn, this.setTurn);
    this.onRpc(codes.final, this.setFinalAward);
    this.onRpc(codes.gift, this.setGift);
    this.onRpc(codes.state, this.setState);
    this.onNotify(wheel.questsUpdate, this.checkWheelTip);
    // Another run begins another round, and nobody tells of it unasked.
    this.onActivity(wheel.activityId, { start: this.getLuckyWheelInfo });
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      // The server may have turned it, and the answer was lost.
      if (data.object === this.remote && !data.text && data.method !== 'getLuckyWheelInfo') this.getLuckyWheelInfo();
    });
  }

  override onInitialize() {
    super.onInitialize();
    this.data.sortWheelItemList();
    this.data.update();
    this.checkWheelTip();
  }

  getLuckyWheelInfo(): void {
    this.rpc(this.remote, 'getLuckyWheelInfo');
  }

  turnLuckyWheelOnce(): void {
    this.askForTurn(ONCE);
  }

  turnLuckyWheelFiveTimes(): void {
    this.askForTurn(FIVE_TIMES);
  }

  setLuckyWheelFinalAward(index: number): void {
    this.rpcLast(this.remote, 'setLuckyWheelFinalAward', [index]);
  }

  /** One that is free or costs goods. */
  buyGift({ templateId }: LuckyWheelGift): void {
    this.rpcOnce(this.remote, 'buyGift', [templateId]);
  }

  checkWheelTip(): void {
    CallLater.add(this, this.doCheckWheelTip);
  }

  /** An open wheel moves its sectors itself. */
  protected settle({ record }: WheelTurn) {
    this.data.change(record);
    this.checkWheelTip();
  }

  private askForTurn(method: string) {
    if (!this.isDrawing && ![ONCE, FIVE_TIMES].some((one) => this.isAsked(one, ANY)))
      this.rpcOnce(this.remote, method, [], ANY);
  }

  private setTurn(turn: WheelTurn) {
    for (const method of [ONCE, FIVE_TIMES]) this.answered(method);
    this.hold(turn, () => this.notify('LUCKY_WHEEL_TURN', { wheel: this.wheel, turn }));
  }

  private setFinalAward(index: number) {
    this.answeredUpTo('setLuckyWheelFinalAward', ([wish]) => wish === index);
    this.notify('LUCKY_WHEEL_FINAL_AWARD', { wheel: this.wheel, index });
    this.data.selectIndex = index;
    this.data.update();
  }

  private setGift({ templateId, count }: Answers[53003]) {
    this.answered('buyGift', templateId);
    if (this.waiting) this.waiting.record.gifts = { ...this.waiting.record.gifts, [templateId]: count };
    const gift = this.data.giftList.find((one) => one.templateId === templateId);
    if (!gift) return;
    gift.count = count;
    gift.update();
    this.data.update();
    this.checkWheelTip();
    AwardResultView.alert({ awardList: gift.getTemplate().award });
  }

  private setState(record: WheelRecord) {
    if (this.waiting) {
      this.waiting.record = record;
      return;
    }
    this.data.change(record);
    this.notify('LUCKY_WHEEL_INFO', this.wheel);
    this.checkWheelTip();
  }

  private doCheckWheelTip() {
    const { data, wheel } = this;
    const { questsData, activityData, featureData } = GameData;
    if (!activityData.isActivityRunning(wheel.activityId)) return;
    const hasQuests = questsData.getQuestsByType(wheel.questsType).some((quests) => quests.isCompassable());
    const hasGift = data.giftList.some((gift) => gift.isFree() && gift.checkLimitBuy());
    data.setFlag(LuckyWheelData.FLAG_QUESTS, hasQuests);
    data.setFlag(LuckyWheelData.FLAG_GIFT, hasGift);
    featureData.getFeature(wheel.featureId).setTipNum(Number(hasQuests) + Number(hasGift));
  }
}
