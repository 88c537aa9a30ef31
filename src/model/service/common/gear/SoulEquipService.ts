import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { SoulEquipSuitTemplate } from '@/conf/gear/SoulEquipSuitTemplate';
import { CURRENCIES, PROPS } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { Service } from '@/core/mvc';
import { AlertView, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import type { Item } from '@/model/meta/item/Item';
import type { Fields, Updater } from '@/model/meta/Updater';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { checkSlots, countIfOpen, HERO_NEWS, markHeroes } from '@/model/service/common/warrior/heroDots';
import { SoulEquipStrengthenResultCmd } from '@/modules/major/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { type GearRecord, getWearer, isWornBy, place, updatePacks, type WearerRecord } from './slots';

/** The free ones, then the worn ones. */
const PACKS = [17, 18];
const RESET_COST = 7115;

interface SoulWearResult {
  resultList: GearRecord[];
  newWarriorVO: WearerRecord;
}

type SoulRecord = Partial<SoulEquip> & { itemId: number };

declare module '@/core/mvc' {
  interface Answers {
    23201: SoulRecord;
    23202: SoulWearResult;
    23203: SoulRecord;
    23204: SoulRecord;
    23205: number; // the piece whose forging was undone
    23207: number; // the piece that keeps its washed skill
  }
  interface Notifications {
    SOUL_EQUIP_FORGE_SUCC: { soulEquip: SoulEquip; itemId: number };
    SOUL_EQUIP_UPDATE_ATTR: undefined;
    /** The piece that was fed. */
    SOUL_EQUIP_STRENGTHEN_SUCC: number;
    /** The piece that is offered another skill. */
    SOUL_EQUIP_WASH_SUCC: number;
  }
}

/** Soul equipment: put on, fed, forged, washed, and taken back. */
export class SoulEquipService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(23201, this.setSoulEquipStrengthen);
    this.onRpc(23202, this.setSoulEquipResult);
    this.onRpc(23203, this.setSoulEquipForge);
    this.onRpc(23204, this.setSoulEquipWash);
    this.onRpc(23205, this.setSoulEquipRest);
    this.onRpc(23207, this.setSoulEquipSaveWash);
    for (const news of HERO_NEWS) this.onNotify(news, this.checkSoulEquipTip);
  }

  override onInitialize() {
    super.onInitialize();
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    DateUtil.onDaily(this, this.checkSoulEquipTip);
    this.checkSoulEquipTip();
  }

  soulEquip(warriorId: number, itemId: number): void {
    this.rpcLast('itemRO', 'soulEquip', [warriorId, itemId]);
  }

  unSoulEquip(warriorId: number, itemId: number): void {
    this.rpcLast('itemRO', 'unSoulEquip', [warriorId, itemId]);
  }

  /** Feeds other things to a piece. */
  soulEquipStrengthen(itemId: number, consumes: Goods[]): void {
    this.rpcStep('itemRO', 'soulEquipStrengthen', [itemId, consumes]);
  }

  soulEquipForge(itemId: number): void {
    this.rpcOnce('itemRO', 'soulEquipForge', [itemId]);
  }

  /** Offers another skill in place of the forged one; saving takes the offer. */
  soulEquipWash(itemId: number): void {
    this.rpcStep('itemRO', 'soulEquipWash', [itemId]);
  }

  soulEquipSaveWash(itemId: number): void {
    this.rpcOnce('itemRO', 'soulEquipSaveWash', [itemId]);
  }

  soulEquipRest(item: Item): void {
    this.rpcOnce('itemRO', 'soulEquipRest', [item.id]);
  }

  /** Asks before the forging of a piece is undone. */
  getSoulEquipRest(item: Item): void {
    if (!item.getInstance(SoulEquip)?.forge) {
      TipsView.showAlert('當前禦魂還未神鑄');
      return;
    }
    const returns = this.getForgeReturns(item);
    if (!returns) return;
    const text = '是否確認<#r>回退禦魂<#n>？回退會<#g>部分返還<#n>神鑄<br>消耗材料和當前等級禦魂';
    const price = () => ConstantTemplate.getConsumeItem(RESET_COST);
    const rest = { price, text, pay: () => this.soulEquipRest(item), onButton: true };
    AlertView.alertConfirmAwardView(payQuestion(rest, { title: '回退禦魂', itemList: returns }));
  }

  private setSoulEquipResult({ resultList = [], newWarriorVO }: SoulWearResult) {
    const warrior = getWearer(newWarriorVO.templateId);
    // The number itself, since the cells are about to change.
    const before = warrior?.gear.getSuitWearInfo()?.count ?? 0;
    warrior?.getForm().setAttributes(newWarriorVO);
    for (const record of resultList) place(record);
    this.answeredWish(['soulEquip', 'unSoulEquip'], ([warriorId, id], method) =>
      isWornBy(id, method === 'soulEquip' ? warriorId : 0),
    );
    updatePacks(PACKS);
    const now = warrior?.gear.getSuitWearInfo()?.count ?? 0;
    const { PIECES } = SoulEquipSuitTemplate;
    if (before > 0 && before < PIECES && now >= PIECES) TipsView.showTextTweenEffect('suit_skill_succ');
    this.notify('SOUL_EQUIP_UPDATE_ATTR');
    this.checkSoulEquipTip();
  }

  private setSoulEquipStrengthen({ itemId, ...record }: SoulRecord) {
    this.answered('soulEquipStrengthen', itemId);
    // Just enough for a level leaves no experience, and the answer may then say nothing of it.
    const before = this.changeSoul(itemId, { strengthenExp: 0, ...record });
    if (!before) return;
    this.notify('SOUL_EQUIP_UPDATE_ATTR');
    this.notify('SOUL_EQUIP_STRENGTHEN_SUCC', itemId);
    const { secondAttMap } = before.item.needInstance(SoulEquip);
    const changed = Object.keys(before.secondAttMap).some((key) => before.secondAttMap[key] !== secondAttMap[key]);
    if (changed) SoulEquipStrengthenResultCmd.start({ soulEquip: before, itemId });
    else TipsView.showTextTweenEffect('new_upgrade_succ');
  }

  private setSoulEquipForge({ itemId, ...record }: SoulRecord) {
    this.answered('soulEquipForge', itemId);
    const before = this.changeSoul(itemId, record);
    if (!before) return;
    this.notify('SOUL_EQUIP_FORGE_SUCC', { soulEquip: before, itemId });
    this.notify('SOUL_EQUIP_UPDATE_ATTR');
    TipsView.showTextTweenEffect('soul_equip_forge_succ');
    this.checkSoulEquipForgeTip();
  }

  private setSoulEquipWash({ itemId, washSkillId }: SoulRecord) {
    this.answered('soulEquipWash', itemId);
    if (!this.changeSoul(itemId, { washSkillId })) return;
    this.notify('SOUL_EQUIP_UPDATE_ATTR');
    this.notify('SOUL_EQUIP_WASH_SUCC', itemId);
  }

  private setSoulEquipSaveWash(itemId: number) {
    this.answered('soulEquipSaveWash', itemId);
    const offered = GameData.itemData.getItemById(itemId)?.getInstance(SoulEquip)?.washSkillId;
    if (!offered) return;
    this.changeSoul(itemId, { optionSkillId: offered, washSkillId: 0 });
    this.notify('SOUL_EQUIP_UPDATE_ATTR');
  }

  private setSoulEquipRest(itemId: number) {
    this.answered('soulEquipRest', itemId);
    const before = this.changeSoul(itemId, { forge: false, optionSkillId: 0, washSkillId: 0 });
    if (!before) return;
    this.notify('SOUL_EQUIP_UPDATE_ATTR');
    const returns = this.getForgeReturns(before.item);
    if (returns) AwardResultView.alert({ awardList: returns });
    this.checkSoulEquipForgeTip();
  }

  /** Gives the piece as it was; null when it isn't held. */
  private changeSoul(itemId: number, record: Fields<SoulEquip>): SoulEquip | null {
    const item = GameData.itemData.getItemById(itemId);
    if (!item) return null;
    const soul = item.needInstance(SoulEquip);
    const before = soul.copy();
    item.fc = 0;
    soul.change(record);
    item.update();
    return before;
  }

  /** What undoing the forging gives back; null when it gives nothing. */
  private getForgeReturns(item: Item): AwardItem[] | null {
    const returns = SoulEquipCell.getForgeTemplate(item)?.resetAwardList;
    return returns?.length ? [...returns, AwardItem.createBy(item.templateId, 1)] : null;
  }

  checkSoulEquipTip(): void {
    CallLater.add(this, this.doCheckSoulEquipTip);
  }

  checkSoulEquipForgeTip(): void {
    CallLater.add(this, this.doCheckSoulEquipForgeTip);
  }

  doCheckSoulEquipTip(): void {
    countIfOpen(FeatureId.SOUL_EQUIP, () => {
      const count = markHeroes(Warrior.FLAG_SOUL_EQUIP, (warrior) =>
        checkSlots(warrior.gear.getSoulEquipCellItem(), SoulEquipCell.FLAG_WEAR, (cell) =>
          cell.checkWearEquip(!warrior.noPosAndLevel()),
        ),
      );
      this.checkSoulEquipForgeTip();
      return count;
    });
  }

  /** Runs with its feature closed, too, and counts warriors outside the lineup. */
  doCheckSoulEquipForgeTip(): void {
    const count = markHeroes(
      Warrior.FLAG_SOUL_EQUIP_FORGE,
      (warrior) =>
        checkSlots(warrior.gear.getSoulEquipCellItem(), SoulEquipCell.FLAG_FORGE, (cell) =>
          cell.checkForge(!warrior.noPosAndLevel()),
        ),
      false,
    );
    GameData.featureData.getFeature(FeatureId.SOUL_FORGE).setTipNum(count);
  }

  private getWatched(): [data: Updater, check: () => void][] {
    const { itemData } = GameData;
    return [
      [itemData.getItemPack(PROPS), this.checkSoulEquipTip],
      [itemData.getItemPack(PACKS[0]), this.checkSoulEquipTip],
      [itemData.getItemPack(CURRENCIES), this.checkSoulEquipForgeTip],
    ];
  }
}
