import {
  AttrRows,
  attrLines,
  attrText,
  EffectView,
  EquipItemView,
  FcView,
  ItemViewWithNameV_88_80,
  showRedDot,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { ink, onPaper } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { TipsView } from '@/core/ui';
import { type PointerEvt, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { Item } from '@/model/meta/item/Item';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { DETAIL_GUIDES } from './detailGuides';
import { EquipDetailMaterialView } from './EquipDetailMaterialView';
import type layout from './EquipDetailView.layout';
import { writeName } from './writeName';

const MATERIAL_STEP = 124;

export interface EquipDetailView extends Named<typeof layout> {}

/** A worn piece, and what it can be forged into. */
export class EquipDetailView extends AbstractPopup implements GuideClient {
  /** The forging plays. */
  notClose = false;
  materials: EquipDetailMaterialView[] = [];

  private readonly itemView = new EquipItemView();
  private readonly forgeMaterialView = new ItemViewWithNameV_88_80();
  private readonly forgeTargetView = new ItemViewWithNameV_88_80();
  private readonly fcView = new FcView('center');
  private readonly rows = new AttrRows();
  private readonly forgeLight = EffectView.create();

  constructor(readonly slot: WarriorEquip) {
    super(true);
  }

  /** The first material of which too few are held. */
  get shortMaterial(): EquipDetailMaterialView | null {
    return this.materials.find(({ isMet }) => !isMet) ?? null;
  }

  override createChildren(): void {
    super.createChildren();
    const { slot, forgeBtn, forgeLight } = this;
    this.itemBox.addChild(this.itemView);
    this.fromBox.addChild(this.forgeMaterialView);
    this.toBox.addChild(this.forgeTargetView);
    this.fcBox.addChild(this.fcView);
    this.attrBox.addChild(this.rows).centerY = 0;
    forgeBtn.addChild(forgeLight).pos(forgeBtn.width / 2, forgeBtn.height / 2);
    forgeLight.setData('forge_btn', true, true).mouseEnabled = false;
    slot.onUpdate(this, this.draw);
    slot.onFlagChange(this, this.drawTip);
    this.draw();
  }

  override onClose(e?: PointerEvt): void {
    if (!this.notClose) super.onClose(e);
  }

  draw(): void {
    const { slot } = this;
    const { item } = slot;
    if (!item) return;
    const [own, bonus] = [item.getAttributes(), item.getEquipStrengthenValueList()];
    const gains = Object.fromEntries(attrLines(bonus).map(({ name, value }) => [name, `強化 ${value}`]));
    this.itemView.dataSource = slot;
    writeName(this.nameBox, slot);
    this.fcView.setValue(item.getFc());
    this.rows.setData(attrLines(own).map((line) => ({ ...line, gain: gains[line.name] })));
    writeIn(this.innerDesc, GameData.itemData.getDesc(item.template), { align: 'center', color: onPaper.soft });
    this.devilBtn.visible = GameData.featureData.isFeatureOpen(FeatureId.DEVIL_STONE_EQUIP);
    this.drawForge(item);
    this.drawTip();
  }

  /** The forging, on a darkened stage that takes no taps. */
  showEffect(done: () => void): void {
    const { width, height } = ClientConfig;
    const veil = this.addChild(new Sprite())
      .pos(-width, -height)
      .size(3 * width, 3 * height);
    veil.graphics.drawRect(0, 0, veil.width, veil.height, ink[900], null, 0, 0.6);
    veil.mouseEnabled = this.notClose = true;
    // The piece stays in the light.
    this.addChild(this.equipBg);
    const { x, y, width: w, height: h } = this.equipBg;
    TipsView.showEffect('equip_forge', this, x + w / 2, y + h / 2, { end: done });
  }

  getGuideList(): number[] {
    return [...DETAIL_GUIDES.keys()];
  }

  getGuideTarget(id: number): Sprite | null {
    const mayPoint = this.visible && !this.notClose && !this.slot.warrior.noPosAndLevel();
    return (mayPoint && DETAIL_GUIDES.get(id)?.(this)) || null;
  }

  getGuideRect(): null {
    return null;
  }

  private drawForge(item: Item): void {
    const { forgeResult } = item.template;
    const costs = forgeResult ? item.getEquipTemplate().forgeConsumes : [];
    this.innerForge.visible = !!forgeResult;
    this.topLabel.visible = this.forgeBtn.disabled = !forgeResult;
    for (const cell of this.materials) cell.destroy();
    const step = Math.min(MATERIAL_STEP, this.materialList.width / Math.max(1, costs.length));
    this.materials = costs.map((cost, i) => {
      const cell = this.materialList.addChildAt(new EquipDetailMaterialView(), i);
      cell.x = Math.round((this.materialList.width - cell.width) / 2 + (i - (costs.length - 1) / 2) * step);
      return Object.assign(cell, { name: `material${cost.id}`, dataSource: cost });
    });
    if (!forgeResult) return;
    const next = Item.createBy(forgeResult, 1);
    const forge = GameData.featureData.getFeature(FeatureId.EQUIP_FORGE);
    this.forgeMaterialView.dataSource = item.template;
    this.forgeTargetView.dataSource = next.template;
    const note = forge.open ? `鍛造後：${attrText(next.getAttributes())}` : `<#o>${forge.getLockDesc()}<#n>`;
    writeIn(this.gainBox, note, { align: 'center', color: onPaper.soft });
  }

  private drawTip(): void {
    const { slot } = this;
    const shows = (flags: number) => slot.hasFlag(flags) && !slot.warrior.noPosAndLevel();
    showRedDot(this.strengthenBtn, shows(WarriorEquip.FLAG_STRENGTHEN));
    showRedDot(this.replaceBtn, shows(WarriorEquip.FLAG_BETTER));
    showRedDot(this.devilBtn, shows(WarriorEquip.FLAG_BETTER_STONE | WarriorEquip.FLAG_STONE_UPGRADE), 68, 12);
    showRedDot(this.forgeBtn, shows(WarriorEquip.FLAG_FORGE));
    this.forgeLight.visible = this.itemView.hasRedPoint = shows(WarriorEquip.FLAG_FORGE);
  }
}
