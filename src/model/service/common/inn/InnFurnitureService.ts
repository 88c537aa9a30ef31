/*
 * Carries the player's wishes about furniture and skins to the server and works the answers into
 * `innData`. A request goes out through one of the `rpc` variants; the handler registered for its
 * answer settles it, changes the model, notifies listeners and then refreshes the room points, the
 * till's award and the flags. The flags of pieces and skins are derived data: they are worked out
 * again from the whole model, and two feature dots are drawn from them. Nothing is changed in
 * advance of an answer, except marks of newness and the time of the last report.
 */
import { CHAIR_CATEGORY, InnFeature } from '@/conf/inn/InnConstants';
import { type Answers, isSettled, type Notice, Service } from '@/core/mvc';
import { AlertContext, GuideView, TipsView } from '@/core/ui';
import { askUnless, silencedThisLogin } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import { Furniture } from '@/model/meta/inn/Furniture';
import { FurnitureSkin } from '@/model/meta/inn/FurnitureSkin';
import { type FurnitureRecord, InnData, type SkinRecord } from '@/model/meta/inn/InnData';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { InnGuestService } from './InnGuestService';
import { InnTillService } from './InnTillService';
import { canAsk, INN_RO } from './room';

/**
 * Points of other types in the room are left alone by `changePoints`.
 */
const FURNITURE_POINT = 3;
/** An upgrade whose time is over is reported so often, until the server has ended it. */
const ASK_AGAIN_MS = 60_000;

declare module '@/core/mvc' {
  interface Answers {
    4308: SkinRecord; // a skin that is now active
    /** `changeSkin`: it wears the skin that came with the level. Under a timed upgrade only `upgradeFinishTime` has changed. */
    4309: FurnitureRecord & { changeSkin?: boolean };
    /** `changeSkin`: the room shows it. */
    4310: FurnitureRecord & { changeSkin?: boolean; changeAllSkin?: boolean };
    4314: FurnitureRecord[]; // all pieces that have taken a skin
    4317: FurnitureRecord[]; // bought
    4327: FurnitureRecord[]; // their timed upgrades have ended
  }
  interface Notifications {
    INN_FURNITURE_UNLOCK_SUCCESS: Furniture;
    /** The experience that an upgrade has brought, or the piece whose timed upgrade has ended. */
    INN_FURNITURE_UPGRADE: number | Furniture;
    INN_SKIN_ACTIVE: FurnitureSkin;
    INN_SKIN_UPDATE: undefined;
    INN_SKIN_UPDATE_ALL: { firstFtId: number; furnitureIds: number[] };
    INN_SKIN_UPDATE_BY_HAND: Furniture;
    INN_FURNITURE_VIEW_CLOSE: undefined;
    /** The player has seen the skins that fit this piece. */
    INN_FURNITURE_SKIN_TO_OLD: Furniture;
  }
}

/** The furniture: which pieces stand in the room, how good they are, and what they look like. */
export class InnFurnitureService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4308, this.setFurnitureSkinActive);
    this.onRpc(4309, this.setFurnitureUpgrade);
    this.onRpc(4310, this.setFurnitureSkinUpdate);
    this.onRpc(4314, this.setFurnitureSkinAllUpdate);
    this.onRpc(4317, this.setFurnitureActive);
    this.onRpc(4327, this.setFurnitureUpgradeFinish);
    this.onNotify('INN_FURNITURE_SKIN_TO_OLD', this.checkFurnitureSkinNew);
    this.onNotify('INN_FURNITURE_VIEW_CLOSE', this.checkFsAllChangeTip);
  }

  unLockFurniture(furnitureId: number): void {
    // Settled by `setFurnitureActive` under the same name and id; the two must match, or the
    // request would stay open.
    this.rpcOnce(INN_RO, 'unLockFurniture', [furnitureId]);
  }

  upgradeFurniture(furnitureId: number): void {
    // Settled by `setFurnitureUpgrade`, also when the answer merely starts a timed upgrade.
    this.rpcStep(INN_RO, 'upgradeFurniture', [furnitureId]);
  }

  activeFurnitureSkin(skinId: number): void {
    this.rpcOnce(INN_RO, 'activeFurnitureSkin', [skinId]);
  }

  changeFurnitureSkin(furnitureId: number, skinId: number): void {
    // Settled by `setFurnitureSkinUpdate` once an answer shows this very skin on this piece.
    this.rpcLast(INN_RO, 'changeFurnitureSkin', [furnitureId, skinId]);
  }

  /** Puts a skin on all pieces of its kind that the player owns, after a question that he can switch off. */
  onChangeAllFtSkin(skin: FurnitureSkin | null): void {
    if (!skin?.active) return;
    const { innData } = GameData;
    // Level 0 stands for a piece that is shown in the list but not owned.
    const owned = innData.getFtByCategory(skin.getTemplate().category).filter(({ level }) => level > 0);
    if (isSettled(owned.every((furniture) => furniture.skin === skin.templateId))) {
      TipsView.showAlert('此類傢俱均已使用該皮膚');
      return;
    }
    const change = () => {
      // Happens on a yes, not on the question: a skin that the player puts everywhere is no longer
      // news.
      skin.removeFlag(FurnitureSkin.FLAG_NEW);
      this.rpcLast(INN_RO, 'changeAllFurnitureSkin', [skin.templateId]);
    };
    const question = new AlertContext('是否將所有同類傢俱替換上此皮膚？', change, null, 'center');
    askUnless(silencedThisLogin(innData, 'loginFsAllChangeAlert'), question);
  }

  /** Shows the pieces that the player owns, and takes away the others. */
  checkPointAvailable(): void {
    const { innData } = GameData;
    this.changePoints((point) => {
      const furniture = innData.getFurnitureByPoint(point.id);
      // A piece that is owned still waits for the inn: with `innLevel` 5 it is hidden at level 4
      // and shows from level 5 on.
      const available = !!furniture && innData.inn.level >= furniture.getTemplate().innLevel;
      if (available === point.available) return false;
      point.available = available;
      return true;
    });
    // Runs even if no point has changed; without a room there is nothing to set up.
    innData.room?.setUpDisableLandTypes();
  }

  /** Dresses each piece that shows in its skin. */
  checkPointAssets(): void {
    const { innData } = GameData;
    this.changePoints((point) => {
      // A hidden point yields false here and is skipped, so `checkPointAvailable` has to run first
      // when a piece has just been bought.
      const skin = point.available && innData.getFurnitureByPoint(point.id)?.getSkinTemplate();
      if (!skin) return false;
      const assets = innData.furnitureCategoryMap[point.id] === CHAIR_CATEGORY ? skin.childAssets : skin.assets;
      // Returning false for the same assets spares the point an update and the room an event.
      if (assets === point.bodyAssets) return false;
      point.bodyAssets = assets;
      return true;
    });
  }

  /** What can be bought, raised or activated. */
  checkFurnitureTip(): void {
    CallLater.add(this, this.doCheckFurnitureTip);
  }

  /** Has the server end the upgrades whose time is over. */
  checkFurnitureUpgrade(): void {
    const now = DateUtil.now();
    // An example with an end at 100,000 and no report yet: at 131,000 the piece is due and is
    // reported. At 150,000 just 19,000 ms have passed since, so it waits; at 191,000 it is due
    // again. A finish time of 0 means that no upgrade is running.
    const due = GameData.innData.furnitureList.filter(
      ({ upgradeFinishTime, requestTime }) =>
        upgradeFinishTime > 0 && upgradeFinishTime < now && now - requestTime >= ASK_AGAIN_MS,
    );
    // Stands before the times are noted, so a moment when asking is impossible doesn't cost a
    // minute of waiting.
    if (!due.length || !canAsk()) return;
    for (const furniture of due) furniture.requestTime = now;
    // One request names all due pieces. Their levels stay as they are until
    // `setFurnitureUpgradeFinish` gets the answer.
    this.rpc(INN_RO, 'finishFurnitureUpgrade', [due.map(({ templateId }) => templateId)]);
  }

  /** While the room shows, it puts up the new piece itself, before the player's eyes. */
  private setFurnitureActive(records: Answers[4317]) {
    const { innData, uiStatus } = GameData;
    // All records enter the model before the first is announced, so a listener finds the whole
    // purchase there. A record for which `addFurniture` gives nothing is dropped.
    const bought = records.flatMap((record) => innData.addFurniture(record) ?? []);
    for (const furniture of bought) {
      this.answered('unLockFurniture', furniture.templateId);
      furniture.update();
      this.notify('INN_FURNITURE_UNLOCK_SUCCESS', furniture);
    }
    innData.update();
    this.getService(InnGuestService).checkInnTable();
    this.getService(InnTillService).checkFurnitureAward();
    this.checkFurnitureTip();
    if (uiStatus.isInInn) return;
    // Availability comes before assets, because a point that is still hidden would not be dressed.
    this.checkPointAvailable();
    this.checkPointAssets();
  }

  /**
   * `changeSkin` is split off, as it describes the answer and doesn't belong in the piece's data.
   */
  private setFurnitureUpgrade({ changeSkin, ...record }: Answers[4309]) {
    // Comes before the look-up, so that the request is settled even if the piece is not in the
    // map.
    this.answered('upgradeFurniture', record.templateId);
    const furniture = GameData.innData.furnitureMap[record.templateId];
    if (!furniture) return;
    // The 0 stands first so that the record can override it: an answer with a finish time starts
    // the clock, one without it leaves no upgrade running.
    furniture.change({ upgradeFinishTime: 0, ...record });
    this.onFurnitureChange();
    // A timed upgrade has just begun and has brought nothing yet; its notification comes with the
    // end.
    if (furniture.upgradeFinishTime) return;
    // One or the other: a new skin is announced without the experience. Without a level template
    // the number is 0.
    if (changeSkin) this.notify('INN_FURNITURE_UNLOCK_SUCCESS', furniture);
    else this.notify('INN_FURNITURE_UPGRADE', furniture.getLevelTemplate()?.expAward ?? 0);
  }

  private setFurnitureUpgradeFinish(records: Answers[4327]) {
    for (const record of records) {
      const furniture = GameData.innData.furnitureMap[record.templateId];
      if (!furniture) continue;
      // `requestTime` comes after the record so that nothing overrides it. Back at 0, it lets the
      // next timed upgrade be reported as soon as it is over.
      furniture.change({ upgradeFinishTime: 0, ...record, requestTime: 0 });
      this.notify('INN_FURNITURE_UPGRADE', furniture);
    }
    // Once for all records, since it goes through the whole room and all flags anyway.
    this.onFurnitureChange();
  }

  private setFurnitureSkinActive(record: Answers[4308]) {
    this.answered('activeFurnitureSkin', record.templateId);
    const skin = GameData.innData.furnitureSkinShowMap[record.templateId];
    if (!skin) return;
    skin.setData({ ...record, active: true });
    // Such a skin keeps the dot on the skins after its activation, until the furniture view
    // closes.
    if (skin.getTemplate().sellSkin) skin.addFlag(FurnitureSkin.FLAG_NEW);
    skin.update();
    this.notify('INN_SKIN_ACTIVE', skin);
    this.checkFurnitureTip();
  }

  private setFurnitureSkinUpdate({ changeSkin, changeAllSkin, ...record }: Answers[4310]) {
    const { templateId, skin } = record;
    // Piece and skin must both match: if the player has meanwhile picked another skin, the answer
    // to the earlier choice doesn't settle the later one.
    this.answeredWish('changeFurnitureSkin', ([id, wish]) => id === templateId && wish === skin, templateId);
    const furniture = this.dress(record);
    if (!furniture) return;
    this.onFurnitureChange();
    // The change is part of one for the whole kind, which has its own notification,
    // INN_SKIN_UPDATE_ALL.
    if (changeAllSkin) return;
    if (changeSkin) this.notify('INN_SKIN_UPDATE_BY_HAND', furniture);
    else this.notify('INN_SKIN_UPDATE');
  }

  private setFurnitureSkinAllUpdate(records: Answers[4314]) {
    // Holds when no record shows another skin, which is also true of an empty list.
    this.answeredWish('changeAllFurnitureSkin', ([wish]) => records.every(({ skin }) => skin === wish));
    // Pieces missing from the map give null in `dress` and are left out of the ids.
    const furnitureIds = records.flatMap((record) => this.dress(record)?.templateId ?? []);
    this.onFurnitureChange();
    if (furnitureIds.length) this.notify('INN_SKIN_UPDATE_ALL', { firstFtId: furnitureIds[0], furnitureIds });
  }

  /** Both skins show anew: one is worn now, and no longer new there. */
  private dress(record: FurnitureRecord): Furniture | null {
    const { furnitureMap, furnitureSkinShowMap: skins } = GameData.innData;
    const furniture = furnitureMap[record.templateId];
    if (!furniture) return null;
    // Has to be read before `setData`, which puts the new skin in its place.
    const before = skins[furniture.skin];
    furniture.setData(record);
    skins[furniture.skin]?.forget(furniture.templateId);
    // The old or the new skin may be missing from the map, hence the optional call.
    for (const data of [before, skins[furniture.skin], furniture]) data?.update();
    return furniture;
  }

  /** The room shows a skin that was put on before the player's eyes with its effect. */
  private onFurnitureChange() {
    this.checkPointAssets();
    this.getService(InnTillService).checkFurnitureAward();
    this.checkFurnitureTip();
  }

  private checkFurnitureSkinNew({ data: furniture }: Notice<'INN_FURNITURE_SKIN_TO_OLD'>) {
    // Without anything new there is no need to trouble the server.
    if (!furniture.hasFlag(Furniture.FLAG_NEW_SKIN)) return;
    this.rpc(INN_RO, 'cleanFurnitureNewSkinTip', [furniture.templateId]);
    // Done at once, without waiting for an answer. The flag on the piece itself goes with the
    // postponed check that follows.
    for (const skin of GameData.innData.furnitureSkinShowList) skin.forget(furniture.templateId);
    this.checkFurnitureTip();
  }

  /** Whoever leaves the furniture has seen the skins that were new. */
  private checkFsAllChangeTip() {
    for (const skin of GameData.innData.furnitureSkinShowList) skin.removeFlag(FurnitureSkin.FLAG_NEW);
    // Called directly rather than through `checkFurnitureTip`, so the dot is right as soon as the
    // notification returns.
    this.checkInnFtSkinTip();
  }

  private doCheckFurnitureTip() {
    this.updateInnFurnitureFlag();
    this.updateInnFtSkinFlag();
  }

  private updateInnFurnitureFlag() {
    const { innData } = GameData;
    for (const furniture of innData.furnitureShowList) {
      const { level, templateId } = furniture;
      const { category } = furniture.getTemplate();
      const skins = innData.getSkinListByFurniture(category);
      // The best piece speaks for its kind, so FLAG_SKIN_TO_ACTIVATE comes out the same on each
      // piece of a category, even on one not owned.
      const best = innData.getMaxLevelFt(category);
      const [unlock, upgrade] = [furniture.checkUnLock(), furniture.checkUpgrade()];
      const canUnlock = unlock === Furniture.UNLOCK_FREE || unlock === Furniture.UNLOCK_PAID;
      furniture.setFlag(Furniture.FLAG_CAN_UNLOCK, !level && canUnlock);
      // READY and COST_MISSING are two results of one check, so a piece has at most one of these
      // two flags.
      furniture.setFlag(Furniture.FLAG_CAN_UPGRADE, upgrade === Furniture.UPGRADE_READY);
      furniture.setFlag(Furniture.FLAG_COST_MISSING, upgrade === Furniture.UPGRADE_COST_MISSING);
      furniture.setFlag(
        Furniture.FLAG_SKIN_TO_ACTIVATE,
        skins.some((skin) => skin.canActivate(best)),
      );
      // Unlike the flag above, this one is personal: the skin must still list this piece, and the
      // piece must be owned.
      furniture.setFlag(Furniture.FLAG_NEW_SKIN, level > 0 && skins.some((skin) => skin.furnitureMap[templateId]));
    }
    // Needs the finished loop, as it reads the flag that was set there on each piece.
    const canBuy = innData.furnitureShowList.some((furniture) => furniture.hasFlag(Furniture.FLAG_CAN_UNLOCK));
    // The guide is checked when `setFlag` answers true, not on each run.
    if (innData.setFlag(InnData.FLAG_CAN_UNLOCK, canBuy)) GuideView.check(false);
    this.checkInnFurnitureTip();
  }

  private checkInnFurnitureTip() {
    // One of the three is enough for the dot. A missing cost or a skin to activate doesn't count
    // here; the latter shows on the skins' own dot.
    const due = Furniture.FLAG_CAN_UNLOCK | Furniture.FLAG_CAN_UPGRADE | Furniture.FLAG_NEW_SKIN;
    const { innData, featureData } = GameData;
    const isDue = innData.furnitureShowList.some((furniture) => furniture.hasFlag(due));
    // The dot is 1 or 0, not a count: three pieces that can be raised still give 1.
    featureData.getFeature(InnFeature.FURNITURE_LIST).setTipNum(Number(isDue));
    innData.update();
  }

  private updateInnFtSkinFlag() {
    const { innData } = GameData;
    for (const skin of innData.furnitureSkinShowList) {
      const best = innData.getMaxLevelFt(skin.getTemplate().category);
      // Judged by the best piece of the skin's category, as for the pieces, so both tabs agree.
      skin.setFlag(FurnitureSkin.FLAG_CAN_ACTIVATE, skin.canActivate(best));
    }
    this.checkInnFtSkinTip();
  }

  private checkInnFtSkinTip() {
    const due = FurnitureSkin.FLAG_CAN_ACTIVATE | FurnitureSkin.FLAG_NEW;
    // Reads the flags as they stand, so `updateInnFtSkinFlag` sets them first, and closing the
    // view merely removes FLAG_NEW.
    const isDue = GameData.innData.furnitureSkinShowList.some((skin) => skin.hasFlag(due));
    GameData.featureData.getFeature(InnFeature.SKINS).setTipNum(Number(isDue));
  }

  /** `change` tells whether it has changed the point. */
  private changePoints(change: (point: PvePoint) => boolean) {
    const { room } = GameData.innData;
    // The filter does the changing as well: the type is tested first, so `change` gets furniture
    // points alone. Without a room the result is undefined and nothing follows.
    const changed = room?.pointList.filter((point) => point.getTemplate().type === FURNITURE_POINT && change(point));
    for (const point of changed ?? []) point.update();
    // One event for all changed points, after each has been updated; none if nothing has changed.
    if (changed?.length) room!.event('NPC_UPDATE');
  }
}
