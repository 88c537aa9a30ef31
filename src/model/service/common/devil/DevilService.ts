import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { COPPER, MIRAGE_PEARL, PROPS } from '@/conf/goods';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, type Notice, Service } from '@/core/mvc';
import { AwardResultView, type Goods, TipsView } from '@/core/ui';
import { DevilMirage, type MirageResult } from '@/model/meta/devil/DevilMirage';
import { DEEP_MIRAGE, type DevilMirageRecord, XIAN_MIRAGE } from '@/model/meta/devil/DevilMirageData';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { HeldRecord } from '@/model/meta/item/Item';
import type { Updater } from '@/model/meta/Updater';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

/** What the mirages and the forge take. */
const LAMP = 34000003;
const STONE_PACKS = [9, 10];
/** The forged stone shows so long by itself. */
const RESULT_SECONDS = 10;

export interface ForgedStone {
  /** The template of the new stone. */
  resultId: number;
  newItem?: HeldRecord;
  oldItem?: HeldRecord;
  /** Left out while it stays as it was. */
  devilHighEquipMaxNum?: number;
}

declare module '@/core/mvc' {
  interface Answers {
    1420: ForgedStone;
    2851: DevilMirageRecord;
    2852: MirageResult;
    2853: null; // the day's award was taken
    2854: { type: number; floor: number; stairPosition: number };
    2855: null; // the player has seen that the deep mirage is open
    2856: null; // the player has seen that the mirage below the deep one is open
  }
  interface Notifications {
    DEVIL_MIRAGE_ACTIVE: Answers[2854];
    DEVIL_MIRAGE_HIGH_ENTERED: undefined;
    DEVIL_MIRAGE_RECEIVE: undefined;
    DEVIL_MIRAGE_RESULT: MirageResult;
    DEVIL_MIRAGE_TIP_REFRESH: undefined;
    DEVIL_MIRAGE_TYPE_DATA: undefined;
    DEVIL_MIRAGE_XIAN_ENTERED: undefined;
    DEVIL_STONE_FORGE_RESULT_CLOSE: Goods[];
  }
}

/** Devil stones: the mirages in which they lie, and the forge that makes better ones of them. */
export class DevilService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(2851, this.setDevilMirageData);
    this.onRpc(2852, this.setDevilMirageResult);
    this.onRpc(2853, this.setDevilMirageAwardReceive);
    this.onRpc(2854, this.setMirageActive);
    this.onRpc(2855, this.setFirstEnterDevilMirageHigh);
    this.onRpc(2856, this.setFirstEnterDevilMirageXian);
    this.onRpc(1420, this.setDevilStoneForge);
    this.onNotify('PROFILE_LEVEL_UP', this.checkFeatureOpen);
    this.onFeatureOpen(FeatureId.WARRIOR_DEVIL_STONES, this.checkFeatureOpen);
    this.onNotify('DEVIL_STONE_FORGE_RESULT_CLOSE', this.refreshProfileFc);
    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  override onInitialize() {
    super.onInitialize();
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    DateUtil.onDaily(this, this.checkDevilMirageTipNum);
    this.checkFeatureOpen();
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.devilMirageData.forging = false;
  }

  private getWatched(): [data: Updater, check: () => void][] {
    const { itemData, profile, devilMirageData } = GameData;
    return [
      [itemData.getDefaultItem(MIRAGE_PEARL), this.checkDevilMirageTipNum],
      [itemData.getDefaultItem(LAMP), this.checkDevilMirageTipNum],
      [profile.getCd(CounterId.DEVIL_MIRAGE_AWARD), this.checkDevilMirageTipNum],
      [devilMirageData, this.checkDevilMirageTipNum],
      [itemData.getItemPack(STONE_PACKS[0]), this.checkDevilStoneForgeTip],
      [itemData.getItemPack(PROPS), this.checkDevilStoneForgeTip],
      [itemData.getDefaultItem(COPPER), this.checkDevilStoneForgeTip],
    ];
  }

  /** Opens a cell of the floor on which he stands. */
  exploreMirage(type: number, floorId: number, position: number): void {
    this.rpcOnce('devilRO', 'exploreMirage', [type, floorId, position], null);
  }

  /** Leads him straight to the fourth floor. */
  activeMirage(type: number): void {
    this.rpcOnce('devilRO', 'activeMirage', [type], null);
  }

  /** The server moves him, or is about to. */
  get isMoving(): boolean {
    return this.isAsked('exploreMirage', null) || this.isAsked('activeMirage', null);
  }

  receiveMirageAward(): void {
    this.rpcStep('devilRO', 'receiveMirageAward');
  }

  /** Announces the deeper mirages, each once in the player's life. */
  checkFirstEnter(): void {
    const { entered, devilMirageHighOpen, devilMirageXianOpen } = GameData.devilMirageData;
    if (devilMirageHighOpen && !entered.includes(DEEP_MIRAGE)) this.rpcOnce('devilRO', 'firstEnterDevilMirageHigh');
    else if (devilMirageXianOpen && !entered.includes(XIAN_MIRAGE)) {
      this.rpcOnce('devilRO', 'firstEnterDevilMirageXian');
    }
  }

  forgeDevilStone(itemId: number): void {
    const { featureData, devilMirageData, itemData } = GameData;
    const item = itemData.getItemById(itemId);
    const stone = item?.getDevilStoneTemplate();
    if (!featureData.isFeatureOpen(FeatureId.DEVIL_STONE_FORGE) || devilMirageData.forging || !item || !stone) return;
    if (!devilMirageData.hasWornEnough(stone.mixLevel)) {
      TipsView.showAlert(devilMirageData.getLockDesc(stone.mixLevel));
      return;
    }
    const forge = GameConfig.getDevilStoneForgeTemplate(item.templateId);
    if (!forge || !GameUtil.checkItemConsumeList(forge.costs, true, true)) return;
    devilMirageData.forging = true;
    this.rpcStep('devilRO', 'forgeDevilStone', [itemId]);
  }

  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>) {
    if (object === 'devilRO' && method === 'forgeDevilStone') GameData.devilMirageData.forging = false;
  }

  private setDevilMirageData(record: DevilMirageRecord) {
    GameData.devilMirageData.setData(record);
    this.notify('DEVIL_MIRAGE_TYPE_DATA');
  }

  private setDevilMirageResult(result: MirageResult) {
    this.answered('exploreMirage');
    const { devilMirageData } = GameData;
    const mirage = devilMirageData.devilMirageMap[result.type];
    if (!mirage) return;
    mirage.receive(result);
    this.notify('DEVIL_MIRAGE_RESULT', result);
    if (!devilMirageData.showsMirage) mirage.refreshMirage(result);
    this.checkDevilMirageTipNum();
  }

  private setDevilMirageAwardReceive() {
    this.answered('receiveMirageAward');
    this.notify('DEVIL_MIRAGE_RECEIVE');
    this.checkDevilMirageTipNum();
  }

  private setMirageActive(active: Answers[2854]) {
    this.answered('activeMirage');
    const { devilMirageData } = GameData;
    const mirage = devilMirageData.devilMirageMap[active.type];
    if (!mirage) return;
    mirage.stairPosition = active.stairPosition;
    mirage.updateFloor(active.floor);
    devilMirageData.update();
    this.notify('DEVIL_MIRAGE_ACTIVE', active);
  }

  private setFirstEnterDevilMirageHigh() {
    this.answered('firstEnterDevilMirageHigh');
    GameData.devilMirageData.entered.push(DEEP_MIRAGE);
    this.notify('DEVIL_MIRAGE_HIGH_ENTERED');
  }

  private setFirstEnterDevilMirageXian() {
    this.answered('firstEnterDevilMirageXian');
    GameData.devilMirageData.entered.push(XIAN_MIRAGE);
    this.notify('DEVIL_MIRAGE_XIAN_ENTERED');
  }

  private setDevilStoneForge({ resultId, newItem, oldItem, devilHighEquipMaxNum }: ForgedStone) {
    this.answered('forgeDevilStone');
    GameData.devilMirageData.forging = false;
    if (devilHighEquipMaxNum) GameData.profile.devilHighEquipMaxNum = devilHighEquipMaxNum;
    for (const record of [newItem, oldItem]) if (record) this.changeStone(record);
    this.checkDevilStoneForgeTip();
    const awardList = [{ id: resultId, num: 1 }];
    AwardResultView.alert({ awardList, countDown: RESULT_SECONDS }, () => {
      TipsView.showItemTip(resultId, '1');
      this.notify('DEVIL_STONE_FORGE_RESULT_CLOSE', awardList);
    });
  }

  private changeStone(record: HeldRecord) {
    const held = GameData.itemData.getItemById(record.id);
    if (!held) return;
    const item = this.getService(ItemService).itemUpdate(held, record);
    item.update();
    const warrior = GameData.warriorData.getWarrior(item.pos);
    const slot = warrior?.gear.getSlot(item);
    if (!slot) return;
    slot.item = item;
    slot.update();
    warrior!.update();
  }

  private refreshProfileFc() {
    this.getService(ProfileService).updateProfileFc();
  }

  checkFeatureOpen(): void {
    this.checkDevilMirageTipNum();
    this.checkDevilStoneForgeTip();
  }

  checkDevilMirageTipNum(): void {
    CallLater.add(this, this.doCheckDevilMirageTipNum);
  }

  checkDevilStoneForgeTip(): void {
    CallLater.add(this, this.doCheckDevilStoneForgeTip);
  }

  /** One for the day's first award, and one while the deepest mirage can be explored. */
  private doCheckDevilMirageTipNum() {
    const { devilMirageData, featureData, profile, itemData } = GameData;
    const { deepestType } = devilMirageData;
    let count = profile.getCd(CounterId.DEVIL_MIRAGE_AWARD).getBuyCount() ? 0 : 1;
    for (const mirage of devilMirageData.devilMirageList) {
      const cost = mirage.type === deepestType ? mirage.currentFloor.getTemplate().consume : null;
      const canExplore = !!cost && itemData.checkItemIsEnough(cost.id, cost.num);
      mirage.setFlag(DevilMirage.FLAG_TIP, canExplore);
      if (canExplore) count++;
    }
    featureData.getFeature(FeatureId.DEVIL_MIRAGE).setTipNum(count);
    this.notify('DEVIL_MIRAGE_TIP_REFRESH');
  }

  /** One for each kind of stone that can be forged. */
  private doCheckDevilStoneForgeTip() {
    const { featureData, itemData } = GameData;
    const forges = featureData.isFeatureOpen(FeatureId.DEVIL_STONE_FORGE)
      ? GameConfig.getSheetList('devilStoneForge', 'id')
      : [];
    const ready = forges.filter(
      ({ id, costs }) => itemData.getItemCountFromPacks(STONE_PACKS, id) > 0 && GameUtil.checkItemConsumeList(costs),
    );
    featureData.getFeature(FeatureId.DEVIL_STONE_FORGE).setTipNum(ready.length);
  }
}
