import { ConstantTemplate } from '@/conf/ConstantTemplate';
import type { FishTemplate } from '@/conf/career/career';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { VITALITY } from '@/conf/goods';
import { TipsView } from '@/core/ui';
import { CareerType } from '@/model/meta/career/CareerData';
import { CareerInfo } from '@/model/meta/career/CareerInfo';
import type { FisherRecord, FishRecordLog } from '@/model/meta/career/FisherInfo';
import type { FishGround } from '@/model/meta/career/FishGround';
import { GameData } from '@/model/meta/GameData';
import { type HeldRecord, Item } from '@/model/meta/item/Item';
import { DateUtil } from '@/utils/DateUtil';
import { CareerTrade, type Renamed } from './CareerTrade';

const BASKET = 20;
const MANY_FISH = 20;
export const CAST_COST = 5802;

/** Reminds of fishing once a day, until the player has looked at the grounds. */
const DAILY_TIP = 'LOCAL_FISHER_DAILY_TIP';
/** When the player last left the records. */
const LOG_TIME = 'fishLogTime';

interface Catch {
  /** It lies in the basket already. */
  item: HeldRecord;
  ground: number;
  advancedEndTime?: number;
  eventBuyFish?: number;
}

declare module '@/core/mvc' {
  interface Answers {
    1632: { biteStartTime: number; biteLoseTime: number }; // the line is out
    1633: { fishId: number; catchTime: number }; // a large fish pulls
    1634: Catch; // what was caught
    1635: null; // pulled too late
    1636: string; // the fish got away
    1637: number; // the fish whose photo was activated
    1638: null; // fish were sold
    1639: string; // the struggle was won too late
    1641: number; // the ground whose photo was activated
    1642: { templateId: number; weight: number }; // the player's own record
    1643: Renamed;
    1644: number; // the level whose award was taken
    1645: FisherRecord;
    1646: { fishId: number; catchTime: number }; // the fish of a quest pulls
    1647: FishRecordLog[];
    1648: number; // when the server's newest record was set
    4716: { biteStartTime: number; biteLoseTime: number }; // the line is out in the festival's water
    4717: { item: HeldRecord }; // what was caught there
  }
  interface Notifications {
    FISH_AWARD: { item: Item; isNew: boolean };
    FISH_BITE_OVER: undefined;
    FISH_CATCH_LOSE: string;
    FISH_GAME_START: undefined;
    FISH_LOG_GET_SUCC: undefined;
    /** A fish whose photo or record has changed. */
    FISH_RECORD_UPDATE: number;
    FISH_START: undefined;
    FISHER_LEVEL_AWARD_REFRESH: undefined;
    FISHER_LEVEL_UP: undefined;
  }
}

/** The fisher: his casts and catches, his basket and his album. */
export class FisherService extends CareerTrade {
  protected readonly type = CareerType.FISHER;
  protected readonly info = GameData.careerData.fisherInfo;

  override onRegister() {
    super.onRegister();
    this.onRpc(1632, this.setStartFish);
    this.onRpc(1633, this.setCatchBig);
    this.onRpc(1634, this.setFishAward);
    this.onRpc(1635, this.setFishBiteOver);
    this.onRpc(1636, this.setCatchLose);
    this.onRpc(1637, this.setPhotoActiveSucc);
    this.onRpc(1638, this.setFishSellSucc);
    this.onRpc(1639, this.setCatchLose);
    this.onRpc(1641, this.setActiveFishPlacePhoto);
    this.onRpc(1642, this.setFishRecordUpdate);
    this.onRpc(1643, this.setRenameUpdateRecord);
    this.onRpc(1644, this.setFisherLevelReceived);
    this.onRpc(1645, this.setFisherInfoUpdate);
    this.onRpc(1646, this.setQuestsFishStart);
    this.onRpc(1647, this.setFishLog);
    this.onRpc(1648, this.setFishRecordTime);
    this.onRpc(4716, this.setStartFish);
    this.onRpc(4717, this.setAwardWinderFish);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getItemPack(BASKET).onUpdate(this, this.checkFisherInfoRed);
    DateUtil.onDaily(this, this.checkFishPlaceRed);
    this.setFishRecordTime(this.info.recordTime);
    this.updateLevelAward();
  }

  /** Throws the line out. "FISH_START" tells that it lies in the water. */
  startFish(groundId: number): void {
    this.rpcOnce('careerRO', 'startFish', [groundId], null);
  }

  /** Pulls. Any of "FISH_AWARD", "FISH_GAME_START", "FISH_BITE_OVER" and "FISH_CATCH_LOSE" follows. */
  catchFish(): void {
    this.rpcOnce('careerRO', 'catchFish', [], null);
  }

  /** Pulls where a quest's fish has bitten. It is a large one. */
  awardQuestsFish(groundId: number, fishId: number): void {
    this.rpcOnce('careerRO', 'awardQuestsFish', [groundId, fishId], null);
  }

  /** The struggle with a large fish is won. */
  catchBigFish(): void {
    this.rpcOnce('careerRO', 'catchBigFish', [], null);
  }

  /** The struggle is lost. "FISH_CATCH_LOSE" follows. */
  catchFishLose(): void {
    this.rpcOnce('careerRO', 'catchFishLose', [], null);
  }

  private setStartFish({ biteStartTime, biteLoseTime }: { biteStartTime: number; biteLoseTime: number }) {
    this.answered('startFish');
    this.info.currentFishBiteTime = biteStartTime;
    this.info.currentFishBiteLoseTime = biteLoseTime;
    this.info.update();
    this.notify('FISH_START');
  }

  private setCatchBig({ fishId, catchTime }: { fishId: number; catchTime: number }) {
    this.answered('catchFish');
    this.info.currentFishId = fishId;
    this.info.currentFishCatchTime = catchTime;
    this.info.update();
    this.notify('FISH_GAME_START');
  }

  private setQuestsFishStart(fight: { fishId: number; catchTime: number }) {
    this.answered('awardQuestsFish');
    this.setCatchBig(fight);
  }

  /** It goes to the festival's kitchen: the fisher's album knows nothing of it. */
  private setAwardWinderFish({ item: record }: { item: HeldRecord }) {
    this.endCast();
    const item = GameData.itemData.getItemById(record.id) ?? new Item();
    item.setData(record);
    this.notify('FISH_AWARD', { item, isNew: false });
  }

  private setFishAward({ item: record, ground: groundId, advancedEndTime, eventBuyFish }: Catch) {
    this.endCast();
    const { info } = this;
    const item = GameData.itemData.getItemById(record.id) ?? new Item();
    item.setData(record);
    const here = info.getCurrGround();
    if (here && advancedEndTime) Object.assign(here, { advancedEndTime, showAdvance: true });
    if (here && eventBuyFish) here.eventBuyFish = eventBuyFish;
    const fishId = item.getTemplate().target;
    info.fishCountInfo[fishId] = (info.fishCountInfo[fishId] ?? 0) + 1;
    const isNew = info.allFishGroundMap[groundId]?.addFish(fishId) ?? false;
    const { level, exp } = GameData.careerData.getCareerByType(CareerType.FISHER)!;
    info.currentLevel = level || 1;
    info.currentExp = exp;
    this.notify('FISH_AWARD', { item, isNew });
    this.checkFisherTip();
  }

  private setFishBiteOver() {
    this.endCast();
    this.notify('FISH_BITE_OVER');
  }

  private setCatchLose(why: string) {
    this.endCast();
    this.notify('FISH_CATCH_LOSE', why);
  }

  private endCast(): void {
    this.forgetAsked('catchFish', 'awardQuestsFish', 'catchBigFish', 'catchFishLose');
    this.info.resetCurrentFishInfo();
  }

  sellFish(itemIds: number[]): void {
    this.rpcOnce('careerRO', 'sellFish', [itemIds], null);
  }

  /** Sells the last catch to the buyer who has just called. */
  soldFishEvent(ground: FishGround): void {
    this.rpcOnce('careerRO', 'soldFishEvent', [ground.templateId]);
  }

  private setFishSellSucc() {
    this.answered('sellFish');
    this.answered('soldFishEvent');
  }

  activeFishPhoto({ id }: FishTemplate): void {
    this.rpcOnce('careerRO', 'activeFishPhoto', [id]);
  }

  activeFishPlacePhoto({ templateId }: FishGround): void {
    this.rpcOnce('careerRO', 'activeFishPlacePhoto', [templateId]);
  }

  receiveFisherLevelAward(level: number): void {
    this.rpcOnce('careerRO', 'receiveFisherLevelAward', [level]);
  }

  private setPhotoActiveSucc(fishId: number) {
    this.answered('activeFishPhoto', fishId);
    if (this.info.fishTypeActived.includes(fishId)) return;
    this.info.fishTypeActived.push(fishId);
    this.info.update();
    this.notify('FISH_RECORD_UPDATE', fishId);
    this.checkFisherTip();
    this.showPhotoAward(GameConfig.getFishTemplate(fishId)?.awardItem ?? null);
  }

  private setActiveFishPlacePhoto(groundId: number) {
    this.answered('activeFishPlacePhoto', groundId);
    const ground = this.info.allFishGroundMap[groundId];
    if (!ground || ground.actived) return;
    ground.actived = true;
    ground.update();
    TipsView.showTextTweenEffect('active_succ');
    this.checkFisherTip();
  }

  private setFisherLevelReceived(level: number) {
    this.answered('receiveFisherLevelAward', level);
    this.info.levelAwardReceiveds.push(level);
    this.updateLevelAward();
  }

  private setFisherInfoUpdate(record: FisherRecord) {
    this.info.change(record);
    this.setFishRecordTime(record.recordTime);
    this.updateLevelAward();
  }

  getFishLog(): void {
    this.rpc('careerRO', 'getFishLog');
  }

  private setFishRecordUpdate({ templateId, weight }: { templateId: number; weight: number }) {
    this.info.fishWeightInfo[templateId] = weight;
    this.notify('FISH_RECORD_UPDATE', templateId);
  }

  private setFishLog(logs: FishRecordLog[] = []) {
    this.info.fishRecordLogs = logs;
    this.notify('FISH_LOG_GET_SUCC');
  }

  private setRenameUpdateRecord(holder: Renamed) {
    this.renameHolder(holder);
    this.notify('FISH_LOG_GET_SUCC');
  }

  private setFishRecordTime(time: number) {
    this.info.fishRecordLogTip = time > GameData.getLocalNumber(LOG_TIME);
    this.checkFisherTip();
  }

  checkFisherTip(): void {
    this.checkFisherInfoRed();
    this.checkFishPlaceRed();
    this.checkFishPhotoRed();
    GameData.featureData.getFeature(FeatureId.FISHING_LOG).setTipNum(Number(this.info.fishRecordLogTip));
  }

  protected updateLevelAward() {
    this.setLevelAwards(GameConfig.getSheetList('fisherLevel', 'level'));
    this.checkFisherTip();
  }

  private checkFisherInfoRed() {
    if (!GameData.featureData.isFeatureOpen(FeatureId.FISHER)) return;
    const count = this.countLevelAwards();
    this.notify('FISHER_LEVEL_AWARD_REFRESH');
    const isFull = GameData.itemData.getItemPack(BASKET).itemCount > MANY_FISH;
    this.info.setFlag(CareerInfo.FLAG_FULL, isFull);
    GameData.featureData.getFeature(FeatureId.FISHER).setTipNum(count + Number(isFull));
  }

  /** A ground's photo is complete, or the player hasn't thought of fishing today. */
  private checkFishPlaceRed() {
    if (!GameData.featureData.isFeatureOpen(FeatureId.FISHING_GROUNDS)) return;
    const canFish = GameData.itemData.checkItemIsEnough(VITALITY, ConstantTemplate.getIntValue(CAST_COST));
    const isReminded = canFish && GameData.checkLocalTipTime(DAILY_TIP);
    const isDue = this.info.fishGroundList.some((ground) => ground.canActivate() || isReminded);
    GameData.featureData.getFeature(FeatureId.FISHING_GROUNDS).setTipNum(Number(isDue));
  }

  private checkFishPhotoRed() {
    if (!GameData.featureData.isFeatureOpen(FeatureId.FISH_ALBUM)) return;
    const kinds = GameConfig.getSheetList('fish', 'id').filter(({ hidePhoto }) => !hidePhoto);
    GameData.featureData.getFeature(FeatureId.FISH_ALBUM).setTipNum(this.countPhotos(kinds));
  }
}
