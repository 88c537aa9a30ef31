import { FcView, hover, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { FeatureId } from '@/conf/feature/FeatureId';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { TipsView } from '@/core/ui';
import { Image, type Sprite } from '@/engine';
import { EquippedArtifact } from '@/model/meta/artifact/EquippedArtifact';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ARTIFACT_MATERIAL } from '@/model/service/common/artifact/ArtifactService';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { GearSheet } from '../GearSheet';
import { SOCKET } from '../Socket';
import type layout from './ArtifactView.layout';
import { ArtifactViewItem } from './ArtifactViewItem';

const GUIDE_SLOT = 15705;
/** On the wheel: top, right, bottom and left. */
const PLACES: Record<number, [x: number, y: number]> = {
  1401: [214, 18],
  1402: [410, 214],
  1403: [214, 410],
  1404: [18, 214],
};
/** Points at the button while a demon within reach drops something better. */
const ARROW = { x: 100, y: -26, ms: 2400 };
const WHEEL = 540;
const TURN = 0.05;

export interface ArtifactView extends Named<typeof layout> {}

/** The artifacts that the protagonist wears, and what raising the chosen one brings. */
export class ArtifactView extends AbstractFullPopup implements GuideClient {
  private readonly items: Record<number, ArtifactViewItem> = {};
  private readonly power = new FcView('center');
  private readonly feature = GameData.featureData.getFeature(FeatureId.ARTIFACT_WEARING);
  private readonly apparelFeature = GameData.featureData.getFeature(FeatureId.WEAPON_LOOKS);
  private readonly arrow = Object.assign(new Image(skinUrl('riseArrow')), { rotation: 90 });
  private sheet!: GearSheet;
  private select = 0;

  get selected(): EquippedArtifact {
    return GameData.artifactData.equippedArtifacts[this.select];
  }

  /** Null at the top level, and for an empty place. */
  get upgradeCost(): ConsumeItem | null {
    const next = this.selected.getNextTemplate();
    return next && ConsumeItem.createBy(ARTIFACT_MATERIAL, next.consumeNum);
  }

  override createChildren(): void {
    super.createChildren();
    const { equippedArtifactList } = GameData.artifactData;
    this.sheet = new GearSheet(this);
    for (const slot of equippedArtifactList) {
      this.items[slot.category] = this.centerBg.addChild(new ArtifactViewItem(slot)).pos(...PLACES[slot.category]);
      slot.onUpdate(this, () => this.callLater(this, this.draw));
    }
    this.centerBg.addChild(this.power).pos(WHEEL / 2, WHEEL / 2 - 23);
    this.feature.onUpdate(this, () => this.callLater(this, this.draw));
    this.on('SELECT_ARTIFACT', this, this.onSelectArtifact);
    this.replaceBtn.addChild(this.arrow).pos(ARROW.x, ARROW.y);
    hover(this.arrow, { x: 0, y: 6, ms: ARROW.ms });
    writeIn(this.tipBox, '長按圖示可查看<#g>仙器<#n>詳細資訊', { on: 'dark', size: 20, align: 'center' });
    this.apparelFeature.onUpdate(this, this.drawApparelTip);
    this.drawApparelTip();
    this.frameLoop(1, this, () => (this.turnView.rotation += TURN));
    this.onSelectArtifact(equippedArtifactList[0].category);
  }

  onSelectArtifact(category: number): void {
    if (category === this.select) return;
    this.items[this.select]?.setSelect(false);
    this.select = category;
    this.items[category].setSelect(true);
    this.draw();
  }

  /** An artifact was put on, taken off or raised. */
  artifactUpdate(item: Item): void {
    const cell = this.items[item.template.category];
    if (item.pos && cell) TipsView.showEffect('equip_succ', cell, SOCKET / 2, SOCKET / 2);
    this.draw();
  }

  getGuideList(): number[] {
    return [GUIDE_SLOT];
  }

  getGuideTarget(): Sprite | null {
    const category = this.visible ? GameData.artifactData.getCanEquipCategory() : 0;
    if (!category) return null;
    return category === this.select && this.selected.item ? this.replaceBtn : this.items[category];
  }

  getGuideRect(): null {
    return null;
  }

  private drawApparelTip(): void {
    showRedDot(this.apparelBtn, this.apparelFeature.displayTipNum > 0);
  }

  private draw(): void {
    const { selected: slot } = this;
    this.power.setValue(GameData.warriorData.getArtifactFc());
    this.arrow.visible = !slot.hasFlag(EquippedArtifact.FLAG_BETTER) && slot.hasPath();
    this.sheet.setData({
      item: slot.item,
      now: slot.getTemplate(),
      next: slot.getNextTemplate(),
      cost: this.upgradeCost,
      hint: '點擊裝備按鈕可裝備仙器',
      hasBetter: slot.hasFlag(EquippedArtifact.FLAG_BETTER),
      canUpgrade: slot.hasFlag(EquippedArtifact.FLAG_UPGRADE),
    });
  }
}
