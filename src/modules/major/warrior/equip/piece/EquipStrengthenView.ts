import {
  AttrRows,
  attrLines,
  ConsumeView,
  EquipItemView,
  StrengthenChainTooltip,
  showRedDot,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TipsView } from '@/core/ui';
import type { Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import type { GuideClient } from '@/view/GuideClient';
import { EquipSelectedItem } from './EquipSelectedItem';
import { EquipSlotsPopup } from './EquipSlotsPopup';
import type layout from './EquipStrengthenView.layout';
import { writeName } from './writeName';

export const STRENGTHEN_GUIDE = 12407;

export interface EquipStrengthenView extends Named<typeof layout> {}

/** A piece on the anvil: what its next level brings, and what one level and a batch cost. */
export class EquipStrengthenView extends EquipSlotsPopup implements GuideClient {
  readonly itemView = new EquipItemView();
  private readonly rows = new AttrRows();
  private readonly consumeLeftView = new ConsumeView(TextUtil.colorBrightMap, '', true);
  private readonly consumeRightView = new ConsumeView(TextUtil.colorBrightMap, '', true);

  constructor(slot: WarriorEquip) {
    super(slot, EquipSelectedItem.STRENGTHEN);
  }

  override createChildren(): void {
    super.createChildren();
    this.itemBox.addChild(this.itemView);
    this.bottomBg.addChild(this.rows).centerY = 0;
    this.leftBox.addChild(this.consumeLeftView).centerX = 0;
    this.rightBox.addChild(this.consumeRightView).centerX = 0;
    new TooltipProxy(this.chainBtn, this.selectEquip.warrior, StrengthenChainTooltip);
    // How long a batch is depends on the purse.
    GameData.itemData.getItemPack(CURRENCIES).onUpdate(this, this.onUpdate);
    this.showSlots();
  }

  /** What so many further levels cost together. */
  getConsumeList(levels: number): ConsumeItem[] {
    const { item } = this.selectEquip;
    if (!item || item.strengthenMax) return [];
    const costs = Array.from({ length: levels }, (_, more) => strengthOf(item, more)?.consumeList ?? []);
    return ConsumeItem.mergeConsumeItemList(costs.flat());
  }

  /** Leaves a piece that has reached its cap for the first one that hasn't. */
  selectNext(): void {
    const { item, warrior } = this.selectEquip;
    const next = item?.strengthenMax && warrior.gear.equipList.find((slot) => slot.item && !slot.item.strengthenMax);
    if (next) this.onSelectEquip(next);
  }

  /** The hammer falls, the piece bursts with light, and then `done` runs. */
  showChainEffects(done: () => void): void {
    const { equipBg, itemBox } = this;
    playToKey('warrior_equipStrengthen', equipBg, () => playToKey('tavern_open_card', itemBox, done));
  }

  getGuideList(): number[] {
    return [STRENGTHEN_GUIDE];
  }

  getGuideTarget(): Sprite | null {
    const isDue = (slot: WarriorEquip) => !!slot.item && slot.hasFlag(WarriorEquip.FLAG_STRENGTHEN);
    if (!this.visible || this.selectEquip.warrior.noPosAndLevel()) return null;
    return isDue(this.selectEquip) ? this.strengthenBtn : (this.cells.find(({ slot }) => isDue(slot)) ?? null);
  }

  getGuideRect(): null {
    return null;
  }

  protected draw(): void {
    const { selectEquip: slot, strengthenBtn, strengthenTenBtn } = this;
    const { item, warrior } = slot;
    const canRise = !!item && !item.strengthenMax;
    const batch = slot.getCanStrengthenLevel();
    this.itemView.dataSource = slot;
    writeName(this.nameBox, slot);
    this.rows.setData(item ? linesOf(item) : []);
    this.consumeLeftView.setData(this.getConsumeList(batch));
    this.consumeRightView.setData(this.getConsumeList(1));
    const capped = item?.template.forgeResult ? '已達強化上限，鍛造後可繼續強化' : '已達到最高等級';
    writeIn(this.noteBox, canRise ? '' : item ? capped : '請先穿戴裝備', { align: 'center', color: onPaper.warn });
    strengthenTenBtn.label = GameResource.fill('強化{0}次', canRise ? batch : 10);
    strengthenBtn.disabled = strengthenTenBtn.disabled = !canRise;
    this.resetBtn.visible = this.pathBtn.visible = !!item;
    this.chainBtn.label = `連鎖+${warrior.gear.strengthenChainLevel}`;
    showRedDot(strengthenBtn, slot.hasFlag(WarriorEquip.FLAG_STRENGTHEN) && !warrior.noPosAndLevel());
  }
}

const strengthOf = (item: Item, more: number) =>
  GameConfig.getEquipStrengthenTemplate(item.getEquipTemplate().type, item.getEquipStrengthenLevel() + more);

function linesOf(item: Item) {
  const level = item.getEquipStrengthenLevel();
  const next = item.strengthenMax ? null : strengthOf(item, 1);
  return [
    { name: '強化等級', value: `+${level}`, next: next && `+${level + 1}` },
    ...attrLines(item.getEquipStrengthenValueList(), next),
    { name: '強化上限', value: `+${item.getEquipTemplate().strengthenMax}` },
  ];
}

/** A slow phone skips frames, so `then` runs once when the clip has reached or passed its key frame. */
function playToKey(clip: string, parent: Sprite, then: () => void): void {
  const key = GameConfig.getEffectTemplate(clip)?.key ?? 0;
  let isDue = true;
  const once = () => {
    if (!isDue || parent.destroyed) return;
    isDue = false;
    then();
  };
  const onFrame = (frame: number) => frame >= key && once();
  TipsView.showEffect(clip, parent, parent.width / 2, parent.height / 2, { end: once, frame: onFrame });
}
