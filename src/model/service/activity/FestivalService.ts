/*
 * Runs the events of the festival and dresses the hall and its features in the festival's icons.
 * `followed` ties the start and stop of an activity to its event, `askForFestival` brings
 * everything up to date at once, and `onDaily` and the timer repeat what depends on the day or the
 * hour. `onInitialize` puts its watches in place before it asks for data. The flag `wasHallOpen`
 * links the login to a later opening of the hall, so that the full round is run again then, but
 * not with each change of the hall.
 */
import { LightenTemplate } from '@/conf/activity/LightenTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { FestivalWalks } from './festival/FestivalWalks';

const HALL = 5018;

/**
 * Numbers of item packs. For packs 2 and 23 the kinds and categories below narrow down which
 * changes are heard of; pack 24 is watched as a whole.
 */
const [PROPS, DISHES, DUMPLINGS] = [2, 23, 24];
const [PROP_KIND, DISH_KIND] = [3, 22];
const [FESTIVAL_GOODS, FESTIVAL_DISHES] = [362, 2203];
const [DUMPLING_SKIN, GOLDEN_HAMMER] = [34000015, 34000016];
/** The dishes that still earn a gift today. */
const DISH_GIFTS = 2166;

/**
 * The festival that is on. Its events come and go as activities, most of them with a tab of the festival hall. Each family of
 * events is a link in `festival/`; this one says when they act.
 */
export class FestivalService extends FestivalWalks {
  /** By activity. */
  private readonly followed: Record<number, { start?(): void; stop?(): void }> = {
    6001: {
      // The data is set up before the check that counts on it. The other starts with two steps
      // keep this order.
      start: () => {
        this.initFestivalSevenLoginData();
        this.checkFestivalSevenLogin();
      },
      // Drops no data; the check alone is run again now that the activity is over.
      stop: () => this.checkFestivalSevenLogin(),
    },
    6002: { start: () => this.getFestivalCollectionData() },
    6003: { start: () => GameData.festivalShopData.checkActivity() },
    6004: {
      start: () => {
        this.getGiftTemplate();
        this.checkFestivalGift();
      },
      stop: () => this.checkFestivalGift(),
    },
    6005: { start: () => this.getFestivalLuckyData() },
    6006: {
      start: () => {
        this.getLightenTemplate();
        this.checkFestivalLighten();
      },
      stop: () => this.checkFestivalLighten(),
    },
    6008: { start: () => this.checkRemoveFloorTip(), stop: () => this.resetFestivalRemoveFloor() },
    6009: {
      start: () => {
        this.getSnowManStageList();
        this.checkSnowMan();
      },
      stop: () => this.resetSnowMan(),
    },
    6010: { start: () => this.resetFestivalSuppleData() },
    6011: { start: () => this.getFestivalExchangeData() },
    6012: { start: () => this.checkAirWarTip(), stop: () => this.checkAirWarTip() },
    6013: { start: () => this.resetFestivalDumpling(), stop: () => this.clearFestivalDumplingNpc() },
    6014: { start: () => this.resetGoldenEggData() },
    6015: {
      start: () => {
        this.initFestivalThreeLoginData();
        this.checkFestivalThreeLogin();
      },
      stop: () => this.checkFestivalThreeLogin(),
    },
    6016: {
      start: () => {
        this.getSpecialGiftTemplate();
        this.checkFestivalSpecialGift();
      },
      stop: () => this.checkFestivalSpecialGift(),
    },
    6017: { start: () => this.resetMerchantList() },
    6018: { start: () => this.getFestivalMoneyData(), stop: () => this.setFestivalMoneyData(null) },
    6019: { start: () => this.resetMonsterData(), stop: () => this.finishMonster() },
    6020: {
      start: () => {
        this.getTreeStageList();
        this.checkTree();
      },
      stop: () => this.resetTree(),
    },
    6021: { start: () => this.getFestivalWalkData(), stop: () => this.expireFestivalWalks() },
  };

  /**
   * Tells whether the hall was open at the last full round. Once true it stays so until the next
   * `onInitialize`, so `checkHall` acts only on the step from closed to open.
   */
  private wasHallOpen = false;

  override onRegister() {
    super.onRegister();
    // The festival can change while the features are on show, so their watchers are told; the
    // round in `askForFestival` sets the icons without telling them.
    this.onNotify('FESTIVAL_CHANGE', () => this.updateFestival(true));
    this.onNotify('ACTIVITY_START', this.onActivityStart);
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
    // A new level may open the hall. The hall's own record is watched as well, for an opening that
    // comes without one.
    this.onNotify('PROFILE_LEVEL_UP', this.checkHall);
  }

  override onInitialize() {
    super.onInitialize();
    this.getMerchantData();
    const { itemData } = GameData;
    // Heard only for kind 3 and category 362, so other goods in the pack do not set off the check.
    itemData.getItemPack(PROPS).onCategoryUpdate(this, this.onFestivalItemChange, PROP_KIND, [FESTIVAL_GOODS]);
    itemData.getItemPack(DISHES).onCategoryUpdate(this, this.checkFestivalSuppleBagTip, DISH_KIND, [FESTIVAL_DISHES]);
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    // Comes after the watches above, so that a change it brings about is noticed.
    this.askForFestival();
    DateUtil.onDaily(this, this.onDaily);
    DateUtil.onTimer(this, this.checkFestivalTime);
    DateUtil.onDaily(this, this.onDailyFestivalLucky);
    DateUtil.onDaily(this, this.onDailyFestivalFortune);
    this.onDaily();
  }

  override onUninitialize() {
    const { itemData } = GameData;
    itemData.getItemPack(PROPS).offCategoryUpdate(this, this.onFestivalItemChange);
    itemData.getItemPack(DISHES).offCategoryUpdate(this, this.checkFestivalSuppleBagTip);
    // Relies on `getWatched` giving the same records and methods as in `onInitialize`.
    for (const [data, check] of this.getWatched()) data.offUpdate(this, check);
    DateUtil.offDaily(this, this.onDaily);
    DateUtil.offTimer(this, this.checkFestivalTime);
    DateUtil.offDaily(this, this.onDailyFestivalLucky);
    DateUtil.offDaily(this, this.onDailyFestivalFortune);
    super.onUninitialize();
  }

  /** Brings all events up to date: at the login, and when the hall opens to the player. */
  private askForFestival() {
    // Noted before the rest, so that an update of the hall during this round does not make
    // `checkHall` begin another.
    this.wasHallOpen = GameData.featureData.isFeatureOpen(HALL);
    // Fetched only while the activity is on; a later start fetches it through entry 6006 of
    // `followed`.
    if (GameData.activityData.isActivityRunning(LightenTemplate.ACTIVITY)) this.getLightenTemplate();
    // No one is told of the icons here; they are merely set for whoever reads the features
    // afterwards.
    this.updateFestival(false);
    this.getFestivalCollectionData();
    this.checkFestivalTime();
    this.checkFestivalSevenLogin();
    this.checkFestivalThreeLogin();
    this.checkSnowMan();
    this.checkTree();
    this.checkFestivalCollection();
    this.checkRemoveFloorTip();
    this.checkAirWarTip();
    this.checkFestivalSuppleBagTip();
    this.getFestivalSuppleList();
    this.getFestivalExchangeData();
    this.getSnowManStageList();
    this.getTreeStageList();
    this.getFestivalDumplingData();
    this.checkFestivalDumplingTip();
    this.getGoldenEggData();
    this.getFestivalMoneyData();
    this.getMonsterExchangeData();
    this.getMonsterStageAwardData();
    this.getMonsterTotalAwards();
    this.getMonsterAttData();
    this.checkMonster();
    this.getFestivalWalkData();
  }

  private onDaily() {
    this.onDailySevenLogin();
    this.onDailyThreeLogin();
    // The gifts are fetched again for the new day before their checks below. At the login this
    // follows `askForFestival`, so some checks run twice, on purpose or not at no cost to their
    // order.
    this.getGiftTemplate();
    this.getSpecialGiftTemplate();
    this.getMonsterGift();
    this.getGoldenEggGift();
    this.checkFestivalGift();
    this.checkFestivalSpecialGift();
    this.checkFestivalLighten();
    this.checkRemoveFloorTip();
    this.checkAirWarTip();
    this.checkFestivalSuppleTip();
    this.checkFestivalSuppleBagTip();
    this.refreshAllDumplingNpc();
    this.checkFestivalDumplingTip();
    this.checkFestivalMoneyTip();
    this.checkFestivalLuckyTip();
    this.checkFestivalWalk();
  }

  /** The hall shows as late as the last of its open tabs. Some red dots follow the time of day. */
  private checkFestivalTime() {
    const hall = GameData.featureData.getFeature(HALL);
    // A closed hall needs neither a time nor the two tips; the round that follows its opening
    // comes back here.
    if (!hall.open) return;
    // The time is only ever raised. With the hall at 100 and open tabs at 80 and 150, the first is
    // passed over and the second sets 150.
    for (const { showTime } of hall.openChildren) if (showTime > hall.showTime) hall.setShowTime(showTime);
    this.checkFortuneTip();
    this.checkFestivalLuckyTip();
  }

  /** Gives the hall and the events the icons of the festival that is on. */
  private updateFestival(tells: boolean) {
    const { featureData, globalInfo } = GameData;
    // Without a festival the icons stay as they are.
    if (globalInfo.festival <= 0) return;
    for (const { id, icon, activity } of GameConfig.getSheetList('feature', 'id')) {
      // The hall is taken by its id; another feature counts only if the template of its activity
      // is marked as part of a festival.
      if (id !== HALL && !GameConfig.getActivityTemplate(activity)?.festival) continue;
      const feature = featureData.getFeature(id);
      // The last part of the name gives way to the linkage: `5018_newyear` with `midautumn`
      // becomes `5018_midautumn`. The name comes from the sheet and not from the feature, so one
      // change of festival does not build on another.
      feature.icon = [...icon.split('_').slice(0, -1), globalInfo.festivalLinkage].join('_');
      if (tells) feature.update();
    }
  }

  /** It opens with a level, or when the server says so afterwards. */
  private checkHall() {
    if (!this.wasHallOpen && GameData.featureData.isFeatureOpen(HALL)) this.askForFestival();
  }

  private onActivityStart({ data: { id } }: Notice<'ACTIVITY_START'>) {
    // Done for every activity, before its own start, as a tab that has just opened may show later
    // than the hall does.
    this.checkFestivalTime();
    this.followed[id]?.start?.();
  }

  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>) {
    // A stop that is told late must not drop what the profile has brought of the next run.
    if (!activity.isRunning()) this.followed[activity.id]?.stop?.();
  }

  private getWatched(): [data: Updater, check: () => void][] {
    // Needed at both ends of the service's life, so the pairs must not depend on what has happened
    // in between.
    const { profile, itemData, featureData } = GameData;
    return [
      [featureData.getFeature(HALL), this.checkHall],
      [profile.getCd(DISH_GIFTS), this.checkFestivalSuppleBagTip],
      [itemData.getItemPack(DUMPLINGS), this.checkFestivalDumplingTip],
      [itemData.getDefaultItem(DUMPLING_SKIN), this.checkFestivalDumplingTip],
      [itemData.getDefaultItem(GOLDEN_HAMMER), this.refreshGoldenEgg],
    ];
  }
}
