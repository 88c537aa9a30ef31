import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { PROPS } from '@/conf/goods';
import { WarriorLotteryInfoTemplate } from '@/conf/summon/WarriorLotteryInfoTemplate';
import { Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { Activity } from '@/model/meta/activity/Activity';
import { GameData } from '@/model/meta/GameData';
import type { ShopItemRecord } from '@/model/meta/shop/ShopItem';
import type { LimitLotteryGift } from '@/model/meta/summon/LimitLotteryGift';
import { LIMIT_POOL, type WarriorLottery } from '@/model/meta/summon/WarriorLottery';
import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { isLimitOpen, poolOf, REMOTE } from './WarriorLotteryService';

declare module '@/core/mvc' {
  interface Answers {
    2262: ShopItemRecord; // the pack that was bought
    2263: ShopItemRecord[];
  }
}

/** The packs of the limited pool, and its red dot. */
export class LimitGiftService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2262, this.setGiftBuy);
    this.onRpc(2263, this.setLimitGiftList);
    this.onNotify('ACTIVITY_START', ({ data }) => data.id === ActivityId.LIMIT_LOTTERY && this.startAnew(data));
    // The news of a stop may come when the next run is on.
    this.onNotify('ACTIVITY_STOP', ({ data }) => {
      if (data.id !== ActivityId.LIMIT_LOTTERY) return;
      this.initLimitGift(data);
      this.getLimitGiftList();
    });
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.checkLimitLottery);
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkLimitLottery);
    DateUtil.onDaily(this, this.checkLimitLottery);
    DateUtil.onWeek(this, this.checkLimitLottery);
    this.getLimitGiftList();
    this.checkLimitLottery();
  }

  /** One that is free or costs goods. Those for money are paid like any other. */
  buyGift({ templateId }: LimitLotteryGift): void {
    this.rpcOnce(REMOTE, 'buyGift', [templateId]);
  }

  getLimitGiftList(): void {
    const activity = GameData.activityData.getActivity(ActivityId.LIMIT_LOTTERY);
    if (!activity?.isRunning()) return;
    setLimitAwards(activity);
    poolOf(LIMIT_POOL).initGiftList();
    this.rpc(REMOTE, 'getLimitGiftList');
  }

  private startAnew(activity: Activity) {
    this.initLimitGift(activity);
    this.updateLimitGift(activity);
  }

  private initLimitGift(activity: Activity) {
    if (!activity.isRunning()) return;
    setLimitAwards(activity);
    poolOf(LIMIT_POOL).setData({ limitGiftList: [], limitGiftMap: {} });
  }

  private updateLimitGift(activity: Activity) {
    if (!activity.isRunning()) return;
    const pool = poolOf(LIMIT_POOL);
    pool.initGiftList();
    const refreshTime = DateUtil.now();
    this.setLimitGiftList(pool.limitGiftList.map(({ templateId }) => ({ templateId, bought: 0, refreshTime })));
  }

  private setGiftBuy(record: ShopItemRecord) {
    this.answered('buyGift', record.templateId);
    const gift = poolOf(LIMIT_POOL).getLimitGiftByTemplate(record.templateId);
    if (!gift) return;
    this.setGifts([record]);
    const { award } = gift.getTemplate();
    AwardResultView.alert({ awardList: award.length ? award : (gift.getShopItemTemplate()?.otherAwards ?? []) });
  }

  private setLimitGiftList(records: ShopItemRecord[]) {
    if (GameData.activityData.isActivityRunning(ActivityId.LIMIT_LOTTERY)) this.setGifts(records);
  }

  private setGifts(records: ShopItemRecord[] = []) {
    const pool = poolOf(LIMIT_POOL);
    for (const record of records) {
      const gift = pool.getLimitGiftByTemplate(record.templateId);
      gift?.change({ bought: 0, ...record });
    }
    checkLimitGiftTip(pool);
    pool.update();
    this.checkLimitLottery();
  }

  checkLimitLottery(): void {
    CallLater.add(this, this.doCheckLimitLottery);
  }

  private doCheckLimitLottery() {
    const pool = poolOf(LIMIT_POOL);
    if (!isLimitOpen()) return;
    const count = checkLimitGiftTip(pool) + Number(pool.holdsItemsFor(TEN));
    GameData.featureData.getFeature(FeatureId.LIMIT_LOTTERY).setTipNum(count);
  }
}

/** A free pack waits. */
function checkLimitGiftTip(pool: WarriorLottery): number {
  pool.limitGiftTip = Number(pool.limitGiftList.some((gift) => gift.isFree() && gift.checkLimitBuy()));
  return pool.limitGiftTip;
}

function setLimitAwards(activity: Activity) {
  const ids = WarriorLotteryInfoTemplate.getLimitInfoTemplate()?.getLimitLotteryAwardTemplateIds(
    activity.getStartOpenDay(),
  );
  if (ids) GameData.globalInfo.circleLimitLotteryIds = ids;
}
