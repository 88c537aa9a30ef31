import { RevelCorner, StrengthenChainTooltip, showRedDot, TooltipProxy, WarriorSelfAttrTipsView } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { EquipTemplate } from '@/conf/gear/EquipTemplate';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Warrior } from '@/model/meta/warrior/Warrior';
import type { GuideClient } from '@/view/GuideClient';
import { WarriorBaseView } from '../WarriorBaseView';
import { EquipBottomView } from './EquipBottomView';
import type layout from './EquipView.layout';
import { EquipViewItem } from './EquipViewItem';
import { EQUIP_GUIDES } from './equipGuides';

const REVEL_STAGE = 1004;
/** From the stage's sides: the arrows keep clear of the slots. */
const ARROW_INSET = 136;
/** Between the point of a spear and the hair. */
const REVEL_X = 178;
const ROUND_DOT = [68, 12] as const;

export interface EquipView extends Named<typeof layout> {}

/** A hero with the six pieces that he wears, his level and his skills. */
export class EquipView extends WarriorBaseView implements GuideClient {
  readonly bottomView = new EquipBottomView();
  /** In the order of their categories. */
  readonly cells = EquipTemplate.EQUIP_CATEGORY.map(() => new EquipViewItem());
  private tooltips: TooltipProxy[] = [];

  constructor(warrior: Warrior) {
    super(warrior, 'EquipView');
  }

  /** The level from which one tap dresses a hero. */
  get fastDressLevel(): number {
    return GameConfig.getFeatureTemplate(FeatureId.EQUIP_FAST_DRESS)?.level ?? 0;
  }

  /** The slots share the height of the picture. */
  layout(): void {
    const { cells, equipView } = this;
    cells.forEach((cell, i) => {
      cell.y = Math.round(((equipView.height - cell.height) * i) / (cells.length - 1));
    });
  }

  getCell(category: number): EquipViewItem | null {
    return this.cells[EquipTemplate.EQUIP_CATEGORY.indexOf(category)] ?? null;
  }

  getGuideList(): number[] {
    return [...EQUIP_GUIDES.keys()];
  }

  getGuideTarget(id: number): Sprite | null {
    return (this.visible && EQUIP_GUIDES.get(id)?.(this)) || null;
  }

  getGuideRect(): null {
    return null;
  }

  protected createParts(): void {
    const { bg, showcase } = this;
    this.middelBg.addChild(this.bottomView);
    this.equipView.addChildren(...this.cells);
    bg.addChild(new RevelCorner([REVEL_STAGE])).pos(REVEL_X, 22);
    showcase.leftBtn.x = ARROW_INSET + 16;
    showcase.rightBtn.right = ARROW_INSET;
    this.selfDetailBtn.visible = ClientConfig.debug;
    this.tooltips = [
      new TooltipProxy(this.strengthenChainBtn, null, StrengthenChainTooltip),
      new TooltipProxy(this.selfDetailBtn, null, WarriorSelfAttrTipsView),
    ];
    GameData.featureData.on('FEATURE_UPDATE', this, this.onUpdate);
  }

  protected override setWarriorData(warrior: Warrior): void {
    super.setWarriorData(warrior);
    for (const tooltip of this.tooltips) tooltip.toolTipData = warrior;
    this.bottomView.setWarriorData(warrior);
  }

  protected draw(): void {
    const { warrior, fastDressBtn, formBtn, equipChainBtn } = this;
    this.cells.forEach((cell, i) => {
      cell.dataSource = warrior.gear.equipList[i];
    });
    this.bottomView.draw(warrior);
    this.resetBtn.visible = !warrior.isMajor();
    fastDressBtn.gray = warrior.level < this.fastDressLevel;
    showRedDot(fastDressBtn, !fastDressBtn.gray && warrior.hasFlag(Warrior.FLAG_BETTER_EQUIP));
    formBtn.visible =
      warrior.getFormShowList().length > 1 && GameData.featureData.isFeatureOpen(FeatureId.WARRIOR_FORMS);
    showRedDot(formBtn, warrior.hasFlag(Warrior.FLAG_ACTIVE_FORM), ...ROUND_DOT);
    equipChainBtn.label = `啟靈${GameConfig.getEquipChainTemplate(warrior.gear.chainLevel)?.level ?? 0}`;
    showRedDot(equipChainBtn, warrior.hasFlag(Warrior.FLAG_CHAIN_SKILL), ...ROUND_DOT);
    const strengthened = GameConfig.getStrengthenChainTemplate(warrior.gear.strengthenChainLevel)?.level ?? 0;
    this.strengthenChainBtn.label = `強化+${strengthened}`;
  }
}
