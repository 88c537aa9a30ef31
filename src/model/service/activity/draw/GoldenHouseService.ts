/*
 * Runs a lottery around a shared pool: it sends the player's draws, choices and purchases, writes
 * the answers into the golden house data and refreshes two tip dots. A draw passes from lottery to
 * setLottery, which updates the counts at once but hands the result to hold in the base class. The
 * rare awards are announced in settle, after the screen has finished or when nobody takes the
 * draw. Until then isBusy blocks the next draw. News of the pool comes by its own message, and a
 * full reload replaces the house at a new day, a new run or an unexplained refusal.
 */
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Facade } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import {
  type GoldenHouseAward,
  GoldenHouseData,
  type GoldenHouseRecord,
  type PoolWin,
} from '@/model/meta/activity/GoldenHouseData';
import type { FestivalGift, GiftSale } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import { HornService } from '@/model/service/common/social/HornService';
import { CallLater } from '@/utils/CallLater';
import { GameResource } from '@/utils/GameResource';
import { type Draw, DrawService } from './DrawService';

const REMOTE = 'goldenHouseRO';
/** How many wins of the pool are kept. */
const RECORDS = 7114;
/** One draw, and one choice, at a time. */
const ANY = null;

/**
 * What hold keeps until the screen is done: the awards for the popup, the cell to stop at and the
 * announcements for settle.
 */
export interface GoldenHouseDraw extends Draw {
  /** The cell on which the ring stops. */
  result: GoldenHouseAward | null;
  /**
   * Holds ids above zero; cells without an announcement are filtered out in setLottery.
   */
  hornIds: number[];
}

declare module '@/core/mvc' {
  interface Answers {
    /** The pool has changed, or paid. Who has drawn himself hears of the amount with his draw. */
    44100: {
      boxNum?: number;
      refreshTime?: number;
      profileName?: string;
      bigBoxNum?: number;
      recordList?: PoolWin[];
    } | null;
    44101: {
      lotteryCount: number;
      boxNum: number;
      lotteryTime: number;
      templateIds?: number[];
      awardItems: Goods[];
    } | null;
    44102: GoldenHouseRecord;
    44104: GiftSale | null;
    44106: null; // a day has begun: everything is to be asked for anew
    44107: number; // the big award that was chosen
    44108: number; // the stage whose award was taken
  }
  interface Notifications {
    /** Everything about the house has come: its ring, its stages and its packs. */
    GOLDEN_HOUSE_GET_GIFT_TEMPLATE: undefined;
    /** `refresh`: they show at once, and don't wait for the player's own draw. */
    GOLDEN_HOUSE_RECORD_UPDATE: { resList: readonly PoolWin[]; refresh: boolean };
    /** The screen takes the draw and shows it. */
    GOLDEN_HOUSE_LOTTERY_SUCC: GoldenHouseDraw;
    GOLDEN_HOUSE_SELECT_SUCC: undefined;
  }
}

/** The golden house: draws around a pool of jade that all servers share. */
export class GoldenHouseService extends DrawService<GoldenHouseDraw> {
  private get data(): GoldenHouseData {
    return GameData.goldenHouseData;
  }

  private get isRunning(): boolean {
    return GameData.areaActivityData.isActivityRunning(AreaActivityId.GOLDEN_HOUSE);
  }

  /** A draw is under way, or its awards haven't been shown. */
  get isBusy(): boolean {
    // Covers both halves of a draw: the request that is still unanswered and the result that is
    // still on show. A test of one alone would let a second tap through in the other.
    return this.isDrawing || this.isAsked('lottery', ANY);
  }

  override onRegister() {
    super.onRegister();
    this.onRpc(44100, this.setGoldenHouseBoxUpdate);
    this.onRpc(44101, this.setLottery);
    this.onRpc(44102, this.setGoldenHouseData);
    this.onRpc(44104, this.setGiftBuySucc);
    // The message has no content; its arrival alone starts the reload.
    this.onRpc(44106, this.getGoldenHouseData);
    this.onRpc(44107, this.setSelectBigAwardId);
    this.onRpc(44108, this.setReceiveProgressSucc);
    this.onActivity(AreaActivityId.GOLDEN_HOUSE, { start: this.onActivityStart }, 'AREA_');
    // The reload itself is left out, or a reload that fails would go on asking for itself.
    this.onNotify('REQUEST_REFUSED', ({ data: { object, method, text } }) => {
      // The server may have done it, and the answer was lost.
      if (object === REMOTE && !text && method !== 'getGoldenHouseData') this.getGoldenHouseData();
    });
  }

  override onInitialize() {
    // Has to come before the base method, which drops a waiting draw and shows its awards without
    // calling settle. Leaving the draw here also announces the rare awards, and the base then
    // finds nothing waiting, so the popup isn't shown twice.
    if (GameData.reconnect) this.leaveDraw();
    super.onInitialize();
    GameData.itemData.getDefaultItem(GoldenHouseData.TICKET).onUpdate(this, this.checkGoldenHouseTip);
    GameData.featureData.getFeature(FeatureId.GOLDEN_HOUSE_SHOP).onUpdate(this, this.checkGoldenHouseGiftTip);
    this.getGoldenHouseData();
  }

  getGoldenHouseData(): void {
    if (this.isRunning) this.rpc(REMOTE, 'getGoldenHouseData');
  }

  /** One draw or ten. */
  lottery(count: number): void {
    // Both counts share the key ANY, so a draw of ten can't start while a single one is pending.
    if (!this.isBusy) this.rpcOnce(REMOTE, 'lottery', [count], ANY);
  }

  selectBigAwardId(id: number): void {
    this.rpcLast(REMOTE, 'selectBigAwardId', [id]);
  }

  /**
   * Filters taps before they reach the server: the stage must exist, be untaken and be reached.
   * With 12 draws made, a stage at 10 is asked for and one at 20 is not.
   */
  receiveProgressAward(id: number): void {
    const { progressList, progressReceiveds, lotteryCount } = this.data;
    const stage = progressList.find((one) => one.id === id);
    if (!GameData.featureData.isFeatureOpen(FeatureId.GOLDEN_HOUSE) || !stage) return;
    if (!progressReceiveds.includes(id) && lotteryCount >= stage.count)
      this.rpcOnce(REMOTE, 'receiveProgressAward', [id]);
  }

  /** One that is free or costs goods. */
  buyGift({ id }: FestivalGift): void {
    this.rpcOnce(REMOTE, 'buyGift', [id]);
  }

  /**
   * Put off through CallLater, since one answer can change tickets and stages together.
   */
  checkGoldenHouseTip(): void {
    CallLater.add(this, this.doCheckGoldenHouseTip);
  }

  checkGoldenHouseGiftTip(): void {
    CallLater.add(this, this.doCheckGoldenHouseGiftTip);
  }

  /** The awards have been shown: whatever is rare among them is announced. */
  protected settle({ hornIds }: GoldenHouseDraw) {
    const { sid, name } = GameData.profile;
    // The name is chosen by a player and goes into a formatted message, so it is escaped first.
    // Server 5 and the name Lin give s5.Lin.
    const who = TextUtil.escape(GameResource.fill('s{0}.{1}', sid, name));
    for (const id of hornIds) {
      // An id without a template is passed over, and the remaining ones are still announced.
      const template = GameConfig.getHornTemplate(id);
      if (template)
        Facade.getService(HornService).sendLocalHorn(GameResource.fill(template.content, who), template.horn);
    }
  }

  private onActivityStart() {
    // Clears the last run before asking, so its stages and counts don't stand while the answer is
    // on its way.
    this.data.startAnew();
    this.getGoldenHouseData();
  }

  private setGoldenHouseData(record: GoldenHouseRecord) {
    // The flag is false while a draw waits to be shown, because a reload in the middle of it must
    // not give away the result.
    this.data.setHouse(record, !this.isDrawing);
    this.data.update();
    this.notify('GOLDEN_HOUSE_GET_GIFT_TEMPLATE');
    this.checkGoldenHouseTip();
    this.checkGoldenHouseGiftTip();
  }

  /**
   * Takes up to three independent parts from one message: the pool's size, its last winner and new
   * records. A part that is absent leaves the data as they were.
   */
  private setGoldenHouseBoxUpdate(change: Answers[44100]) {
    if (!change) return;
    const { data } = this;
    const { boxNum, refreshTime, profileName, bigBoxNum, recordList } = change;
    // Size and time go together; if either is missing or zero, the stored size stays.
    if (boxNum && refreshTime) data.setBoxNum(boxNum, refreshTime);
    if (profileName && bigBoxNum) Object.assign(data, { bigAwardProfileName: profileName, bigAwardNum: bigBoxNum });
    if (!recordList?.length) return;
    // The list isn't empty here, so reading its first entry below is sound. The constant limits
    // how many records are kept.
    const resList = data.addLotteryRecord(recordList, ConstantTemplate.getIntValue(RECORDS));
    // The first record decides for the whole message. The player's own win isn't refreshed at once
    // unless he skips the animation, as it would run ahead of the ring.
    const isOwn = resList[0].profileId === GameData.profile.id;
    this.notify('GOLDEN_HOUSE_RECORD_UPDATE', { resList, refresh: !isOwn || data.skipAni });
  }

  private setLottery(answer: Answers[44101]) {
    // Done before the null check, so an empty answer also ends the busy state.
    this.answered('lottery');
    if (!answer) return;
    const { data } = this;
    const { lotteryCount, boxNum, lotteryTime, templateIds, awardItems: resultAwards } = answer;
    data.lotteryCount = lotteryCount;
    // The false stores the new size without raising the pool event, which would betray the win
    // before the ring stops.
    if (boxNum && lotteryTime) data.setBoxNum(boxNum, lotteryTime, false);
    // Needs the new lotteryCount from above, as that decides which stages are reached.
    data.judgeStages();
    data.update();
    if (templateIds?.length) {
      // Cells that are unknown or have no announcement become 0 and drop out: horn ids 0, 7 and 0
      // leave the list with 7.
      const hornIds = templateIds.map((id) => data.awardMap[id]?.hornId ?? 0).filter((id) => id > 0);
      const draw = { resultAwards, result: data.getMaxAwardId(templateIds), hornIds };
      // If no listener calls takeDraw during the notice, hold closes the draw at once with
      // announcement and popup.
      this.hold(draw, () => this.notify('GOLDEN_HOUSE_LOTTERY_SUCC', draw));
    }
    this.checkGoldenHouseTip();
  }

  private setGiftBuySucc(answer: Answers[44104]) {
    // With a null answer the id is undefined and no pack is found, so just the dot is checked
    // again.
    this.answered('buyGift', answer?.id);
    const gift = answer && this.data.giftMap[answer.id];
    if (gift) {
      gift.setSold(answer);
      AwardResultView.alert({ awardList: gift.awards });
      this.data.update();
    }
    this.checkGoldenHouseGiftTip();
  }

  private setSelectBigAwardId(id: number) {
    // Compares the confirmed id with the argument of the pending choices, as several may have been
    // sent in a row.
    this.answeredUpTo('selectBigAwardId', ([wish]) => wish === id);
    this.data.selectBigAwardId = id;
    this.notify('GOLDEN_HOUSE_SELECT_SUCC');
  }

  private setReceiveProgressSucc(id: number) {
    this.answered('receiveProgressAward', id);
    const { data } = this;
    const stage = data.progressList.find((one) => one.id === id);
    // A repeated answer doesn't enter the stage twice. It has to be entered before judgeStages, or
    // the stage would still count as available and keep the dot lit.
    if (!data.progressReceiveds.includes(id)) data.progressReceiveds.push(id);
    data.judgeStages();
    data.update();
    if (stage) AwardResultView.alert({ awardList: AwardItem.generate(stage.awards) });
    this.checkGoldenHouseTip();
  }

  private doCheckGoldenHouseTip() {
    const hasTicket = GameData.itemData.getItemNum(GoldenHouseData.TICKET) > 0;
    const isDue = this.data.progressList.some(({ available }) => available);
    // A ticket and a due stage together still give 1, not 2; outside the run the number is 0.
    GameData.featureData.getFeature(FeatureId.GOLDEN_HOUSE).setTipNum(Number(this.isRunning && (hasTicket || isDue)));
  }

  private doCheckGoldenHouseGiftTip() {
    const { data } = this;
    const { featureData } = GameData;
    // While the shop is closed to the player its number is left untouched; onInitialize watches
    // the feature, so a change there repeats the check.
    if (featureData.isFeatureOpen(FeatureId.GOLDEN_HOUSE_SHOP))
      featureData.getFeature(FeatureId.GOLDEN_HOUSE_SHOP).setTipNum(Number(this.isRunning && data.checkFreeGiftItem()));
  }
}
