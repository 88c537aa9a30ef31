import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES } from '@/conf/goods';
import { VipGiftTemplate } from '@/conf/shop/VipGiftTemplate';
import { type Answers, Service } from '@/core/mvc';
import { showAwards } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { DeliveryGiftService } from './DeliveryGiftService';

const VIP_GIFT_TIP = 'LOCAL_VIP_LEVEL_GIFT_DAY_TIP';

/** VIP level from which gifts are bought with money. */
const MONEY_GIFT_LEVEL = 901;

declare module '@/core/mvc' {
  interface Answers {
    1034: { vip?: number };
    1040: number[]; // the VIP levels whose gifts were taken
    1046: number; // the VIP gift that was bought
  }
  interface Notifications {
    VIP_LEVEL_GIFT_FRESH: undefined;
    VIP_RECEIVE_UPDATE: undefined;
  }
}

/** The player's VIP level, and the gifts that it brings. */
export class VipService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1034, this.setVipUpdate);
    this.onRpc(1040, this.setVipActiveList);
    this.onRpc(1046, this.setVipLevelGiftList);
  }

  override onInitialize() {
    super.onInitialize();
    // A server may leave out an empty list.
    GameData.profile.commonData.vipLevelGiftList ??= [];
    GameData.itemData.getItemPack(CURRENCIES).onUpdate(this, this.checkVipTip);
    DateUtil.onDaily(this, this.checkVipTip);
    this.checkVipTip();
  }

  /** Takes what a VIP level brings, once. */
  receiveActiveGift(vip: number): void {
    this.rpcOnce('profileRO', 'receiveActiveGift', [vip]);
  }

  buyVipGift(giftId: number): void {
    this.rpcOnce('profileRO', 'buyVipGift', [giftId]);
  }

  checkVipTip(): void {
    CallLater.add(this, this.doCheckVipTip);
  }

  private doCheckVipTip() {
    const { vip, commonData } = GameData.profile;
    const { vipActiveList, vipLevelGiftList } = commonData;
    const isWaiting = ({ id, needLevel }: VipGiftTemplate) =>
      needLevel <= vip && !!vipLevelGiftList && !vipLevelGiftList.includes(id);

    // A level may bring privileges alone.
    let count = GameConfig.getSheetList('vip', 'id').filter(
      ({ id, awardList }) => id <= vip && awardList.length > 0 && !vipActiveList.includes(id),
    ).length;
    if (GameData.checkLocalTipTime(VIP_GIFT_TIP)) {
      const isPayable = ({ consumeItem }: VipGiftTemplate) => !consumeItem || GameUtil.checkItemConsume(consumeItem);
      count += VipGiftTemplate.getGiftListByType(1).filter((gift) => isWaiting(gift) && isPayable(gift)).length;
    }
    if (vip >= ConstantTemplate.getIntValue(MONEY_GIFT_LEVEL)) {
      count += VipGiftTemplate.getGiftListByType(2).filter((gift) => !gift.shopId && isWaiting(gift)).length;
    }
    GameData.featureData.getFeature(FeatureId.VIP).setTipNum(count);
  }

  /** Who has paid too little for the first level may be told nothing of it. */
  private setVipUpdate({ vip = 0 }: Answers[1034]) {
    const { profile, featureData } = GameData;
    const before = profile.vip;
    profile.vip = vip;
    profile.event('PROFILE_VIP_UPDATE');
    if (vip === before) return;
    this.checkVipTip();
    featureData.openFeatureList();
    this.getService(FeatureService).checkNewFeatureEject(false);
    this.getService(DeliveryGiftService).checkDeliveryGift();
  }

  private setVipActiveList(levels: number[] = []) {
    this.answered('receiveActiveGift');
    const { commonData } = GameData.profile;
    commonData.vipActiveList = levels;
    commonData.update();
    this.checkVipTip();
    this.notify('VIP_RECEIVE_UPDATE');
  }

  private setVipLevelGiftList(giftId: number) {
    this.answered('buyVipGift', giftId);
    const gift = GameConfig.getVipGiftTemplate(giftId);
    if (!gift) return;
    const { commonData } = GameData.profile;
    commonData.vipLevelGiftList = [...(commonData.vipLevelGiftList ?? []), giftId];
    commonData.update();
    showAwards(gift.awards);
    this.checkVipTip();
    this.notify('VIP_LEVEL_GIFT_FRESH');
  }
}
