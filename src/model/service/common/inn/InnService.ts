import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES, PROPS } from '@/conf/goods';
import { COPPER_DRAW, INN_COPPER, InnFeature, JADE_DRAW, YAOHE_COUNTER, YAOHE_ITEM } from '@/conf/inn/InnConstants';
import type { Answers } from '@/core/mvc';
import { type Goods, GuideView, TipsView } from '@/core/ui';
import { type Fn, loader } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Inn } from '@/model/meta/inn/Inn';
import { type FurnitureRecord, InnData } from '@/model/meta/inn/InnData';
import { InnOfflineAward } from '@/model/meta/inn/InnOfflineAward';
import { AwardItem } from '@/model/meta/item/AwardItem';
import type { Fields, Updater } from '@/model/meta/Updater';
import { TrainService } from '@/model/service/common/career/TrainService';
import { InnUpgradeCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { InnGratuities } from './InnGratuities';
import { INN_RO } from './InnRoom';

const UPGRADE_QUEST = 2813;
const GUIDE_INCOME = 13601;

const [KIND_PROP, INN_SUPPLIES] = [3, 321];

/** Of anything but copper, furniture keeps what it makes in three days. */
const KEPT_MS = 3 * 86_400_000;

declare module '@/core/mvc' {
  interface Answers {
    4303: Fields<Inn>;
    /** Without `showFly` the player could carry no more copper. */
    4312: { furnitureList: FurnitureRecord[]; innVO: Fields<Inn>; showFly?: boolean };
    4330: number; // the inn's experience
    4331: { level: number; exp?: number; recipe?: number; awardItems: Goods[] };
    4332: number; // what lies in the till after an absence
    4335: Fields<InnOfflineAward>;
  }
  interface Notifications {
    /** The kind of income that was collected. */
    INN_INFO_AWARD_RECEIVE: number;
  }
}

/** The player's inn: it runs wherever he is, from the moment its map is here. This end of the chain keeps time and money. */
export class InnService extends InnGratuities {
  override onRegister() {
    super.onRegister();
    this.onRpc(4303, this.setInfoUpdate);
    this.onRpc(4312, this.setFurnitureAward);
    this.onRpc(4330, this.setExpUpdate);
    this.onRpc(4331, this.setLevelUpgrade);
    this.onRpc(4332, this.setOfflineCurrencyUpdate);
    this.onRpc(4335, this.setInnOfflineAward);
  }

  override onInitialize() {
    super.onInitialize();
    GameUtil.addCallLater(this, this.loadMap);
    this.checkPromptFlag();
  }

  override onUninitialize() {
    super.onUninitialize();
    if (!this.isRunning) return;
    DateUtil.offTimer(this, this.onTimer);
    DateUtil.offMinute(this, this.onMinute);
    DateUtil.offDaily(this, this.onDaily);
    DateUtil.offRoleFrame(this, this.onFrame);
    for (const [data, check] of this.getWatched()) data.offUpdate(this, check);
    GameData.itemData.getItemPack(PROPS).offCategoryUpdate(this, this.checkFurnitureTip);
    this.isRunning = false;
  }

  /** Fetches the room's map, and opens for business if the feature is open. `openFeature`: it has just opened. */
  loadMap(openFeature = false): void {
    const { scene } = GameData.innData;
    if (!scene || !(openFeature || GameData.featureData.isFeatureOpen(InnFeature.INN))) return;
    if (scene.map) this.init();
    else loader.load(scene.getMapUrl(), () => this.onMapLoaded(openFeature), null, 'json');
  }

  /** Collects one kind of income. */
  receiveFurnitureAward(kind: number): void {
    this.rpcOnce(INN_RO, 'receiveFurnitureAward', [kind]);
  }

  upgradeInnLevel(): void {
    const quest = ConstantTemplate.getIntValue(UPGRADE_QUEST);
    if (!GameData.innData.inn.getTemplate()?.getNextTemplate()) TipsView.showAlert('已升到最高等級');
    else if (this.isQuestDone(quest)) this.rpcOnce(INN_RO, 'upgradeInnLevel');
    else {
      const { name } = GameConfig.getQuestsTemplate(quest)!;
      TipsView.showAlert(GameResource.getResource('完成主線【{0}】後才能升級', name));
    }
  }

  checkInnInfoTip(): void {
    GameUtil.addCallLater(this, this.doCheckInnInfoTip);
  }

  checkFurnitureAward(): void {
    GameUtil.addCallLater(this, this.doCheckFurnitureAward);
  }

  /** A map that didn't come is asked for again when the player goes to the inn, and at his next login. */
  private onMapLoaded(openFeature: boolean) {
    if (GameData.inited && GameData.innData.scene?.map) this.loadMap(openFeature);
  }

  private init() {
    if (this.isRunning) return;
    this.isRunning = true;
    DateUtil.onTimer(this, this.onTimer);
    DateUtil.onMinute(this, this.onMinute);
    DateUtil.onDaily(this, this.onDaily);
    DateUtil.onRoleFrame(this, this.onFrame);
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    GameData.itemData.getItemPack(PROPS).onCategoryUpdate(this, this.checkFurnitureTip, KIND_PROP, [INN_SUPPLIES]);

    this.clearFloor();
    this.checkYaoheInterval();
    GameData.innData.initChairPolygon();
    this.checkInnTable();
    this.checkPointAvailable();
    this.checkPointAssets();
    this.refreshStaffAssets();
    this.placeVisitors();
    this.onTimer();
    this.onMinute();
    this.checkFurnitureTip();
    this.checkProfessionTip();
    this.checkInnInfoTip();
    this.checkGradeTip();
    this.checkRecipeTip();
    this.checkInnDrawTip();
    this.checkProfessionWarriorList();
  }

  /** The server has forgotten the guests of the last connection, too. */
  private clearFloor() {
    const { innData } = GameData;
    const scene = this.scene!;
    for (const { id } of scene.playerList) scene.playerExit(id);
    for (const point of scene.pointList) for (const { id } of point.playerList) point.playerExit(id);
    scene.initPoints();
    Object.assign(innData, { queueDic: {}, waitGuestList: [], guideGuest: null, manager: null, waiterList: [] });
    innData.inn.guestRefreshTime = DateUtil.now();
  }

  private getWatched(): [Updater, Fn][] {
    const { itemData, profile } = GameData;
    return [
      [itemData.getDefaultItem(INN_COPPER), this.onCurrencyUpdate],
      [itemData.getItemPack(CURRENCIES), this.onCurrencyUpdate],
      [itemData.getDefaultItem(YAOHE_ITEM), this.checkInnYaoheTip],
      [profile.getCd(YAOHE_COUNTER), this.checkInnYaoheTip],
      ...[JADE_DRAW, COPPER_DRAW].map((id): [Updater, Fn] => [profile.getCd(id), this.checkInnDrawTip]),
    ];
  }

  private onFrame() {
    this.checkQueueOrderList();
  }

  private onTimer() {
    this.doCheckRefreshGuest();
    this.checkWaitGuest();
    this.doCheckGuestStatus();
    this.waiterGuard();
    this.checkFurnitureUpgrade();
    this.checkMagicNpc();
    this.doCheckNpcExit();
    this.checkGratuity();
    this.checkPromptFlag();
  }

  private onMinute() {
    this.checkFurnitureAward();
    this.checkFeastNpc();
    // As hawking wears off there is room for another shout.
    this.checkInnYaoheTip();
  }

  /** The day's draws begin anew, also when the server's word of it leaves out the 0. */
  private onDaily() {
    this.setInfoUpdate({ drawStage: 0 });
    this.checkInnYaoheTip();
    this.checkInnDrawTip();
  }

  private onCurrencyUpdate() {
    this.checkInnInfoTip();
    this.checkRecipeTip();
    this.checkGradeTip();
    this.checkFurnitureTip();
  }

  private setInfoUpdate(fields: Fields<Inn>) {
    const { inn } = GameData.innData;
    inn.setData(fields);
    inn.update();
    this.checkInnInfoTip();
  }

  private setExpUpdate(exp: number) {
    this.setInfoUpdate({ exp });
  }

  private setOfflineCurrencyUpdate(currency: number) {
    this.setInfoUpdate({ currency });
  }

  private setInnOfflineAward(record: Fields<InnOfflineAward>) {
    const award = new InnOfflineAward();
    award.setData({ ...record, show: false });
    GameData.innData.offlineAward = award;
  }

  private setFurnitureAward({ furnitureList = [], innVO, showFly }: Answers[4312]) {
    this.answered('receiveFurnitureAward');
    const { innData, profile } = GameData;
    const { inn } = innData;
    inn.lastInnMoneyCount = inn.getCurrentMaxCurreny();
    for (const record of furnitureList) {
      const furniture = innData.furnitureMap[record.templateId];
      if (!furniture) continue;
      innData.lastFurnitureAward = furniture.award?.num ?? 0;
      // What was collected is gone, also when the record leaves it out.
      furniture.setData({ award: null, ...record });
      furniture.update();
    }
    this.setInfoUpdate({ currency: 0, receiveType: 0, ...innVO });
    if (!showFly) TipsView.showAlert('當前銅錢已達上限！');
    else if (inn.receiveType) this.notify('INN_INFO_AWARD_RECEIVE', inn.receiveType);
    if (!profile.simpleData.isGuideFinish(GUIDE_INCOME) && innData.addFlag(InnData.FLAG_INCOME_TAKEN))
      GuideView.check();
  }

  private setLevelUpgrade({ level, exp = 0, recipe, awardItems }: Answers[4331]) {
    this.answered('upgradeInnLevel');
    const { innData, featureData } = GameData;
    const { inn } = innData;
    inn.setData({ level, exp });
    innData.checkOpenFeature();
    if (recipe) inn.recipeInfo[recipe] = 1;
    InnUpgradeCmd.start({ level, exp, recipe, awardItems: AwardItem.generate(awardItems) });
    this.onCurrencyUpdate();
    inn.update();
    innData.update();
    featureData.openFeatureList();
    this.checkInnYaoheTip();
    this.checkTakeoutTip();
    this.getService(TrainService).checkTrainRed();
  }

  private doCheckInnInfoTip() {
    const { inn } = GameData.innData;
    const level = inn.getTemplate();
    const canRise = !!level?.getNextTemplate() && inn.exp >= level.exp && GameUtil.checkItemConsumeList(level.consumes);
    if (canRise) {
      inn.addFlag(Inn.FLAG_CAN_UPGRADE);
      GuideView.check();
    } else inn.removeFlag(Inn.FLAG_CAN_UPGRADE);
    GameData.featureData.getFeature(InnFeature.INCOME).setTipNum(Number(inn.checkShowTip()) + Number(canRise));
  }

  private doCheckFurnitureAward() {
    const { innData } = GameData;
    const now = DateUtil.now();
    for (const furniture of innData.furnitureList) {
      const { awardItem, awardTime = 0 } = furniture.getLevelTemplate() ?? {};
      const cycles = Math.floor((now - furniture.lastAwardTime) / awardTime);
      if (!awardItem || awardTime <= 0 || cycles < 1) continue;
      const most = awardItem.id === INN_COPPER ? Number.POSITIVE_INFINITY : (awardItem.num * KEPT_MS) / awardTime;
      const num = Math.floor(Math.min(most, awardItem.num * cycles + (furniture.award?.num ?? 0)));
      furniture.lastAwardTime = now;
      furniture.award = num > 0 ? AwardItem.createBy(awardItem.id, num) : null;
      furniture.update();
    }
    innData.checkFurnitureAward();
    this.checkInnInfoTip();
  }
}
