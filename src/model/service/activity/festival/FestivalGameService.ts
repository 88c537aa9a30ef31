/*
 * Carries two festival games, the tiles and the air war, between the server and the pages. Both
 * follow one pattern: a record is fetched or advanced, the day's award is taken, and a ranking is
 * shown on request. Answers are stored in GameData.festivalData.games before the pages are
 * notified or opened, since those read from there. The dot on each game's tab comes from checkTip,
 * which needs the activity's state and whether today's award is taken.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { AwardResultView, type Goods } from '@/core/ui';
import type { AirWarRecord } from '@/model/meta/festival/FestivalAirWar';
import type { GameRankRecord } from '@/model/meta/festival/FestivalGameRank';
import { FestivalRemoveFloor, type RemoveFloorRecord } from '@/model/meta/festival/FestivalRemoveFloor';
import { GameData } from '@/model/meta/GameData';
import { FestivalAirWarRankCmd, FestivalRemoveFloorCmd, FestivalRemoveFloorRankCmd } from '@/modules/activity/commands';
import { DateUtil } from '@/utils/DateUtil';
import { FestivalEventService, REMOTE } from './FestivalEventService';

/**
 * A pair for checkTip: the activity that must be running, and the feature whose tab bears the dot.
 */
const TILES = { activity: ActivityId.FESTIVAL_REMOVE_FLOOR, feature: 501807 };
const AIR_WAR = { activity: ActivityId.FESTIVAL_AIR_WAR, feature: FeatureId.FESTIVAL_AIR_WAR };

declare module '@/core/mvc' {
  interface Answers {
    66001: AirWarRecord;
    66002: Goods[]; // the day's award for a flight
    66003: GameRankRecord;
    66011: RemoveFloorRecord;
    66012: RemoveFloorRecord; // a game begins
    66013: RemoveFloorRecord; // a level was passed: the next one
    66014: Goods[]; // the day's award for a game
    66015: GameRankRecord;
  }
  interface Notifications {
    FESTIVAL_AIR_WAR_DATA: undefined;
    FESTIVAL_REMOVE_FLOOR_DATA: undefined;
    /** What the button of the tile game's page does has changed. */
    FESTIVAL_REMOVE_FLOOR_REFRESH_BTN: undefined;
    FESTIVAL_REMOVE_FLOOR_PASSED: undefined;
  }
}

/** The games of the festival: tiles, and the air war. */
export class FestivalGameService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(66001, this.setAirWarData);
    this.onRpc(66002, this.setAirWarAward);
    this.onRpc(66003, this.setAirWarRankData);
    this.onRpc(66011, this.setRemoveFloorData);
    this.onRpc(66012, this.startRemoveFloor);
    this.onRpc(66013, this.setPassRemoveFloor);
    this.onRpc(66014, this.setGameAward);
    this.onRpc(66015, this.setRemoveFloorRankData);
    // At the end the tile game loses its record, while the air war keeps its own and just has its
    // dot rechecked.
    this.onActivity(TILES.activity, { start: this.checkRemoveFloorTip, stop: this.resetFestivalRemoveFloor });
    this.onActivity(AIR_WAR.activity, { start: this.checkAirWarTip, stop: this.checkAirWarTip });
  }

  private get games() {
    return GameData.festivalData.games;
  }

  protected renew(): void {
    // Takes no data from the server; it merely works out both dots again from what is stored.
    this.checkRemoveFloorTip();
    this.checkAirWarTip();
  }

  protected override onDaily(): void {
    this.renew();
  }

  checkAirWarTip(): void {
    checkTip(AIR_WAR, this.games.hasTakenAirWarAward());
  }

  getFestivalAirWarData(): void {
    this.rpc(REMOTE, 'getFestivalAirWarData');
  }

  /** The player has won the point at which he stands. The server knows the token, too. */
  updateAirWarPoint(time: number, token: string): void {
    // setAirWarData ends this wait, with the same null in place of the time and the token.
    this.rpcOnce(REMOTE, 'updateAirWarPoint', [time, token], null);
  }

  finishFestivalAirWarGame(): void {
    // Sent with plain rpc: no handler here ends a wait for it.
    this.rpc(REMOTE, 'finishFestivalAirWarGame');
  }

  receiveFestivalAirWarGameAward(): void {
    this.rpcOnce(REMOTE, 'receiveFestivalAirWarGameAward');
  }

  getAirWarRankData(): void {
    this.rpcOnce(REMOTE, 'getAirWarRankData');
  }

  private setAirWarData(record: AirWarRecord) {
    // A won point is answered with a whole record, so its wait ends here and in no other handler.
    this.answered('updateAirWarPoint', null);
    this.games.getAirWar.setData(record);
    this.notify('FESTIVAL_AIR_WAR_DATA');
  }

  private setAirWarAward(awards: Goods[]) {
    this.answered('receiveFestivalAirWarGameAward');
    // Stamped from the client's clock before the dot is rechecked below; the answer itself brings
    // just the goods.
    this.games.airWarAwardTime = DateUtil.now();
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkAirWarTip();
    this.notify('FESTIVAL_AIR_WAR_DATA');
  }

  private setAirWarRankData(record: GameRankRecord) {
    const isAwaited = this.answered('getAirWarRankData');
    this.games.getAirWar.setRank(record);
    // The ranking is stored in either case, but its page opens just when the player has asked for
    // it.
    if (isAwaited) FestivalAirWarRankCmd.start();
  }

  checkRemoveFloorTip(): void {
    checkTip(TILES, this.games.hasTakenGameAward());
  }

  private resetFestivalRemoveFloor(): void {
    // With null here, the next record starts a fresh object, and a ranking that comes late is
    // dropped by setRemoveFloorRankData.
    this.games.removeFloor = null;
    this.checkRemoveFloorTip();
  }

  getFestivalRemoveFloorData(): void {
    this.rpc(REMOTE, 'getFestivalRemoveFloorData');
  }

  /** Begins a game at the level that the player has reached. */
  getFestivalRemoveFloorPoint(): void {
    this.rpcOnce(REMOTE, 'getFestivalRemoveFloorPoint');
  }

  /** The player has cleared this level. */
  passRemoveFloor(level: number): void {
    this.rpcOnce(REMOTE, 'passRemoveFloor', [level]);
  }

  receiveFestivalGameAward(): void {
    this.rpcOnce(REMOTE, 'receiveFestivalGameAward');
  }

  getRemoveFloorRankData(): void {
    this.rpcOnce(REMOTE, 'getRemoveFloorRankData');
  }

  private setRemoveFloorData(record: RemoveFloorRecord) {
    // Created with the first record and then kept, so a ranking that was set on it survives later
    // records of the same run.
    this.games.removeFloor ??= new FestivalRemoveFloor();
    this.games.removeFloor.setData(record);
    this.notify('FESTIVAL_REMOVE_FLOOR_DATA');
  }

  private startRemoveFloor(record: RemoveFloorRecord) {
    this.answered('getFestivalRemoveFloorPoint');
    // Stores the level and sends FESTIVAL_REMOVE_FLOOR_DATA before the page is started at the end,
    // so the page finds its record.
    this.setRemoveFloorData(record);
    // Set ahead of the notification, as the button's listeners react at once to the state they
    // find.
    this.games.festivalGameTime = DateUtil.now();
    this.notify('FESTIVAL_REMOVE_FLOOR_REFRESH_BTN');
    FestivalRemoveFloorCmd.start();
  }

  private setPassRemoveFloor(record: RemoveFloorRecord) {
    this.answered('passRemoveFloor');
    // Two notifications follow from one answer: first that the data is new, then that a level was
    // passed. By the second one the next level is already stored.
    this.setRemoveFloorData(record);
    this.notify('FESTIVAL_REMOVE_FLOOR_PASSED');
  }

  private setGameAward(awards: Goods[]) {
    this.answered('receiveFestivalGameAward');
    // Has to be set before both the dot and the button are renewed, or they would still see the
    // award as open.
    this.games.festivalGameAwardTime = DateUtil.now();
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkRemoveFloorTip();
    this.notify('FESTIVAL_REMOVE_FLOOR_REFRESH_BTN');
  }

  private setRemoveFloorRankData(record: GameRankRecord) {
    // Ends the wait before the early return below, so that it does not stay open when the run has
    // stopped in the meantime.
    const isAwaited = this.answered('getRemoveFloorRankData');
    const { removeFloor } = this.games;
    if (!removeFloor) return;
    removeFloor.setRank(record);
    if (isAwaited) FestivalRemoveFloorRankCmd.start();
  }
}

/** A game's tab has a dot until the day's award is taken. */
function checkTip({ activity, feature }: { activity: number; feature: number }, isTaken: boolean) {
  const waits = GameData.activityData.isActivityRunning(activity) && !isTaken;
  // The plus turns the boolean into a number: 1 while the activity runs and the award is open, 0
  // once it is taken or the activity has stopped.
  GameData.featureData.getFeature(feature).setTipNum(+waits);
}
