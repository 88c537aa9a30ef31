import {
  ItemContext,
  ItemViewWithTex,
  Showcase,
  type ShowcaseData,
  SkillView,
  showRedDot,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { Elf } from '@/model/meta/elf/Elf';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ElfGrowthView } from '../ElfGrowthView';
import { attackWord, inheritedAttack, ownAttack, percent, skillOf, starsOf } from '../elfLooks';
import { ElfAttrInfoTooltip } from './ElfAttrInfoTooltip';
import type layout from './ElfUpgradeView.layout';
import { ElfWaveTooltip } from './ElfWaveTooltip';

const COST_LINE = 36;

function describe(elf: Item): ShowcaseData {
  const { id, name, color, assets } = elf.getElfTemplate();
  const stars = starsOf(elf.getElfStar(), GameData.elfData.getElfMaxStar(id));
  return { name, color, stars, power: elf.getElfFc(), figure: { url: AssetsUtil.getBodyUrl(assets), floats: true } };
}

export interface ElfUpgradeView extends Named<typeof layout> {}

/** The tab on which a spirit gains levels. */
export class ElfUpgradeView extends ElfGrowthView {
  readonly showcase = new Showcase({ describe, loop: false, largest: 0.88 });
  private readonly skillView = new SkillView(96, 88);
  private readonly costViews: ItemViewWithTex[] = [];
  private shownElves: readonly Item[] = [];
  private attrTooltip!: TooltipProxy;
  private waveTooltip!: TooltipProxy;

  constructor() {
    super(FeatureId.ELF_UPGRADE, Elf.FLAG_LEVEL);
  }

  override createChildren(): void {
    super.createChildren();
    this.showcaseBox.addChild(this.showcase).on('E_SWITCH', this, this.onSwitchElf);
    this.skillBox.addChild(this.skillView).showLevel = true;
    this.attrTooltip = new TooltipProxy(this.attTip, null, ElfAttrInfoTooltip);
    this.waveTooltip = new TooltipProxy(this.attackBg, null, ElfWaveTooltip);
  }

  /** Light rises around the figure. */
  playLevelUp(): void {
    const { showcaseBox: box } = this;
    TipsView.showEffect('skill_upgrade_step', box, box.width / 2, box.height * 0.56, { scale: 2 });
    TipsView.showTextTweenEffect('upgrade_succ', { parent: box, x: box.width / 2, y: box.height - 130, clip: '' });
  }

  protected draw(elf: Item, elves: Item[]): void {
    const { level } = elf.getElf();
    const maxLevel = GameData.elfData.getElfMaxLevel(elf.template.color);
    this.drawShowcase(elf, elves);
    writeIn(this.levelBox, `等級 ${level}<${onPaper.soft}>/${maxLevel}<#n>`, { font: 'title', size: 28 });
    this.drawAttack(elf);
    this.drawAttributes(elf);
    const skill = skillOf(elf.getElfStarTemplate());
    this.skillView.dataSource = skill;
    const type = skill?.getTypeTemplate()?.name ?? '';
    writeIn(this.skillNameBox, `${skill?.name ?? ''}　<${onPaper.soft}>${type}<#n>`, { font: 'title', size: 23 });
    this.drawCosts(elf);
  }

  protected upRedTip(): void {
    showRedDot(this.upgradeBtn, !!this.selectElf?.hasFlag(this.flag));
  }

  private onSwitchElf(elf: Item): void {
    this.setData(elf);
    this.listView.reveal();
  }

  /** While it shows the same spirit, its power counts up. */
  private drawShowcase(elf: Item, elves: Item[]): void {
    const { showcase, shownElves } = this;
    const isSame = elves.length === shownElves.length && elves.every((one, i) => one === shownElves[i]);
    this.shownElves = elves;
    if (isSame && showcase.current === elf) showcase.redraw();
    else showcase.setData(elves, elf);
  }

  private drawAttack(elf: Item): void {
    const word = attackWord(elf.getElfTemplate());
    const attack = ownAttack(elf) + inheritedAttack(elf);
    const { floorForce, ceilForce } = elf.getElf().getForce();
    const [least, most] = [floorForce, ceilForce].map((force) => Math.ceil((attack * force) / 100));
    writeIn(this.attackBox, `攻擊 <#c>${least}～${most}<#n>`, { font: 'title', size: 26, align: 'right' });
    this.waveTooltip.toolTipData = `禦靈出手時，傷害在總${word}<#o>${attack}<#n>的<#g>${floorForce}%～${ceilForce}%<#n>之間浮動。升星可提高這個範圍。`;
  }

  private drawAttributes(elf: Item): void {
    const template = elf.getElfTemplate();
    const { attKey, attRate, color } = template;
    const next = GameConfig.getElfLevelTemplate(color, elf.getElf().level + 1);
    const gain = next ? Math.round((next[attKey] - (elf.getElfLevelTemplate()?.[attKey] ?? 0)) * attRate) : 0;
    const fact = (name: string, value: string | number) => `<${onPaper.soft}>${name}<#n> ${value}`;
    writeIn(this.ownBox, fact(attackWord(template), ownAttack(elf)) + (gain ? ` <#g>+${gain}<#n>` : ''));
    writeIn(this.inheritedBox, fact('繼承主角', percent(elf.getElfStarTemplate()?.majorAttRate ?? 0)));
    writeIn(this.crBox, fact('暴擊', PropertyConstants.getFormatValue('cr', elf.getAttributes().cr ?? 0)));
    this.attrTooltip.toolTipData = elf;
  }

  private drawCosts(elf: Item): void {
    const isMax = elf.strengthenMax;
    this.maxLabel.visible = isMax;
    this.upgradeBtn.visible = this.costBox.visible = !isMax;
    for (const [i, cost] of (elf.getElfLevelTemplate()?.getConsumeList() ?? []).entries()) {
      this.costViews[i] ??= this.costBox
        .addChild(
          new ItemViewWithTex(new ItemContext({ showNeed: true, fontSize: 24, colorMap: TextUtil.colorBrightMap })),
        )
        .pos(0, i * COST_LINE);
      this.costViews[i].dataSource = cost;
    }
  }
}
