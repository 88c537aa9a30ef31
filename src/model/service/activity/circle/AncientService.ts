import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { type Answers, Facade, Service } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import type { LuckyWheelGift } from '@/model/meta/activity/LuckyWheelGift';
import { AncientCell, type AncientCellRecord, AncientData, type AncientRecord } from '@/model/meta/circle/AncientData';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { CallLater } from '@/utils/CallLater';

const REMOTE = 'ancientRO';
/** One dig at a time. */
const ANY = null;

export interface DugCells {
  targetCell: AncientCell;
  /** Those that a bomb has opened. */
  otherCellList: AncientCell[];
}

declare module '@/core/mvc' {
  interface Answers {
    52901: AncientRecord;
    52902: { cells: (AncientCellRecord & { pos: number })[]; nextPos?: number }; // first the one that was dug
    52903: number; // the prize that was set
    52904: AncientRecord; // the next floor
    52905: { templateId: number; count: number }; // the pack that was bought, and how many of it by now
  }
  interface Notifications {
    ANCIENT_ENTER_NEXT: undefined;
    /** The floor's prize has changed. `isFirst`: before, it had none. */
    ANCIENT_FINAL_AWARD_REFRESH: { isFirst: boolean };
    ANCIENT_GIFT_REFRESH: undefined;
    ANCIENT_LOTTERY_RESULT: DugCells;
  }
}

/** The ancient dig: the player sets a prize for each floor, and digs until he finds it. */
export class AncientService extends Service {
  private get data(): AncientData {
    return GameData.ancientData;
  }

  override onRegister() {
    super.onRegister();
    this.onRpc(52901, this.setState);
    this.onRpc(52902, this.setLottery);
    this.onRpc(52903, this.setFinalAward);
    this.onRpc(52904, this.setNextFloor);
    this.onRpc(52905, this.setGift);
    this.onNotify('ANCIENT_REFRESH_NUM', this.checkAncientTip);
    // Another run begins on its first floor, and nobody sends that unasked.
    this.onActivity(ActivityId.ANCIENT, { start: this.getAncientInfo });
    this.onNotify('REQUEST_REFUSED', ({ data: { object, method, text } }) => {
      // The server may have done it, and the answer was lost.
      if (object === REMOTE && !text && method !== 'getAncientInfo') this.getAncientInfo();
    });
  }

  override onInitialize() {
    super.onInitialize();
    this.data.update();
    this.checkAncientTip();
  }

  lottery({ pos, status }: AncientCell): void {
    const { finalAwardId } = this.data;
    const cost = this.data.getFloorTemplate()?.consumeItem;
    // Whether anything lies in a crater, the server knows.
    if (status !== AncientCell.HIDDEN && status !== AncientCell.CRATER) return;
    if (!finalAwardId) TipsView.showAlert('先設定本層大獎吧');
    else if (cost && GameUtil.checkItemConsume(cost, true, true)) this.rpcOnce(REMOTE, 'lottery', [pos], ANY);
  }

  changeFinalAward(id: number): void {
    this.rpcLast(REMOTE, 'changeFinalAward', [id]);
  }

  enterNextFloor(): void {
    this.rpcOnce(REMOTE, 'enterNextFloor', [], ANY);
  }

  /** One that is free or costs goods. */
  buyGift({ templateId }: LuckyWheelGift): void {
    this.rpcOnce(REMOTE, 'buyGift', [templateId]);
  }

  private getAncientInfo() {
    this.rpc(REMOTE, 'getAncientInfo');
  }

  private setState(record: AncientRecord) {
    this.data.change(record);
    this.notify('ANCIENT_GIFT_REFRESH');
    this.checkAncientTip();
  }

  private setLottery({ cells, nextPos = 0 }: Answers[52902]) {
    this.answered('lottery');
    const [targetCell, ...otherCellList] = this.data.setCells(cells);
    this.data.nextPos = nextPos;
    if (Facade.isHeard('ANCIENT_LOTTERY_RESULT')) {
      this.notify('ANCIENT_LOTTERY_RESULT', { targetCell, otherCellList });
    } else AwardResultView.alert({ awardList: this.awardsOf([targetCell, ...otherCellList]) });
  }

  /** Everything that these cells have brought. */
  awardsOf(cells: readonly AncientCell[]) {
    const finalAward = this.data.getFinalAwardTemplate()?.awardItem;
    return cells.flatMap((cell) => (cell.pos === this.data.nextPos ? finalAward : cell.getCommonAward()) ?? []);
  }

  private setFinalAward(id: number) {
    this.answeredUpTo('changeFinalAward', ([wish]) => wish === id);
    const isFirst = !this.data.finalAwardId;
    this.data.finalAwardId = id;
    this.notify('ANCIENT_FINAL_AWARD_REFRESH', { isFirst });
  }

  private setNextFloor(record: AncientRecord) {
    this.answered('enterNextFloor');
    this.data.setData(record);
    this.notify('ANCIENT_ENTER_NEXT');
  }

  private setGift({ templateId, count }: Answers[52905]) {
    this.answered('buyGift', templateId);
    const gift = this.data.giftList.find((one) => one.templateId === templateId);
    if (!gift) return;
    gift.count = count;
    gift.update();
    this.notify('ANCIENT_GIFT_REFRESH');
    this.checkAncientTip();
    AwardResultView.alert({ awardList: gift.getTemplate().award });
  }

  private checkAncientTip() {
    CallLater.add(this, this.doCheckAncientTip);
  }

  private doCheckAncientTip() {
    const { data } = this;
    const { activityData, questsData, featureData } = GameData;
    if (!activityData.isActivityRunning(ActivityId.ANCIENT)) return;
    const hasQuests = questsData.ancientQuestsList.some((quests) => quests.isCompassable());
    const hasGift = data.giftList.some((gift) => gift.isFree() && gift.checkLimitBuy());
    data.setFlag(AncientData.FLAG_QUESTS, hasQuests);
    data.setFlag(AncientData.FLAG_GIFT, hasGift);
    featureData.getFeature(FeatureId.ANCIENT).setTipNum(Number(hasQuests) + Number(hasGift));
  }
}
