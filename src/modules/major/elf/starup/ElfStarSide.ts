import { SkillView, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { ElfStarTemplate } from '@/conf/elf/elf';
import { View } from '@/engine';
import type { Item } from '@/model/meta/item/Item';
import { attackWord, percent, skillOf } from '../elfLooks';
import { ElfAttrExtendsTooltip, type Inheritance } from './ElfAttrExtendsTooltip';
import type layout from './ElfStarSide.layout';

export interface ElfStarSide extends Named<typeof layout> {}

/** What a spirit has at one star: its skill, and what it inherits. */
export class ElfStarSide extends View {
  private readonly skillView = new SkillView(88, 80);
  private readonly tooltip: TooltipProxy;

  /** `isNext`: the star that it is still to reach. */
  constructor(private readonly isNext: boolean) {
    super();
    this.createView('ElfStarSide');
    this.skillBox.addChild(this.skillView).showLevel = true;
    this.tooltip = new TooltipProxy(this.attTip, null, ElfAttrExtendsTooltip);
  }

  /** Without a star it hides. */
  setData(elf: Item, starTemplate: ElfStarTemplate | null): void {
    this.visible = !!starTemplate;
    if (!starTemplate) return;
    const skill = skillOf(starTemplate);
    const color = this.isNext ? onPaper.good : onPaper.text;
    const writing = { color: onPaper.soft };
    this.skillView.dataSource = skill;
    this.tooltip.toolTipData = { elf, starTemplate } satisfies Inheritance;
    writeIn(this.harmBox, `技能傷害 <${color}>${skill?.attPer ?? 0}%<#n>`, writing);
    const rate = `<${color}>${percent(starTemplate.majorAttRate)}<#n>`;
    writeIn(this.rateBox, `繼承${attackWord(elf.getElfTemplate())} ${rate}`, writing);
  }
}
