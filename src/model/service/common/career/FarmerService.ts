import { ConstantTemplate } from '@/conf/ConstantTemplate';
import type { PlantPhotoTemplate } from '@/conf/career/career';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { CareerType } from '@/model/meta/career/CareerData';
import { CareerInfo } from '@/model/meta/career/CareerInfo';
import { FarmEvent } from '@/model/meta/career/FarmEvent';
import type { FarmerRecord, FarmPlantLog, FarmRecordLog } from '@/model/meta/career/FarmerInfo';
import { type FarmEventRecord, FarmLand, type FarmLandRecord, wholeLand } from '@/model/meta/career/FarmLand';
import { FarmOtherLand, type FarmOtherRecord } from '@/model/meta/career/FarmOtherLand';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { FightService } from '@/model/service/pve/fight/FightService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { CareerTrade } from './CareerTrade';

const [INFO, LOG] = [1003060301, 1003060304];

/** Crops lie there, and seeds beside them. */
const STORE = 25;
const MANY_CROPS = 1000;
export const SEEDS = 2401;

const PHOTO_AWARD = 5850;
const CONTEST_SCORE = 10200026;
const RIPE_PROMPT = 1019;
const GUARD_FIGHT = 40;
const LOG_TIME = 'plantLogTime';

/** One harvest, as the plot stood before it. */
export interface FarmReapContext {
  pos: number;
  itemTemplateId: number;
  itemNum: number;
}

interface LandEvent extends FarmEventRecord {
  pos: number;
  /** The owner of somebody else's farm. */
  profileId?: number;
}

type OtherLandRecord = FarmLandRecord & { profileId: number };
type EventEnd = { farmEventVO: LandEvent; awardItem?: Goods | null };
type Theft = { targetId: number; farmLand: FarmLandRecord; isFight: boolean; awardItem: Goods };
type Farms = { farms: FarmOtherRecord[]; areaFarms: FarmOtherRecord[] };

declare module '@/core/mvc' {
  interface Answers {
    3101: FarmLandRecord; // the plot is unlocked
    3102: FarmLandRecord; // the plot has another level
    3103: FarmLandRecord; // something grows there
    3104: { farmLands: FarmLandRecord[]; scoreList?: number[] };
    3105: FarmPlantLog; // something has happened on the farm
    3106: EventEnd; // the player has seen to his own plot
    3107: FarmLandRecord[]; // all his plots
    3108: EventEnd; // he has seen to somebody else's
    3109: FarmPlantLog[];
    3110: null; // crops were sold
    3111: Farms; // other farms than before
    3112: LandEvent; // a visitor has seen to the player's plot
    3114: FarmLandRecord; // one of his plots
    3115: Farms;
    3117: FarmerRecord;
    3118: { templateId: number; reap: number; count: number }; // what the player has harvested of a kind
    3119: number; // when the server's newest record was set
    3120: FarmRecordLog[];
    // A plot of another farm: sown, unlocked, upgraded, or grown anew.
    3121: OtherLandRecord;
    3124: OtherLandRecord;
    3125: OtherLandRecord;
    3126: OtherLandRecord;
    3122: OtherLandRecord[]; // plots where somebody has reaped or stolen
    3127: LandEvent & { profileId: number };
    3128: Theft;
    3132: number; // the level whose award was taken
    3135: number; // the plant whose photo was activated
  }
  interface Notifications {
    FARM_FINISH_WATER: { type: number; pos: number; awardItem: AwardItem[] };
    FARM_LAND_UPGRADE: FarmLandRecord;
    FARM_LEVEL_AWARD_REFRESH: undefined;
    FARM_LOG_GET_SUCC: undefined;
    FARM_OPEN_OTHER_LIST: undefined;
    FARM_PLANT_PHOTO_ACTIVE_SUCC: number;
    FARM_PLANT_RECORD_UPDATE: number;
    FARM_REAP_SUCC: [harvests: FarmReapContext[], scores: AwardItem[]];
  }
}

/** The farmer: his plots and crops, and the farms that he visits to help or to steal. */
export class FarmerService extends CareerTrade {
  protected readonly type = CareerType.FARMER;
  protected readonly info = GameData.careerData.farmerInfo;

  /** No answer has told whether the last theft has woken a guard. */
  private isTheftUnheard = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(3101, this.setUnlockLand);
    this.onRpc(3102, this.setUpdateLand);
    this.onRpc(3103, this.setPlant);
    this.onRpc(3104, this.setReap);
    this.onRpc(3105, this.setFarmPlantLog);
    this.onRpc(3106, this.setFinishEvent);
    this.onRpc(3107, this.setFarmLandData);
    this.onRpc(3108, this.setHelpEvent);
    this.onRpc(3109, this.setFarmPlantLogList);
    this.onRpc(3110, this.setFarmSellSucc);
    this.onRpc(3111, this.setFarmListRefresh);
    this.onRpc(3112, this.setHelpedEvent);
    this.onRpc(3114, (land) => this.setFarmLandData([land]));
    this.onRpc(3115, this.setFarmList);
    this.onRpc(3117, this.updateFarmerInfo);
    this.onRpc(3118, this.setPlantRecordUpdate);
    this.onRpc(3119, this.setFarmerRecordTime);
    this.onRpc(3120, this.setFarmLog);
    for (const code of [3121, 3124, 3125, 3126] as const) this.onRpc(code, this.setOtherLandUpdate);
    this.onRpc(3122, this.setOtherLandReap);
    this.onRpc(3127, this.setOtherLandEventUpdate);
    this.onRpc(3128, this.setSteal);
    this.onRpc(3132, this.setFarmerLevelReceived);
    this.onRpc(3135, this.setPlantPhotoActiveSucc);
    this.onNotify('REQUEST_REFUSED', ({ data: { object, method, text } }) => {
      if (object !== 'careerRO' || method !== 'steal' || text) return;
      this.isTheftUnheard = true;
      if (Service.isConnected()) this.findGuard();
    });
    this.onNotify('RECONNECTED', this.findGuard);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getItemPack(STORE).onUpdate(this, this.checkFarmerInfoRed);
    this.getService(FightService).registerFightEnd(GUARD_FIGHT, (record: FightRecord) => this.fightEnd(record));
    DateUtil.onTimer(this, this.checkFarmGroundRed);
    DateUtil.onTimer(this, this.checkFarmPrompt);
    this.setFarmerRecordTime(this.info.recordTime);
    this.updateLevelAward();
  }

  unLockLand(pos: number): void {
    this.rpcOnce('careerRO', 'unLockLand', [pos]);
  }

  plant(pos: number, seedId: number): void {
    this.rpcOnce('careerRO', 'plant', [pos, seedId]);
  }

  reap(land: FarmLand): void {
    this.askToReap([land.pos]);
  }

  allReap(): void {
    const ripe = this.info.farmLandList.filter((land) => land.canReap()).map(({ pos }) => pos);
    if (ripe.length) this.askToReap(ripe);
    else TipsView.showAlert('沒有可收取的作物');
  }

  /** Raises the plot's level, once the player has agreed to the cost. */
  upgradeLand(pos: number): void {
    const [current, next] = this.stepsOf(pos);
    if (!current || !next) return;
    if (!this.canRaise(pos)) {
      const text = GameResource.fill('農夫等級達到<#g>{0}<#n>級可升級', next.unlockLevel);
      AlertView.alert(Object.assign(new AlertContext(text, null, null, 'center'), { leading: 10 }));
      return;
    }
    const price = () => this.stepsOf(pos)[0]?.consume;
    const pay = () => this.rpcOnce('careerRO', 'upgradeLand', [pos]);
    // It may have risen as far as it can meanwhile.
    const until = () => !this.canRaise(pos);
    AlertView.confirm(
      payQuestion({ price, text: (cost) => this.describeStep(pos, cost), pay }, { leading: 10, until }),
    );
  }

  /** What the plot's level costs to raise, and the next one. */
  private stepsOf(pos: number) {
    const { level = 0 } = this.info.farmLandMap[pos] ?? {};
    return [level, level + 1].map((one) => GameConfig.getFarmLandUpgradeTemplate(pos, one));
  }

  private canRaise(pos: number): boolean {
    const [, next] = this.stepsOf(pos);
    return !!next && GameData.careerData.getCareerByType(CareerType.FARMER)!.level >= next.unlockLevel;
  }

  private describeStep(pos: number, cost: string): string {
    const { level = 0 } = this.info.farmLandMap[pos] ?? {};
    const [soil, better] = [level, level + 1].map((one) => GameConfig.getFarmLandLevelTemplate(one));
    // The difference of two shares may lie a hair below a half.
    const gain = Math.round(+(((better?.rate ?? 0) - (soil?.rate ?? 0)) * 100).toFixed(6));
    const text = '是否消耗{0}將<#o>{1}號土地<#n>升至<#o>{2}<#n>？\n升至<#o>{2}<#n>基礎產量<#g>+{3}%<#n>';
    return GameResource.fill(text, cost, pos, better?.name, gain);
  }

  /** Kills the worms on a plot, or waters it. On another farm that helps its owner. */
  finishEvent(land: FarmLand, type: number): void {
    const { pos, profileId } = land;
    const subject = eventKey({ pos, type, profileId });
    if (land.isSelf()) this.rpcOnce('careerRO', 'finishEvent', [pos, type], subject);
    else this.rpcOnce('careerRO', 'helpEvent', [profileId, pos, type], subject);
  }

  private askToReap(positions: number[]) {
    this.rpcOnce('careerRO', 'reap', [positions], positions.join());
  }

  private setUnlockLand(record: FarmLandRecord) {
    this.answered('unLockLand', record.pos);
    this.setFarmLandData([record]);
  }

  private setUpdateLand(record: FarmLandRecord) {
    this.answered('upgradeLand', record.pos);
    this.setFarmLandData([record]);
    this.notify('FARM_LAND_UPGRADE', record);
  }

  private setPlant(record: FarmLandRecord) {
    this.answered('plant', record.pos);
    this.setFarmLandData([record]);
  }

  private setReap({ farmLands = [], scoreList }: Answers[3104]) {
    this.answered('reap');
    const harvests = farmLands.flatMap((record): FarmReapContext[] => {
      const land = this.info.farmLandMap[record.pos];
      const crop = land?.getAwardItem();
      land?.setData(wholeLand(record));
      return crop ? [{ pos: record.pos, itemTemplateId: crop.id, itemNum: crop.num }] : [];
    });
    const scores = (scoreList ?? []).map((num) => AwardItem.create({ id: CONTEST_SCORE, num }));
    this.notify('FARM_REAP_SUCC', [harvests, scores]);
    this.checkFarmGroundRed();
  }

  private setFinishEvent({ farmEventVO, awardItem }: EventEnd) {
    this.answered('finishEvent');
    this.endEvent(GameData.profile.id, farmEventVO, awardItem);
  }

  private setHelpedEvent(event: LandEvent) {
    const land = this.info.farmLandMap[event.pos];
    land?.setEvent(event);
    land?.update();
    this.checkFarmGroundRed();
  }

  private setFarmLandData(records: FarmLandRecord[] = []) {
    for (const record of records) {
      const land = this.info.getOwnLand(record.pos);
      land.change(record);
    }
    this.checkFarmGroundRed();
    this.checkFarmLandUpgrade();
  }

  private endEvent(owner: number, event: LandEvent, award?: Goods | null) {
    const land = this.info.getLand(owner, event.pos);
    if (!land) return;
    land.setEvent(event);
    land.update();
    this.notify('FARM_FINISH_WATER', {
      type: event.type,
      pos: event.pos,
      awardItem: AwardItem.generate(award ? [award] : []),
    });
    this.checkFarmGroundRed();
    this.checkFarmOtherLand();
  }

  getFarmList(): void {
    this.rpcOnce('careerRO', 'getFarmList', [], null);
  }

  refreshOtherLand(): void {
    this.rpcOnce('careerRO', 'refreshOtherLand', [], null);
  }

  /** Takes some of a ripe crop. A guard may wake: then it has to be won in a fight. */
  steal(profileId: number, pos: number): void {
    this.rpcOnce('careerRO', 'steal', [profileId, pos], `${profileId} ${pos}`);
  }

  private setFarmList({ farms, areaFarms }: Farms) {
    this.answered('getFarmList');
    this.info.setOtherFarms(farms, areaFarms);
    this.checkFarmOtherLand();
    this.notify('FARM_OPEN_OTHER_LIST');
  }

  private setFarmListRefresh(farms: Farms) {
    this.answered('refreshOtherLand');
    this.setFarmList(farms);
  }

  private setHelpEvent({ farmEventVO, awardItem }: EventEnd) {
    this.answered('helpEvent');
    this.endEvent(farmEventVO.profileId ?? 0, farmEventVO, awardItem);
  }

  private setOtherLandUpdate(record: OtherLandRecord) {
    this.setOtherLands([record]);
  }

  /** A theft leaves the plant there. */
  private setOtherLandReap(records: OtherLandRecord[]) {
    this.setOtherLands(records.map((record) => (record.stealNum ? record : wholeLand(record))));
  }

  private setOtherLands(records: OtherLandRecord[]) {
    for (const record of records) {
      const land = this.info.getLand(record.profileId, record.pos);
      land?.change(record);
    }
    this.checkFarmOtherLand();
  }

  private setOtherLandEventUpdate(event: LandEvent & { profileId: number }) {
    const land = this.info.getFarmOtherLand(event.profileId)?.farmLandMap[event.pos];
    land?.setEvent(event);
    land?.update();
    this.checkFarmOtherLand();
  }

  private setSteal({ targetId, farmLand, isFight, awardItem }: Theft) {
    this.answered('steal');
    const land = this.info.getFarmOtherLand(targetId)?.farmLandMap[farmLand.pos];
    land?.change(farmLand);
    this.checkFarmOtherLand();
    if (isFight) this.info.fightAward = [awardItem];
    else AwardResultView.alert({ awardList: [awardItem] });
  }

  /** Whoever never met the guard would lose what he has stolen. */
  private findGuard() {
    if (this.isTheftUnheard) this.getService(FightService).findFight();
    this.isTheftUnheard = false;
  }

  /** The guard has caught the thief. What he has taken is his if he beats the guard. */
  private fightEnd(record: FightRecord) {
    const { fightAward } = this.info;
    this.info.fightAward = null;
    if (fightAward && record.isWin()) AwardResultView.alert({ awardList: fightAward });
  }

  private checkFarmOtherLand() {
    const { otherFarmList, areaOtherFarmList } = this.info;
    for (const farm of [...otherFarmList, ...areaOtherFarmList]) {
      const has = (test: (land: FarmLand) => boolean) => farm.farmLandList.some(test);
      farm.setFlag(
        FarmOtherLand.FLAG_STEAL,
        has((land) => land.canSteal()),
      );
      farm.setFlag(
        FarmOtherLand.FLAG_WATER,
        has((land) => land.hasEventByType(FarmEvent.DROUGHT)),
      );
      farm.setFlag(
        FarmOtherLand.FLAG_WORM,
        has((land) => land.hasEventByType(FarmEvent.WORMS)),
      );
    }
  }

  private checkFarmPrompt() {
    const isDue = this.info.farmLandList.some((land) => land.canReap() && !land.prompted);
    if (isDue === GameData.promptData.hasPrompt(RIPE_PROMPT)) return;
    if (isDue) GameData.promptData.addPrompt(RIPE_PROMPT, () => this.alertTip());
    else GameData.promptData.removePrompt(RIPE_PROMPT);
  }

  private alertTip() {
    const news = new AlertContext(
      '大俠您菜地的作物已經成熟了，快去收菜吧！',
      () => this.reapPrompt(true),
      () => this.reapPrompt(false),
      'center',
    );
    AlertView.alert(Object.assign(news, { title: '作物收穫通知', yesLabel: '前往', singleton: true }));
  }

  private reapPrompt(isGoing: boolean) {
    for (const land of this.info.farmLandList) {
      if (!land.canReap()) continue;
      land.prompted = true;
      land.update();
    }
    this.checkFarmPrompt();
    if (isGoing) this.getService(FeatureService).openFeature(FeatureId.FARM);
  }

  sellFarm(itemIds: number[]): void {
    this.rpcOnce('careerRO', 'sellFarm', [itemIds], null);
  }

  activePlantPhoto({ id }: PlantPhotoTemplate): void {
    this.rpcOnce('careerRO', 'activePlantPhoto', [id]);
  }

  receiveFarmerLevelAward(level: number): void {
    this.rpcOnce('careerRO', 'receiveFarmerLevelAward', [level]);
  }

  private setFarmSellSucc() {
    this.answered('sellFarm');
  }

  private setPlantPhotoActiveSucc(plantId: number) {
    this.answered('activePlantPhoto', plantId);
    if (this.info.plantActived.includes(plantId)) return;
    this.info.plantActived.push(plantId);
    this.info.update();
    this.notify('FARM_PLANT_PHOTO_ACTIVE_SUCC', plantId);
    this.checkFarmerTip();
    this.showPhotoAward(ConstantTemplate.getAwardItem(PHOTO_AWARD));
  }

  private setFarmerLevelReceived(level: number) {
    this.answered('receiveFarmerLevelAward', level);
    this.info.levelAwardReceiveds.push(level);
    this.updateLevelAward();
  }

  private updateFarmerInfo(record: FarmerRecord) {
    this.info.change(record);
    this.setFarmerRecordTime(record.recordTime);
    this.updateLevelAward();
  }

  getFarmerRecordLog(): void {
    this.rpc('careerRO', 'getFarmerRecordLog');
  }

  /** What has happened on the player's farm. */
  getFarmPlantLog(): void {
    this.rpc('careerRO', 'getFarmPlantLog');
  }

  private setFarmPlantLogList(logs: FarmPlantLog[] = []) {
    this.info.farmPlantLogList = logs;
    this.info.update();
  }

  private setFarmPlantLog(log: FarmPlantLog) {
    this.setFarmPlantLogList([log, ...this.info.farmPlantLogList]);
  }

  private setPlantRecordUpdate({ templateId, reap, count }: { templateId: number; reap: number; count: number }) {
    this.info.plantReapInfo[templateId] = reap;
    this.info.plantCountInfo[templateId] = count;
    this.notify('FARM_PLANT_RECORD_UPDATE', templateId);
    this.checkFarmerTip();
  }

  private setFarmLog(logs: FarmRecordLog[] = []) {
    this.info.farmRecordLogs = logs;
    this.notify('FARM_LOG_GET_SUCC');
  }

  private setFarmerRecordTime(time: number) {
    this.info.farmRecordLogTip = time > GameData.getLocalNumber(LOG_TIME);
    this.checkFarmerTip();
  }

  checkFarmerTip(): void {
    this.checkFarmerInfoRed();
    this.checkFarmPhotoRed();
    this.checkFarmGroundRed();
    GameData.featureData.getFeature(LOG).setTipNum(Number(this.info.farmRecordLogTip));
  }

  protected updateLevelAward() {
    if (!GameData.featureData.isFeatureOpen(FeatureId.FARMER)) return;
    this.setLevelAwards(GameConfig.getSheetList('farmerLevel', 'level'));
    this.checkFarmerTip();
    this.checkFarmLandUpgrade();
  }

  /** Marks the plots that can be unlocked or upgraded. */
  private checkFarmLandUpgrade() {
    const { level: own } = GameData.careerData.getCareerByType(CareerType.FARMER)!;
    for (const { id, level } of GameConfig.getSheetList('farmLand', 'id')) {
      const land = this.info.getOwnLand(id);
      land.setFlag(FarmLand.FLAG_UNLOCK, land.isLocked() && land.preUnlock() && own >= level);
      land.setFlag(FarmLand.FLAG_UPGRADE, !land.isLocked() && !!land.getNextUpgrade());
    }
  }

  private checkFarmerInfoRed() {
    if (!GameData.featureData.isFeatureOpen(INFO)) return;
    const count = this.countLevelAwards();
    const crops = GameData.itemData
      .getItemPack(STORE)
      .getItemList()
      .filter((item) => item.getTemplate().category !== SEEDS);
    const isFull = crops.reduce((sum, { num }) => sum + num, 0) > MANY_CROPS;
    this.info.setFlag(CareerInfo.FLAG_FULL, isFull);
    this.notify('FARM_LEVEL_AWARD_REFRESH');
    GameData.featureData.getFeature(INFO).setTipNum(count + Number(isFull));
  }

  private checkFarmPhotoRed() {
    if (!GameData.featureData.isFeatureOpen(FeatureId.FARM_ALBUM)) return;
    const count = this.countPhotos(GameConfig.getSheetList('plantPhoto', 'id'));
    GameData.featureData.getFeature(FeatureId.FARM_ALBUM).setTipNum(count);
  }

  /** Runs each second: crops ripen, and events begin, by time alone. */
  private checkFarmGroundRed() {
    if (!GameData.featureData.isFeatureOpen(FeatureId.FARM)) return;
    const isDue = this.info.farmLandList.some((land) => land.canReap() || land.hasEvent());
    GameData.featureData.getFeature(FeatureId.FARM).setTipNum(Number(isDue));
  }
}

const eventKey = ({ profileId, pos, type }: { profileId: number; pos: number; type: number }) =>
  `${profileId} ${pos} ${type}`;
