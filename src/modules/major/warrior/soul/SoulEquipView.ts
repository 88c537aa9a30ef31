/*
 * Shows what a hero's soul equipment gives him: the slots around their wheel, the set with its
 * skill, and the sum of the attributes. The parts are made once in createParts. draw then reads
 * the hero's gear afresh and writes over them, so it must not run before createParts.
 */
import { attrLines, TooltipProxy, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { SoulEquipSuitTemplate } from '@/conf/gear/SoulEquipSuitTemplate';
import { Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorBaseView } from '../WarriorBaseView';
import type layout from './SoulEquipView.layout';
import { SoulEquipWearView } from './SoulEquipWearView';
import { skillText } from './souls';
import { SoulEquipAttrTipsView } from './tooltips';

/**
 * Two columns of four rows. The rows take 132 of the 136 that attrBox offers, and the second
 * column ends at 148 + 142 = 290, its full width.
 */
const BONUS = { width: 148, height: 33, most: 8 };

export interface SoulEquipView extends Named<typeof layout> {}

/** A hero with his four pieces of soul equipment, their set and what they add. */
export class SoulEquipView extends WarriorBaseView {
  readonly wearView = new SoulEquipWearView();
  private readonly skill = TextUtil.createHtmlDivElement(21, true, onPaper.text);
  /**
   * Filled row by row: box 5 lies at x 148 and y 66.
   */
  private readonly bonuses = Array.from({ length: BONUS.most }, (_, i) =>
    new Sprite().pos((i % 2) * BONUS.width, Math.floor(i / 2) * BONUS.height).size(BONUS.width - 6, BONUS.height),
  );
  private tooltip: TooltipProxy | null = null;

  constructor(warrior: Warrior) {
    super(warrior, 'SoulEquipView');
  }

  /** Raising a worn piece changes the page without a word of the hero's. */
  override onUpdate(): void {
    // Called by the mediator too, when the attributes of a worn piece change.
    super.onUpdate();
  }

  protected createParts(): void {
    this.wearBox.addChild(this.wearView);
    this.attrBox.addChildren(...this.bonuses);
    Object.assign(this.skillBox.addChild(this.skill).style, { width: this.skillBox.width, leading: 5 });
    this.tooltip = new TooltipProxy(this.attrBtn, null, SoulEquipAttrTipsView);
  }

  protected draw(): void {
    const { warrior } = this;
    const { PIECES } = SoulEquipSuitTemplate;
    // Without any set information the type and the count are 0. The texts below depend on whether
    // a template is found for the type.
    const { type = 0, count = 0 } = warrior.gear.getSuitWearInfo() ?? {};
    const suit = SoulEquipSuitTemplate.getByType(type);
    // The proxy is made without data, so it gets the hero here. The exclamation mark relies on
    // createParts having run.
    this.tooltip!.toolTipData = warrior;
    this.wearView.setWarriorData(warrior);
    // A set with fewer than PIECES worn shows how far it has come, and its skill is dimmed to 0.7
    // further down.
    const state = count >= PIECES ? '<#g>已啟動<#n>' : `<#o>${count}/${PIECES}<#n>`;
    writeIn(this.suitBox, suit ? `${suit.name}套裝　${state}` : '暫未穿戴禦魂', { font: 'title', size: 27 });
    const skill = suit ? skillText(suit.skillId) : '穿戴四件同名禦魂，即可啟動套裝技能。';
    this.skill.innerHTML = TextUtil.parse(skill, null, TextUtil.colorBrightMap);
    this.skill.alpha = count >= PIECES ? 1 : 0.7;
    const lines = attrLines(warrior.gear.getSoulEquipAttr()).map(({ name, value }) => `${name} <#g>${value}<#n>`);
    // Every box is written each time, also those past the last line, as there may be fewer lines
    // than before. With 3 lines, boxes 3 to 7 get undefined. With none, the first box says that
    // there is no bonus.
    this.bonuses.forEach((box, i) => {
      writeIn(box, lines.length || i ? lines[i] : '暫無加成', { size: 21, color: onPaper.soft });
    });
  }
}
