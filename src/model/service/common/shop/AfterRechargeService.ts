import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { AfterRechargeGiftTemplate } from '@/conf/shop/shop';
import { Service } from '@/core/mvc';
import { showAwards } from '@/core/ui';
import { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { AfterRechargeGift } from '@/model/meta/shop/AfterRechargeGift';
import { DateUtil } from '@/utils/DateUtil';

const FIRST_RECHARGE = 1;

/** After the player's id: the bubble has been shown. */
const BUBBLE_SHOWN = 'LOCAK_AFTER_GIFT_BUBBLE';

declare module '@/core/mvc' {
  interface Answers {
    31101: number; // the pack that is on offer now
    31102: number; // the pack that was bought
  }
  interface Notifications {
    AFTER_RECHARGE_GIFT_CLOSE: undefined;
  }
}

/** The packs that are offered after the first payment: one at a time, each for its time. */
export class AfterRechargeService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(31101, this.setAfterRechargeGift);
    this.onRpc(31102, this.buyAfterRechargeGift);
    // A pack that ran out during the new login would be asked for twice: then, and again with the fresh profile.
    this.onNotify('SOCKET_CLOSE', this.stopChain);
    this.onNotify('PROFILE_LEVEL_UP', this.checkAfterRechargeBubbler);
    // What was on offer before is over all the same.
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'triggerAfterRechargeGift' && this.endOffers());
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onDaily(this, this.triggerAfterRechargeGift);
    this.triggerAfterRechargeGift();
  }

  /** Takes up the pack that is still on offer, or asks for the next one. */
  triggerAfterRechargeGift(): void {
    const isPaid = !!GameData.profile.firstRechargeTimes[FIRST_RECHARGE];
    for (const { id, duration } of isPaid ? this.getDueGifts() : []) {
      const offered = GameData.profile.triggerAfterRechargeTime[id];
      if (offered === undefined) {
        this.askForGift(id);
        return;
      }
      if (offered + duration > DateUtil.now()) {
        this.offer(id, offered);
        return;
      }
    }
    this.endOffers();
  }

  /** Says at the entry that a pack waits, once for each player. */
  private checkAfterRechargeBubbler() {
    const { giftData, profile } = GameData;
    if (GameData.getLocalBoolean(profile.id + BUBBLE_SHOWN)) {
      DateUtil.offTimer(this, this.checkAfterRechargeBubbler);
      return;
    }
    const gift = giftData.afterRechargeGift;
    if (!gift) return;
    const template = gift.getTemplate();
    if (profile.level < template.level || DateUtil.now() < gift.triggerTime + template.timeGap) return;
    DateUtil.offTimer(this, this.checkAfterRechargeBubbler);
    this.setAfterRechargeBubble(template);
  }

  private stopChain() {
    DateUtil.offDaily(this, this.triggerAfterRechargeGift);
    DateUtil.offTimer(this, this.checkAfterRechargeGiftTime);
    DateUtil.offTimer(this, this.checkAfterRechargeBubbler);
  }

  private setAfterRechargeGift(templateId: number) {
    this.answered('triggerAfterRechargeGift', templateId);
    if (!GameConfig.getAfterRechargeGiftTemplate(templateId)) return;
    const now = DateUtil.now();
    const { profile } = GameData;
    profile.triggerAfterRechargeTime = { ...profile.triggerAfterRechargeTime, [templateId]: now };
    this.offer(templateId, now);
  }

  private buyAfterRechargeGift(templateId: number) {
    const template = GameConfig.getAfterRechargeGiftTemplate(templateId);
    if (!template) return;
    showAwards(template.getShopItemTemplate()?.otherAwards);
    const { profile, giftData } = GameData;
    // The entry stays: a pack without one would be offered again.
    profile.triggerAfterRechargeTime = { ...profile.triggerAfterRechargeTime, [templateId]: 0 };
    if (giftData.afterRechargeGift?.templateId !== templateId) return;
    giftData.afterRechargeGift.triggerTime = 0;
    this.nextAfterRechargeGift();
  }

  private nextAfterRechargeGift() {
    const { profile } = GameData;
    if (!profile.firstRechargeTimes[FIRST_RECHARGE]) return;
    DateUtil.offTimer(this, this.checkAfterRechargeGiftTime);
    const next = this.getDueGifts().find(({ id }) => profile.triggerAfterRechargeTime[id] === undefined);
    if (next) this.askForGift(next.id);
    else this.endOffers();
  }

  /** No pack is left for today. The last one may also have run out while the connection was down. */
  private endOffers() {
    const { giftData, featureData } = GameData;
    const wasOnOffer = giftData.afterRechargeGift;
    DateUtil.offTimer(this, this.checkAfterRechargeGiftTime);
    DateUtil.offTimer(this, this.checkAfterRechargeBubbler);
    giftData.afterRechargeGift = null;
    giftData.update();
    featureData.openFeatureList(FeatureId.AFTER_RECHARGE);
    if (wasOnOffer) this.notify('AFTER_RECHARGE_GIFT_CLOSE');
  }

  private checkAfterRechargeGiftTime() {
    const gift = GameData.giftData.afterRechargeGift;
    if (gift?.isExpired()) this.nextAfterRechargeGift();
  }

  private offer(templateId: number, triggerTime: number) {
    const { giftData, featureData } = GameData;
    giftData.afterRechargeGift ??= new AfterRechargeGift();
    Object.assign(giftData.afterRechargeGift, { templateId, triggerTime });
    giftData.afterRechargeGift.update();
    giftData.update();
    DateUtil.onTimer(this, this.checkAfterRechargeGiftTime);
    DateUtil.onTimer(this, this.checkAfterRechargeBubbler);
    featureData.openFeatureList(FeatureId.AFTER_RECHARGE);
  }

  /** A purchase ends one offer and tells of the first payment anew: both ask for the same pack. */
  private askForGift(id: number) {
    this.rpcOnce('giftRO', 'triggerAfterRechargeGift', [id]);
  }

  /** The packs whose day has come, by their numbers. */
  private getDueGifts(): AfterRechargeGiftTemplate[] {
    const passDay = DateUtil.getOffsetOfTowDate(GameData.profile.firstRechargeTimes[FIRST_RECHARGE], DateUtil.now());
    return GameConfig.getSheetList('afterRechargeGift', 'id').filter(({ showDay }) => showDay <= passDay);
  }

  private setAfterRechargeBubble(template: AfterRechargeGiftTemplate) {
    const feature = GameData.featureData.getFeature(FeatureId.AFTER_RECHARGE);
    feature.bubbleInfo = template;
    feature.addFlag(Feature.FLAG_BUBBLE);
    feature.update();
    GameData.setLocalValue(GameData.profile.id + BUBBLE_SHOWN, true);
  }
}
