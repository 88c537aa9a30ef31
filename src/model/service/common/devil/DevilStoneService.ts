import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CURRENCIES, PROPS } from '@/conf/goods';
import { Service } from '@/core/mvc';
import { DevilStone } from '@/model/meta/devil/DevilStone';
import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import {
  discard,
  getSlot,
  isWornBy,
  place,
  updatePacks,
  updateSlot,
  type WearResult,
} from '@/model/service/common/gear/slots';
import { checkSlots, countIfOpen, HERO_NEWS, markHeroes } from '@/model/service/common/warrior/heroDots';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { DevilService } from './DevilService';

const DEVIL_STONE_UPGRADE = 1004010106;
/** The free ones, then the worn ones. */
const PACKS = [9, 10];
/** Orange devil stones worn from which the deep and the upper mirage open. */
const DEEP_MIRAGE = 7411;
const UPPER_MIRAGE = 7412;

declare module '@/core/mvc' {
  interface Answers {
    1410: WearResult;
    1411: number; // the devil stone that has risen a level
    1419: number; // most orange stones worn at a time
    1422: number; // most stones above orange worn at a time
  }
  interface Notifications {
    DEVIL_SET_EQUIP_SUCC: WearResult;
    DEVIL_SET_EQUIP_UPGRADE: DevilStone;
  }
}

/** The devil stones that heroes wear. */
export class DevilStoneService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1410, this.setItemDevilStoneResult);
    this.onRpc(1411, this.setDevilUpgrade);
    this.onRpc(1419, this.setDevilEquipMaxNum);
    this.onRpc(1422, this.setDevilEquipHighMaxNum);
    for (const news of [...HERO_NEWS, 'WARRIOR_LEVEL_UP', 'WARRIOR_EQUIP_SUCCESS'] as const) {
      this.onNotify(news, this.checkDevilSet);
    }
  }

  override onInitialize() {
    super.onInitialize();
    for (const pack of this.getWatched()) pack.onUpdate(this, this.checkDevilSet);
    DateUtil.onDaily(this, this.checkDevilSet);
    this.checkDevilSet();
  }

  equipDevilStone(warriorId: number, itemId: number, pos: number): void {
    this.rpcLast('itemRO', 'equipDevilStone', [warriorId, itemId, pos]);
  }

  unequipDevilStone(warriorId: number, itemId: number, pos: number): void {
    this.rpcLast('itemRO', 'unequipDevilStone', [warriorId, itemId, pos]);
  }

  upgradeDevilStone(itemId: number): void {
    this.rpcStep('itemRO', 'upgradeDevilStone', [itemId]);
  }

  private setItemDevilStoneResult(result: WearResult) {
    for (const { addedVO, deleteVO, updateVO } of result.resultList ?? []) {
      if (deleteVO) discard(deleteVO);
      if (updateVO) place(updateVO);
      if (addedVO) place(addedVO);
    }
    this.answeredWish(['equipDevilStone', 'unequipDevilStone'], ([warriorId, id], method) =>
      isWornBy(id, method === 'equipDevilStone' ? warriorId : 0),
    );
    updatePacks(PACKS);
    this.notify('DEVIL_SET_EQUIP_SUCC', result);
    this.checkDevilSet();
  }

  private setDevilUpgrade(itemId: number) {
    this.answered('upgradeDevilStone', itemId);
    const item = GameData.itemData.getItemById(itemId);
    if (!item) return;
    const stone = item.needInstance(DevilStone);
    stone.strengthenLevel++;
    item.fc = 0;
    item.update();
    updateSlot(getSlot(item));
    this.checkDevilSet();
    this.notify('DEVIL_SET_EQUIP_UPGRADE', stone);
  }

  private setDevilEquipMaxNum(count: number) {
    if (count <= 0) return;
    GameData.profile.devilStoneEquipMaxNum = count;
    if (count >= ConstantTemplate.getIntValue(DEEP_MIRAGE)) this.openMirage();
  }

  private setDevilEquipHighMaxNum(count: number) {
    if (count <= 0) return;
    GameData.profile.devilHighEquipMaxNum = count;
    if (count >= ConstantTemplate.getIntValue(UPPER_MIRAGE)) this.openMirage();
  }

  private openMirage() {
    const devils = this.getService(DevilService);
    devils.checkDevilMirageTipNum();
    devils.checkDevilStoneForgeTip();
    GameData.featureData.openFeatureList();
    GameData.devilMirageData.update();
  }

  checkDevilSet(): void {
    CallLater.add(this, this.doCheckAdvanceDevilStone);
    CallLater.add(this, this.doCheckDevilStoneUpgrade);
  }

  /** Without a number: the feature counts only stones that can rise. */
  doCheckAdvanceDevilStone(): void {
    if (!GameData.featureData.isFeatureOpen(FeatureId.DEVIL_STONE_EQUIP)) return;
    markHeroes(Warrior.FLAG_BETTER_DEVIL_STONE, ({ gear: { devilStoneList } }) =>
      checkSlots(devilStoneList, WarriorDevilStone.FLAG_SLOT_BETTER_STONE, (slot) => slot.checkAdvantageDevilStone()),
    );
  }

  doCheckDevilStoneUpgrade(): void {
    countIfOpen(DEVIL_STONE_UPGRADE, () =>
      markHeroes(Warrior.FLAG_DEVIL_STONE_UPGRADE, ({ gear: { devilStoneList } }) =>
        checkSlots(devilStoneList, WarriorDevilStone.FLAG_SLOT_UPGRADE, (slot) => slot.checkDevilStoneUpgrade()),
      ),
    );
  }

  private getWatched() {
    return GameData.itemData.getItemPacks([CURRENCIES, PROPS, PACKS[0]]);
  }
}
