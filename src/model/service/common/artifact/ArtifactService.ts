import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { type Answers, Service } from '@/core/mvc';
import type { Goods } from '@/core/ui';
import { Artifact } from '@/model/meta/artifact/Artifact';
import { ArtifactSuit } from '@/model/meta/artifact/ArtifactSuit';
import { ArtifactSuitPart } from '@/model/meta/artifact/ArtifactSuitPart';
import { basicPowerOf, EquippedArtifact } from '@/model/meta/artifact/EquippedArtifact';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { HeldRecord } from '@/model/meta/item/Item';
import type { Updater } from '@/model/meta/Updater';
import { isWornBy, putAway } from '@/model/service/common/gear/slots';
import { ItemService } from '@/model/service/common/item/ItemService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { CallLater } from '@/utils/CallLater';

const [BAG, WORN] = [14, 15];
/** What raises artifacts. */
export const ARTIFACT_MATERIAL = 34000009;

declare module '@/core/mvc' {
  interface Answers {
    40601: { resultList: HeldRecord[]; itemId: number }; // an artifact was put on, taken off or raised
    40602: number; // a part of a suit was activated
    40603: number[]; // parts that can be activated
    40604: Goods[]; // what resolved artifacts have left
  }
  interface Notifications {
    ARTIFACT_ACTIVATED_SUCC: ArtifactSuit;
    /** The artifacts that have changed. */
    ARTIFACT_EQUIP_SUCC: number[];
    ARTIFACT_RESOLVE_SUCC: undefined;
  }
}

/** The protagonist's artifacts, their suits, and the red dots of both. */
export class ArtifactService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(40601, this.setEquipResult);
    this.onRpc(40602, this.setActivate);
    this.onRpc(40603, this.setActivatableList);
    this.onRpc(40604, this.setResolved);
  }

  override onInitialize() {
    super.onInitialize();
    for (const data of this.getWatched()) data.onUpdate(this, this.check);
    this.check();
  }

  private getWatched(): Updater[] {
    const { itemData } = GameData;
    return [itemData.getItemPack(BAG), itemData.getDefaultItem(ARTIFACT_MATERIAL)];
  }

  equip(itemId: number): void {
    this.rpcLast('artifactRO', 'equip', [itemId]);
  }

  unequip(itemId: number): void {
    this.rpcLast('artifactRO', 'unequip', [itemId]);
  }

  upgrade(itemId: number): void {
    this.rpcStep('artifactRO', 'upgrade', [itemId]);
  }

  /** Takes a part into its suit. */
  activate(suitPartId: number): void {
    this.rpcOnce('artifactRO', 'activate', [suitPartId]);
  }

  resolve(itemIds: number[]): void {
    this.rpcOnce('artifactRO', 'resolve', [itemIds], null);
  }

  private setEquipResult({ resultList, itemId }: Answers[40601]) {
    const { itemData, artifactData } = GameData;
    const levelOf = () => itemData.getItemById(itemId)?.getInstance(Artifact)?.level;
    const before = levelOf();
    for (const record of resultList) {
      const held = itemData.getItemById(record.id);
      if (!held) continue;
      held.fc = 0;
      const item = this.getService(ItemService).itemUpdate(held, record);
      const worn = item.pos ? itemData.getItemPack(WORN).getItemListByCategory(item.template.category) : [];
      for (const other of worn) if (other !== item) putAway(other);
      item.update();
      artifactData.equippedArtifacts[item.template.category]?.update();
    }
    const done = isWornBy(itemId, 0) ? 'unequip' : 'equip';
    if (levelOf() !== before) this.answered('upgrade', itemId);
    else this.answeredWish(['equip', 'unequip'], ([id], method) => id === itemId && method === done);
    this.check();
    this.notify('ARTIFACT_EQUIP_SUCC', [itemId]);
    this.getService(ProfileService).updateProfileFc();
  }

  private setActivate(suitPartId: number) {
    this.answered('activate', suitPartId);
    const { artifactData } = GameData;
    const part = artifactData.getSuitPartById(suitPartId);
    const suit = part && artifactData.artifactSuitMap[part.getTemplate().suitId];
    if (!suit) return;
    // The stamp of a step waits until the player has seen what it gives.
    suit.update();
    part.removeFlag(ArtifactSuitPart.FLAG_ACTIVATABLE);
    part.addFlag(ArtifactSuitPart.FLAG_ACTIVATED);
    this.check();
    this.notify('ARTIFACT_ACTIVATED_SUCC', suit);
  }

  private setActivatableList(ids: number[] = []) {
    for (const id of ids) GameData.artifactData.getSuitPartById(id)?.addFlag(ArtifactSuitPart.FLAG_ACTIVATABLE);
    this.check();
  }

  private setResolved() {
    this.answered('resolve');
    this.notify('ARTIFACT_RESOLVE_SUCC');
  }

  check(): void {
    CallLater.add(this, this.doCheck);
  }

  private doCheck() {
    this.doCheckEquipTip();
    this.doCheckUpgradeTip();
    this.doCheckActivateTip();
    const { BETTER, UPGRADE } = { BETTER: EquippedArtifact.FLAG_BETTER, UPGRADE: EquippedArtifact.FLAG_UPGRADE };
    const due = GameData.artifactData.equippedArtifactList.filter((slot) => slot.hasFlag(BETTER | UPGRADE));
    this.setTip(FeatureId.ARTIFACT_WEARING, due.length);
  }

  private doCheckEquipTip() {
    const bag = GameData.itemData.getItemPack(BAG);
    for (const slot of GameData.artifactData.equippedArtifactList) {
      const { item, category } = slot;
      const worn = item ? basicPowerOf(item.templateId) : -1;
      const isBetter = bag.getItemListByCategory(category).some(({ templateId }) => basicPowerOf(templateId) > worn);
      slot.setFlag(EquippedArtifact.FLAG_BETTER, isBetter);
    }
  }

  private doCheckUpgradeTip() {
    for (const slot of GameData.artifactData.equippedArtifactList) {
      const next = slot.getNextTemplate();
      slot.setFlag(EquippedArtifact.FLAG_UPGRADE, !!next && GameUtil.checkItem(ARTIFACT_MATERIAL, next.consumeNum));
    }
  }

  /** One for each part that can be activated. */
  private doCheckActivateTip() {
    const { artifactData, itemData } = GameData;
    let count = 0;
    for (const suit of artifactData.artifactSuitList) {
      for (const part of suit.artifactList) {
        const { artifactId } = GameConfig.getArtifactSuitHandbookTemplate(part.templateId)!;
        const isHeld = !part.activated && itemData.getItemCountFromPacks([BAG, WORN], artifactId) > 0;
        if (isHeld) part.addFlag(ArtifactSuitPart.FLAG_ACTIVATABLE);
      }
      const ready = suit.artifactList.filter(({ activatable }) => activatable).length;
      suit.setFlag(ArtifactSuit.FLAG_ACTIVATABLE, ready > 0);
      count += ready;
    }
    this.setTip(FeatureId.ARTIFACT_HANDBOOK, count);
  }

  private setTip(featureId: number, count: number) {
    const feature = GameData.featureData.getFeature(featureId);
    feature.setTipNum(count);
    feature.update();
  }
}
