import { ActivityId } from '@/conf/activity/ActivityId';
import { AwardItem } from '@/conf/item/AwardItem';
import { Facade, isSettled } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { GoldenEgg, GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { GoldenEggs } from '@/model/meta/festival/GoldenEggs';
import { GameData } from '@/model/meta/GameData';
import { refill } from '@/model/meta/refill';
import type { Fields, Updater } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';
import { FestivalEventService, REMOTE } from './FestivalEventService';

const FEATURE = 501813;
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

declare module '@/core/mvc' {
  interface Answers {
    65701: GoldenEggState;
    65702: number; // what the eggs hold from now on
    65703: SmashedEgg;
  }
  interface Notifications {
    FESTIVAL_GOLDEN_EGG_SUCC: SmashedEgg;
  }
}

/** The golden eggs. */
export class FestivalEggService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(65701, this.setGoldenEggData);
    this.onRpc(65702, this.setGoldenEggAwardType);
    this.onRpc(65703, this.setSmashGoldenEgg);
    this.onNotify('FESTIVAL_GOLDEN_EGG_QUESTS_UPDATE', this.checkGoldenEggTip);
    this.onActivity(ActivityId.FESTIVAL_EGG, { start: this.resetGoldenEggData });
  }

  override onInitialize() {
    for (const data of this.getWatched()) data.onUpdate(this, this.checkGoldenEggTip);
    super.onInitialize();
  }

  private get eggs() {
    return GameData.festivalData.eggs;
  }

  /** The hammers, and the packs that have some. */
  private getWatched(): Updater[] {
    return [GameData.itemData.getDefaultItem(GoldenEggStage.HAMMER), GameData.festivalData.eggGifts];
  }

  protected renew(): void {
    this.getGoldenEggData();
  }

  getGoldenEggData(): void {
    this.rpc(REMOTE, 'getGoldenEggData');
  }

  /** A run has begun. */
  private resetGoldenEggData(): void {
    const { eggs } = this;
    Object.assign(eggs, {
      goldenEggAwardType: 0,
      goldenEggCount: 0,
      goldenEggStage: 0,
      goldenEggList: [],
      goldenEggMap: {},
      goldenEggStageList: [],
      goldenEggStageMap: {},
    });
    eggs.update();
    this.getGoldenEggData();
  }

  selectGoldenEggAwardType(type: number): void {
    const { eggs } = this;
    if (!isSettled(type === eggs.goldenEggAwardType) && !eggs.isSpecialEggDue) {
      this.rpcLast(REMOTE, 'selectGoldenEggAwardType', [type]);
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
    CallLater.add(this, this.doCheckGoldenEggTip);
  }

  private doCheckGoldenEggTip() {
    const { activityData, featureData, festivalData, itemData, questsData } = GameData;
    if (!activityData.isActivityRunning(ActivityId.FESTIVAL_EGG)) return;
    const { eggs, eggGifts } = festivalData;
    const stage = eggs.getCurrGoldenEggStage();
    const hasGift = eggGifts.hasFree;
    const hasQuests = questsData.goldenEggQuestsList.some((quests) => quests.isCompassable());
    const canOpen =
      !!stage &&
      !stage.specialOpen &&
      (eggs.isSpecialEggDue || itemData.getItemNum(GoldenEggStage.HAMMER) >= stage.consumeNum);
    eggs.setFlag(GoldenEggs.FLAG_GIFT, hasGift);
    eggs.setFlag(GoldenEggs.FLAG_QUESTS, hasQuests);
    featureData.getFeature(FEATURE).setTipNum(Number(hasGift) + Number(hasQuests) + Number(canOpen));
  }

  private setGoldenEggData({ stages, eggs: kinds, ...state }: GoldenEggState) {
    const { eggs } = this;
    eggs.setData({ goldenEggAwardType: 0, goldenEggCount: 0, ...state });
    eggs.goldenEggStageList = refill(eggs.goldenEggStageMap, stages, 'id', () => new GoldenEggStage(), {
      specialOpen: false,
    });
    eggs.goldenEggList = refill(eggs.goldenEggMap, kinds, 'id', () => new GoldenEgg());
    eggs.update();
    this.checkGoldenEggTip();
  }

  private setGoldenEggAwardType(type: number) {
    const { eggs } = this;
    this.answeredUpTo('selectGoldenEggAwardType', ([wish]) => wish === type);
    eggs.goldenEggAwardType = type;
    eggs.update();
  }

  /** The page shows what has changed when its eggs are renewed. */
  private setSmashGoldenEgg(result: SmashedEgg) {
    const { eggs } = this;
    const stage = eggs.getCurrGoldenEggStage();
    this.answered('smashGoldenEgg');
    if (stage) {
      if (!result.special) eggs.goldenEggCount++;
      else if (stage.isSpecialDue(eggs.goldenEggCount)) {
        stage.specialOpen = true;
        if (stage.nextId > 0) eggs.goldenEggStage = stage.nextId;
        eggs.goldenEggAwardType = 0;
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
}
