import { AttrRows, attrLines, CostRow, showRedDot, TooltipProxy } from '@/component';
import type { Named } from '@/component/layout';
import type { SoulEquipForgeTemplate } from '@/conf/gear/gear';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { GameData } from '@/model/meta/GameData';
import { SoulEquipCell } from '@/model/meta/gear/SoulEquipCell';
import type { Item } from '@/model/meta/item/Item';
import { SoulEquipWashAttrTipsView } from '../tooltips';
import { SoulAltarPage } from './SoulAltarPage';
import type layout from './SoulEquipForgeView.layout';
import { SoulSkillView } from './SoulSkillView';

export interface SoulEquipForgeView extends Named<typeof layout> {}

/** Forges a skill into a piece. A forged one is washed for another skill, or taken back. */
export class SoulEquipForgeView extends SoulAltarPage {
  private readonly forge: SoulEquipForgeTemplate;
  private readonly rows = new AttrRows({ columns: 2 });
  private readonly skillView = new SoulSkillView();
  private readonly costRow = new CostRow({ size: 100 });

  constructor(item: Item) {
    super(item, 'SoulEquipForgeView');
    this.forge = SoulEquipCell.getForgeTemplate(item)!;
    this.attrBox.addChild(this.rows);
    this.skillBox.addChild(this.skillView);
    this.costBox.addChild(this.costRow);
    new TooltipProxy(this.ruleBtn, this.forge.skillList, SoulEquipWashAttrTipsView);
    this.draw();
  }

  /** Of the next step: the forging, or a wash. */
  get costs(): ConsumeItem[] {
    return this.soulEquip.forge ? this.forge.washConsumes : this.forge.consumes;
  }

  draw(): void {
    const { forge, optionSkillId, washSkillId } = this.soulEquip;
    this.rows.setData(attrLines(this.soulEquip.getAttributes()));
    this.skillView.setSkill(forge ? optionSkillId : 0);
    this.costRow.setData(this.costs);
    this.forgeBtn.visible = !forge;
    const slot = GameData.warriorData.getWarrior(this.equip.pos)?.gear.getSlot(this.equip);
    showRedDot(this.forgeBtn, !!slot?.hasFlag(SoulEquipCell.FLAG_FORGE));
    this.resetBtn.visible = this.washBtn.visible = forge;
    this.offerBtn.visible = forge && washSkillId > 0;
  }
}
