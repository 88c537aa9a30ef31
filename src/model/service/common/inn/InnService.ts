/*
 * Ties the inn's services together and drives them. Once the feature is open and the room's map is
 * loaded, the floor is cleared, the listeners are registered and each tick is handed on to the
 * services in a fixed order. They share their state through GameData.innData, whose isRunning flag
 * keeps the start from happening twice in one session. Upgrades go the other way: a request is
 * sent, and its answer changes the level, refreshes the tips and opens what the new level brings.
 */
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES, PROPS } from '@/conf/goods';
import { INN_COPPER, InnFeature } from '@/conf/inn/InnConstants';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { type Goods, TipsView } from '@/core/ui';
import { loader } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { TrainService } from '@/model/service/common/career/TrainService';
import { InnUpgradeCmd } from '@/modules/common/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { InnDrawService } from './InnDrawService';
import { InnFurnitureService } from './InnFurnitureService';
import { InnGratuityService } from './InnGratuityService';
import { InnGrowthService } from './InnGrowthService';
import { InnGuestService } from './InnGuestService';
import { InnHawkingService } from './InnHawkingService';
import { InnQueueService } from './InnQueueService';
import { InnStaffService } from './InnStaffService';
import { InnTakeoutService } from './InnTakeoutService';
import { InnTillService } from './InnTillService';
import { InnVisitorService } from './InnVisitorService';
import { INN_RO, isQuestDone } from './room';

const UPGRADE_QUEST = 2813;

const [KIND_PROP, INN_SUPPLIES] = [3, 321];

declare module '@/core/mvc' {
  interface Answers {
    4331: { level: number; exp?: number; recipe?: number; awardItems: Goods[] };
  }
}

/**
 * The player's inn as a whole: it runs wherever he is, from the moment its map is here, and rises from level to level.
 * Each trade has a service of its own; this one wakes them, and is known to none of them.
 */
export class InnService extends Service {
  private readonly furniture = this.getService(InnFurnitureService);
  private readonly staff = this.getService(InnStaffService);
  private readonly queue = this.getService(InnQueueService);
  private readonly guests = this.getService(InnGuestService);
  private readonly visitors = this.getService(InnVisitorService);
  private readonly gratuities = this.getService(InnGratuityService);
  private readonly till = this.getService(InnTillService);
  private readonly growth = this.getService(InnGrowthService);
  private readonly hawking = this.getService(InnHawkingService);
  private readonly draws = this.getService(InnDrawService);
  private readonly takeouts = this.getService(InnTakeoutService);

  override onRegister() {
    super.onRegister();
    this.onRpc(4331, this.setLevelUpgrade);
    // The event itself says that the feature is open, so the flag spares loadMap from relying on
    // isFeatureOpen at this moment.
    this.onFeatureOpen(InnFeature.INN, () => this.loadMap(true));
  }

  override onInitialize() {
    super.onInitialize();
    CallLater.add(this, this.loadMap);
  }

  override onUninitialize() {
    super.onUninitialize();
    // Without this the next login would find the inn still running, and init would return before
    // it cleared the floor and placed everybody anew.
    GameData.innData.isRunning = false;
  }

  /** Fetches the room's map, and opens for business if the feature is open. `openFeature`: it has just opened. */
  loadMap(openFeature = false): void {
    const { scene } = GameData.innData;
    if (!scene || !(openFeature || GameData.featureData.isFeatureOpen(InnFeature.INN))) return;
    // With the map at hand the inn starts at once. Otherwise the load ends in onMapLoaded, which
    // comes back here with the same flag and then takes this branch.
    if (scene.map) this.init();
    else loader.load(scene.getMapUrl(), () => this.onMapLoaded(openFeature), null, 'json');
  }

  /**
   * Only asks. The level stays as it is until the answer 4331 reaches setLevelUpgrade. The highest
   * level is ruled out first, so that a player who can rise no further isn't sent to a quest.
   */
  upgradeInnLevel(): void {
    const quest = ConstantTemplate.getIntValue(UPGRADE_QUEST);
    if (!GameData.innData.inn.getTemplate()?.getNextTemplate()) TipsView.showAlert('已升到最高等級');
    else if (isQuestDone(quest)) this.rpcStep(INN_RO, 'upgradeInnLevel');
    else {
      const { name } = GameConfig.getQuestsTemplate(quest)!;
      TipsView.showAlert(GameResource.fill('完成主線【{0}】後才能升級', name));
    }
  }

  /** A map that didn't come is asked for again when the player goes to the inn, and at his next login. */
  private onMapLoaded(openFeature: boolean) {
    // The map is checked before loadMap is called again: after a failed load it would start the
    // next one right away, and so on without end. The player may also have left while the map was
    // on its way.
    if (GameData.inited && GameData.innData.scene?.map) this.loadMap(openFeature);
  }

  private init() {
    const { innData, itemData } = GameData;
    // loadMap may be called any number of times, at login, when the feature opens or from
    // elsewhere. Only the first call gets past here, so the listeners below are registered once
    // and guests on the floor aren't cleared away.
    if (innData.isRunning) return;
    innData.isRunning = true;
    DateUtil.onTimer(this, this.onTimer);
    DateUtil.onMinute(this, this.onMinute);
    DateUtil.onDaily(this, this.onDaily);
    DateUtil.onRoleFrame(this, this.onFrame);
    itemData.getDefaultItem(INN_COPPER).onUpdate(this, this.onCurrencyUpdate);
    itemData.getItemPack(CURRENCIES).onUpdate(this, this.onCurrencyUpdate);
    itemData.getItemPack(PROPS).onCategoryUpdate(this, this.onSupplies, KIND_PROP, [INN_SUPPLIES]);

    // The floor has to be cleared before anything is placed, because this also empties the lists
    // of waiters and guests that the following steps work with.
    this.clearFloor();
    innData.initChairPolygon();
    this.guests.checkInnTable();
    this.furniture.checkPointAvailable();
    this.furniture.checkPointAssets();
    this.staff.refreshStaffAssets();
    this.visitors.placeVisitors();
    // Run by hand once, so that the room and the tips are right from the start and don't wait for
    // the first second, minute or change of currency.
    this.onTimer();
    this.onMinute();
    this.onCurrencyUpdate();
    this.staff.checkProfessionTip();
    this.staff.checkProfessionWarriorList();
  }

  /** The server has forgotten the guests of the last connection, too. */
  private clearFloor() {
    const { innData } = GameData;
    const scene = innData.scene!;
    for (const { id } of scene.playerList) scene.playerExit(id);
    for (const point of scene.pointList) for (const { id } of point.playerList) point.playerExit(id);
    scene.initPoints();
    // The queue and the waiting list go together with the room's players. A guest left in queueDic
    // would keep his place, and those behind him could not move up into it.
    Object.assign(innData, { queueDic: {}, waitGuestList: [], guideGuest: null, manager: null, waiterList: [] });
    // Counts as if a guest had just been asked for, so a full pause passes before the first
    // request. With 20 seconds between guests, it goes out 20 seconds after the start.
    innData.inn.guestRefreshTime = DateUtil.now();
  }

  /**
   * Those who queue move up 100 to 300 ms after one another. Checked only once a second, several
   * of them would set off together.
   */
  private onFrame() {
    this.queue.checkQueueOrderList();
  }

  /** Each second. Whoever has just come in is looked after at once, so guests follow the queue. */
  private onTimer() {
    this.queue.doCheckRefreshGuest();
    this.queue.checkWaitGuest();
    // Called directly and not through checkGuestStatus, which would put it off until later. The
    // waiters come after it; an order they take sets the guest's checkTime to 0 and asks for
    // another check.
    this.guests.doCheckGuestStatus();
    this.guests.waiterGuard();
    this.furniture.checkFurnitureUpgrade();
    this.visitors.checkMagicNpc();
    this.visitors.doCheckNpcExit();
    this.gratuities.checkGratuity();
    this.visitors.checkPromptFlag();
  }

  private onMinute() {
    this.till.checkFurnitureAward();
    this.visitors.checkFeastNpc();
    // As hawking wears off there is room for another shout.
    this.hawking.checkInnYaoheTip();
  }

  private onDaily() {
    this.draws.onDaily();
    this.hawking.checkInnYaoheTip();
  }

  /**
   * Also called at the start and after an upgrade, since these tips depend on more than the
   * currencies.
   */
  private onCurrencyUpdate() {
    this.till.checkInnInfoTip();
    this.growth.checkRecipeTip();
    this.growth.checkGradeTip();
    this.furniture.checkFurnitureTip();
  }

  private onSupplies() {
    this.furniture.checkFurnitureTip();
  }

  private setLevelUpgrade({ level, exp = 0, recipe, awardItems }: Answers[4331]) {
    // Ends the pending request first, so that the next upgrade can be asked for.
    this.answered('upgradeInnLevel');
    const { innData, featureData } = GameData;
    const { inn } = innData;
    // The new level has to be in place before checkOpenFeature and the tips below look at it. An
    // answer without exp sets it to 0, so nothing is carried over from the old level.
    inn.setData({ level, exp });
    innData.checkOpenFeature();
    // A dish that comes with the level starts at level 1; an answer without one leaves the known
    // recipes alone.
    if (recipe) inn.recipeInfo[recipe] = 1;
    InnUpgradeCmd.start({ level, exp, recipe, awardItems: AwardItem.generate(awardItems) });
    this.onCurrencyUpdate();
    inn.update();
    innData.update();
    featureData.openFeatureList();
    this.hawking.checkInnYaoheTip();
    this.takeouts.checkTakeoutTip();
    this.getService(TrainService).checkTrainRed();
  }
}
