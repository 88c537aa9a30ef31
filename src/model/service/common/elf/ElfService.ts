import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES, PROPS } from '@/conf/goods';
import { type Answers, Service } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { Elf } from '@/model/meta/elf/Elf';
import { ElfData } from '@/model/meta/elf/ElfData';
import { ElfPosition } from '@/model/meta/elf/ElfPosition';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import type { HeldRecord, Item } from '@/model/meta/item/Item';
import type { Fields, Updater } from '@/model/meta/Updater';
import { ItemService } from '@/model/service/common/item/ItemService';
import { CallLater } from '@/utils/CallLater';
import { canUpgrade, canUpgradeStar, hasBetterElf, mark } from './elfDots';

interface StarAnswer {
  itemId: number;
  star: number;
  starConsumeCount?: number;
}
type AwakenAnswer = StarAnswer & { awakenStage?: number };

declare module '@/core/mvc' {
  interface Answers {
    1450: { itemId: number; exp?: number; level: number; awards: Goods[] };
    1451: StarAnswer;
    /** `targetItem` is the spirit that had to make room. */
    1452: { item: HeldRecord; targetItem?: HeldRecord; warriorVOList?: FightWarriorRecord[] };
    1454: number[]; // above 0 for each open position
    1461: number[]; // spirits that an operator has raised to the top
    1462: number; // the kind whose entry in the album was activated
    1463: number; // a kind that is new to the album
    1464: number; // a kind whose highest star has changed
    44500: AwakenAnswer; // a break-through
    44501: number; // the spirit whose awakening has opened
    44502: AwakenAnswer; // a stage
  }
  interface Notifications {
    /** `stage` false: it has broken through to the next star. */
    ELF_AWAKEN_UP_SUCCESS: { id: number; stage: boolean };
    ELF_CHANGE_POS: Item;
    ELF_PHOTO_ACTIVATE_SUCC: number;
    ELF_PHOTO_REFRESH: number;
    ELF_STAR_UP_SUCCESS: undefined;
    ELF_UPGRADE_LEVEL_SUCCESS: Goods[] | undefined;
    GU_TOWER_FORMATION_UPDATE: FightWarriorRecord[];
  }
}

/** Spirits: where they stand, how they grow, and their album. */
export class ElfService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1450, this.setElfUpgradeLevel);
    this.onRpc(1451, this.setElfUpgradeStar);
    this.onRpc(1452, this.setElfPosChange);
    this.onRpc(1454, this.setElfPositionOpen);
    this.onRpc(1461, this.setUpgradeElfStarAndLevel);
    this.onRpc(1462, this.setPhotoActivateSucc);
    this.onRpc(1463, this.setPhotoActivate);
    this.onRpc(1464, this.setPhotoRefreshStar);
    this.onRpc(44500, (answer) => this.setAwakened('breakThroughAwaken', answer));
    this.onRpc(44501, this.setOpenElfAwaken);
    this.onRpc(44502, (answer) => this.setAwakened('activateAwakenStage', answer));
  }

  override onInitialize() {
    super.onInitialize();
    GameData.elfData.init();
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    this.checkTip();
  }

  private getWatched(): [data: Updater, check: () => void][] {
    const pack = (index: number) => GameData.itemData.getItemPack(index);
    return [
      [pack(ElfData.FREE_PACK), this.elfDataUpdate],
      [pack(ElfData.PLACED_PACK), this.elfDataUpdate],
      [pack(CURRENCIES), this.checkElfTip],
      [pack(PROPS), this.checkElfUpgradeStarTip],
      [GameData.featureData.getFeature(FeatureId.ELF_AWAKENING), this.checkElfUpgradeStarTip],
    ];
  }

  private elfDataUpdate() {
    GameData.elfData.placeElves();
    GameData.elfData.update();
    this.checkTip();
  }

  changeElfPos(itemId: number, pos: number): void {
    this.rpcLast('elfRO', 'changeElfPos', [itemId, pos]);
  }

  private setElfPosChange({ item, targetItem, warriorVOList }: Answers[1452]) {
    const asked = this.getAsked('changeElfPos') as [number, number][];
    const own = asked.findIndex(([id, pos]) => id === item.id && pos === item.pos);
    // The server answers in order: what it has told of these got lost.
    for (const [id, pos] of asked.slice(0, Math.max(0, own))) this.setElfPosChange({ item: { id, pos } });
    this.answeredWish('changeElfPos', ([id, pos]) => id === item.id && pos === item.pos);
    const { elfData, itemData } = GameData;
    // Nobody hears of the first before the second has made room.
    const [moved] = [item, ...(targetItem ? [targetItem] : this.findDisplaced(item))].map((record) => {
      const held = itemData.getItemById(record.id);
      return held && this.getService(ItemService).itemUpdate(held, record, false, false);
    });
    elfData.selectElfItem = null;
    for (const elf of itemData.getItemPack(ElfData.FREE_PACK).getItemList()) {
      elf.removeFlag(Elf.FLAG_LEVEL | Elf.FLAG_STAR);
    }
    for (const pack of itemData.getItemPacks([ElfData.FREE_PACK, ElfData.PLACED_PACK])) pack.update();
    if (moved) this.notify('ELF_CHANGE_POS', moved);
    if (warriorVOList) this.notify('GU_TOWER_FORMATION_UPDATE', warriorVOList);
  }

  /** The answer that told who has made room got lost: the two have changed places. */
  private findDisplaced({ id, pos = 0 }: HeldRecord): HeldRecord[] {
    const moved = GameData.itemData.getItemById(id);
    const other = GameData.elfData.positionMap[pos]?.elfItem;
    return moved && other && other !== moved ? [{ id: other.id, pos: moved.pos, packIndex: moved.packIndex }] : [];
  }

  private setElfPositionOpen(states: number[]) {
    GameData.profile.commonData.elfPos = states;
    for (const position of GameData.elfData.positionList) if (states[position.pos - 1] > 0) position.open();
    this.checkTip();
  }

  upgradeElfLevel(itemId: number): void {
    this.rpcStep('elfRO', 'upgradeElfLevel', [itemId]);
  }

  upgradeElfStar(itemId: number, spareIds: number[]): void {
    this.rpcStep('elfRO', 'upgradeElfStar', [itemId, spareIds]);
  }

  openElfAwaken(itemId: number): void {
    this.rpcOnce('elfRO', 'openElfAwaken', [itemId]);
  }

  activateAwakenStage(itemId: number, spareIds: number[]): void {
    this.rpcStep('elfRO', 'activateAwakenStage', [itemId, spareIds]);
  }

  breakThroughAwaken(itemId: number, spareIds: number[]): void {
    this.rpcStep('elfRO', 'breakThroughAwaken', [itemId, spareIds]);
  }

  private setElfUpgradeLevel({ itemId, exp = 0, level, awards }: Answers[1450]) {
    this.answered('upgradeElfLevel', itemId);
    if (this.raise(itemId, { exp, level })) this.notify('ELF_UPGRADE_LEVEL_SUCCESS', awards);
  }

  private setElfUpgradeStar({ itemId, ...growth }: StarAnswer) {
    this.answered('upgradeElfStar', itemId);
    if (this.raise(itemId, { starConsumeCount: 0, ...growth })) this.notify('ELF_STAR_UP_SUCCESS');
  }

  private setOpenElfAwaken(itemId: number) {
    this.answered('openElfAwaken', itemId);
    this.raise(itemId, { openAwaken: true });
  }

  private setAwakened(method: 'activateAwakenStage' | 'breakThroughAwaken', { itemId, ...growth }: AwakenAnswer) {
    this.answered(method, itemId);
    if (!this.raise(itemId, { starConsumeCount: 0, awakenStage: 0, ...growth })) return;
    this.notify('ELF_AWAKEN_UP_SUCCESS', { id: itemId, stage: method === 'activateAwakenStage' });
  }

  private setUpgradeElfStarAndLevel(itemIds: number[]) {
    const { elfData, itemData } = GameData;
    for (const { id, templateId, template } of itemIds.flatMap((id) => itemData.getItemById(id) ?? [])) {
      const [level, star] = [elfData.getElfMaxLevel(template.color), elfData.getElfMaxStar(templateId)];
      this.raise(id, { level, star, awakenStage: 0 });
    }
    this.notify('ELF_STAR_UP_SUCCESS');
    this.notify('ELF_UPGRADE_LEVEL_SUCCESS');
  }

  /** False for a spirit that the player doesn't hold. */
  private raise(itemId: number, growth: Fields<Elf>): boolean {
    const item = GameData.itemData.getItemById(itemId);
    if (!item) return false;
    item.needInstance(Elf).setData(growth);
    item.fc = 0;
    item.update();
    this.elfDataUpdate();
    return true;
  }

  initElfPhoto(templateId: number): void {
    this.rpcOnce('elfRO', 'initElfPhoto', [templateId]);
  }

  private setPhotoActivate(templateId: number) {
    this.setPhotoRefreshStar(templateId);
    this.notify('ELF_PHOTO_REFRESH', templateId);
    this.checkElfPhotoTip();
  }

  private setPhotoRefreshStar(templateId: number) {
    const { elfData } = GameData;
    const status = elfData.getElfPhotoStatus(templateId) || ElfData.PHOTO_READY;
    elfData.setElfPhoto(templateId, status, highestStar(templateId));
  }

  private setPhotoActivateSucc(templateId: number) {
    const { elfData } = GameData;
    this.answered('initElfPhoto', templateId);
    if (elfData.isPhotoActivated(templateId)) return;
    const star = Math.max(elfData.getElfPhotoStar(templateId), highestStar(templateId));
    elfData.setElfPhoto(templateId, ElfData.PHOTO_ACTIVATED, star);
    this.notify('ELF_PHOTO_ACTIVATE_SUCC', templateId);
    this.checkElfPhotoTip();
  }

  private checkTip() {
    CallLater.add(this, this.doCheckElfPositionTip);
    this.checkElfTip();
    this.checkElfPhotoTip();
  }

  /** Those of levels and stars. */
  private checkElfTip() {
    CallLater.add(this, this.doCheckElfUpgradeTip);
    this.checkElfUpgradeStarTip();
  }

  private checkElfUpgradeStarTip() {
    CallLater.add(this, this.doCheckElfUpgradeStarTip);
  }

  private checkElfPhotoTip() {
    CallLater.add(this, this.doCheckElfPhotoTip);
  }

  private doCheckElfPositionTip() {
    setTipNum(FeatureId.ELF_FORMATION, mark(GameData.elfData.positionList, ElfPosition.FLAG_BETTER, hasBetterElf));
  }

  private doCheckElfUpgradeTip() {
    setTipNum(FeatureId.ELF_UPGRADE, mark(GameData.elfData.getPosElfList(), Elf.FLAG_LEVEL, canUpgrade));
  }

  private doCheckElfUpgradeStarTip() {
    setTipNum(FeatureId.ELF_STAR_UP, mark(GameData.elfData.getBagElfList(), Elf.FLAG_STAR, canUpgradeStar));
  }

  private doCheckElfPhotoTip() {
    const { elfData } = GameData;
    if (!elfData.elfMapPhoto) return;
    const kinds = Object.keys(elfData.elfMapPhoto).map(Number);
    setTipNum(
      FeatureId.ELF_ALBUM,
      Number(kinds.some((id) => GameConfig.getElfTemplate(id)?.photo && elfData.isPhotoActivate(id))),
    );
  }
}

const highestStar = (templateId: number) => GameData.elfData.getElfItemMaxStar(templateId)?.getElfStar() ?? 1;

function setTipNum(featureId: number, count: number): void {
  GameData.featureData.getFeature(featureId).setTipNum(count);
}
