import { type Answers, Facade } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { GoldenEgg, GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { MerchantFloor, MerchantGift } from '@/model/meta/festival/Merchant';
import { EggRecord } from '@/model/meta/festival/record/EggRecord';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { GameUtil } from '@/utils/GameUtil';
import { FestivalCooking } from './FestivalCooking';
import { REMOTE } from './FestivalLogins';

const MERCHANT = 6017;
const [EGGS_FEATURE, MERCHANT_FEATURE] = [501813, 501816];
/** One egg is smashed at a time, whichever it is. */
const ANY = 'any';

export interface SmashedEgg {
  /** 1 to 3. */
  index: number;
  targetAward: Goods;
  /** What the other eggs held, from left to right. */
  otherAwards: Goods[] | null;
  /** Above 1 the award comes so many times. */
  rateCount?: number;
  special: boolean;
}

export interface GoldenEggState {
  goldenEggAwardType?: number;
  goldenEggCount?: number;
  goldenEggStage: number;
  stages: ({ id: number } & Fields<GoldenEggStage>)[];
  eggs: ({ id: number } & Fields<GoldenEgg>)[];
}

interface MerchantTrade {
  merchantConsume?: number;
  merchantReceiveds?: Record<number, number>;
  merchantUnlockFloor?: number;
  awardList?: Goods[];
}

export interface MerchantState {
  merchantConsume?: number;
  merchantReceiveds: Record<number, number> | null;
  merchantUnlockFloor?: number;
  gifts: ({ templateId: number } & Fields<MerchantGift>)[];
  floors: ({ floor: number } & Fields<MerchantFloor>)[];
}

declare module '@/core/mvc' {
  interface Answers {
    65701: GoldenEggState;
    65702: number; // what the eggs hold from now on
    65703: SmashedEgg;
    65711: MerchantState;
    65712: MerchantTrade | null;
  }
  interface Notifications {
    FESTIVAL_GOLDEN_EGG_SUCC: SmashedEgg;
  }
}

/** The golden eggs, and the merchant's floors. Its codes begin at 65701. */
export abstract class FestivalEggs extends FestivalCooking {
  override onRegister() {
    super.onRegister();
    this.onRpc(65701, this.setGoldenEggData);
    this.onRpc(65702, this.setGoldenEggAwardType);
    this.onRpc(65703, this.setSmashGoldenEgg);
    this.onRpc(65711, this.setMerchantData);
    this.onRpc(65712, this.setMerchantExchangeSucc);
    this.onNotify('FESTIVAL_GOLDEN_EGG_QUESTS_UPDATE', this.checkGoldenEggTip);
  }

  protected override onFestivalItemChange(): void {
    super.onFestivalItemChange();
    this.checkMerchantTip();
  }

  getGoldenEggData(): void {
    this.rpc(REMOTE, 'getGoldenEggData');
  }

  /** A run has begun. */
  resetGoldenEggData(): void {
    const { festivalData: record } = GameData.profile;
    Object.assign(record, {
      goldenEggAwardType: 0,
      goldenEggCount: 0,
      goldenEggStage: 0,
      goldenEggList: [],
      goldenEggMap: {},
      goldenEggStageList: [],
      goldenEggStageMap: {},
    });
    record.update();
    this.getGoldenEggData();
    this.getGoldenEggGift();
  }

  /** Hammers have come or gone. */
  refreshGoldenEgg(): void {
    this.checkGoldenEggTip();
  }

  selectGoldenEggAwardType(type: number): void {
    const { festivalData: record } = GameData.profile;
    if (type !== record.goldenEggAwardType && !record.isSpecialEggDue) {
      this.rpcOnce(REMOTE, 'selectGoldenEggAwardType', [type]);
    }
  }

  /** `index`: 1 to 3. A special egg that is due opens for nothing. */
  smashGoldenEgg(index: number): void {
    this.rpcOnce(REMOTE, 'smashGoldenEgg', [index], ANY);
  }

  isSmashing(): boolean {
    return this.isAsked('smashGoldenEgg', ANY);
  }

  checkGoldenEggTip(): void {
    GameUtil.addCallLater(this, this.doCheckGoldenEggTip);
  }

  private doCheckGoldenEggTip() {
    const { activityData, featureData, itemData, profile, questsData } = GameData;
    if (!activityData.isActivityRunning(GoldenEggStage.ACTIVITY)) return;
    const { festivalData: record } = profile;
    const stage = record.getCurrGoldenEggStage();
    const hasGift = record.goldenEggGiftList.some(FestivalGift.isWaiting);
    const hasQuests = questsData.goldenEggQuestsList.some((quests) => quests.isCompassable());
    const canOpen =
      !!stage &&
      !stage.specialOpen &&
      (record.isSpecialEggDue || itemData.getItemNum(GoldenEggStage.HAMMER) >= stage.consumeNum);
    record.setFlag(EggRecord.FLAG_EGG_GIFT, hasGift);
    record.setFlag(EggRecord.FLAG_EGG_QUESTS, hasQuests);
    featureData.getFeature(EGGS_FEATURE).setTipNum(Number(hasGift) + Number(hasQuests) + Number(canOpen));
  }

  private setGoldenEggData({ stages, eggs, ...state }: GoldenEggState) {
    const { festivalData: record } = GameData.profile;
    record.setData({ goldenEggAwardType: 0, goldenEggCount: 0, ...state });
    record.goldenEggStageList = refill(record.goldenEggStageMap, stages, 'id', () => new GoldenEggStage(), {
      specialOpen: false,
    });
    record.goldenEggList = refill(record.goldenEggMap, eggs, 'id', () => new GoldenEgg());
    record.update();
    this.checkGoldenEggTip();
  }

  private setGoldenEggAwardType(type: number) {
    const { festivalData: record } = GameData.profile;
    this.answered('selectGoldenEggAwardType');
    record.goldenEggAwardType = type;
    record.update();
  }

  /** The page shows what has changed when its eggs are renewed. */
  private setSmashGoldenEgg(result: SmashedEgg) {
    const { festivalData: record } = GameData.profile;
    const stage = record.getCurrGoldenEggStage();
    this.answered('smashGoldenEgg');
    if (stage) {
      if (!result.special) record.goldenEggCount++;
      else if (stage.isSpecialDue(record.goldenEggCount)) {
        stage.specialOpen = true;
        if (stage.nextId > 0) record.goldenEggStage = stage.nextId;
        record.goldenEggAwardType = 0;
      }
      stage.update();
      if (Facade.isHeard('FESTIVAL_GOLDEN_EGG_SUCC')) this.notify('FESTIVAL_GOLDEN_EGG_SUCC', result);
      else this.showSmashed(result);
    }
    this.checkGoldenEggTip();
  }

  /** For a player who didn't see the egg break. */
  showSmashed({ targetAward: { id, num }, rateCount = 1 }: SmashedEgg): void {
    AwardResultView.alert({ awardList: AwardItem.generate([{ id, num: num * Math.max(1, rateCount) }]) });
  }

  getMerchantData(): void {
    this.rpc(REMOTE, 'getMerchantData');
  }

  /** A run has begun. */
  resetMerchantList(): void {
    this.getMerchantData();
  }

  merchantExchange(templateId: number, count: number): void {
    const gift = GameData.profile.festivalData.merchantMap[templateId];
    if (gift && count <= gift.left && gift.hasBuyCount && gift.hasEnoughConsum) {
      this.rpcOnce(REMOTE, 'exchangeMerchant', [templateId, count]);
    }
  }

  /** Brings the floors up to what was spent. A page that waits for a new one says when. */
  showMerchantFloors(): void {
    const { festivalData: record } = GameData.profile;
    record.newFloorUnlock = false;
    record.updateMerchantFloorList();
    record.update();
  }

  checkMerchantTip(): void {
    GameUtil.addCallLater(this, this.doCheckMerchantTip);
  }

  private doCheckMerchantTip() {
    const { activityData, featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(MERCHANT_FEATURE) || !activityData.isActivityRunning(MERCHANT)) return;
    const { merchantFloorList, merchantList } = profile.festivalData;
    for (const floor of merchantFloorList) floor.checkStatus(false);
    const due = merchantList.filter((gift) => gift.isUnlock && gift.hasBuyCount && gift.hasEnoughConsum);
    featureData.getFeature(MERCHANT_FEATURE).setTipNum(due.length);
  }

  private setMerchantData({ gifts, floors, ...state }: MerchantState) {
    const { festivalData: record } = GameData.profile;
    const known = Object.fromEntries(record.merchantFloorList.map((floor) => [floor.floor, floor]));
    Object.assign(record, {
      merchantConsume: state.merchantConsume ?? 0,
      merchantUnlockFloor: state.merchantUnlockFloor ?? 0,
      merchantReceiveds: state.merchantReceiveds ?? {},
      newFloorUnlock: false,
    });
    record.merchantFloorList = refill(known, floors, 'floor', () => new MerchantFloor());
    record.merchantList = refill(record.merchantMap, gifts, 'templateId', () => new MerchantGift());
    record.merchantFloorExchangeMap = {};
    for (const gift of record.merchantList) (record.merchantFloorExchangeMap[gift.floor] ??= []).push(gift);
    record.updateMerchantList();
    record.updateMerchantFloorList();
    record.update();
    this.checkMerchantTip();
  }

  private setMerchantExchangeSucc(trade: Answers[65712]) {
    this.answered('exchangeMerchant');
    if (!trade) return;
    const { festivalData: record } = GameData.profile;
    const { merchantUnlockFloor: unlock, awardList } = trade;
    record.merchantConsume = trade.merchantConsume ?? record.merchantConsume;
    record.merchantReceiveds = trade.merchantReceiveds ?? record.merchantReceiveds;
    if (unlock && unlock !== record.merchantUnlockFloor) {
      record.merchantUnlockFloor = unlock;
      record.newFloorUnlock = true;
    } else record.updateMerchantFloorList();
    if (awardList) AwardResultView.alert({ awardList });
    record.updateMerchantList();
    record.update();
    this.checkMerchantTip();
  }
}
