import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { Box } from '@/engine';
import { AwakenSkill } from '@/model/meta/warrior/AwakenSkill';
import { AbstractPopup } from '@/view';
import { writeIn } from '../control/writeIn';
import { CostRow } from '../item/CostRow';
import type layout from './AwakenSkillUpgradeView.layout';
import { SkillView_106_96 } from './SkillView';

const BUTTON_ROOM = 130;
/** The skill stands beside its next level, or alone in the middle. */
const CURRENT_X = { beside: 40, alone: 201 };

export interface AwakenSkillUpgradeView extends Named<typeof layout> {}

/** An awakening skill beside its next level, and what that costs. */
export class AwakenSkillUpgradeView extends AbstractPopup {
  private readonly costs = new CostRow();

  /** `isLent`: it grows with its hero's awakening alone. */
  constructor(
    readonly skill: AwakenSkill,
    private readonly isLent = false,
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.costBox.addChild(this.costs);
    if (this.isLent) this.height -= BUTTON_ROOM;
    this.skill.onUpdate(this, this.draw);
    this.skill.onFlagChange(this, this.draw);
    this.draw();
  }

  draw(): void {
    const { skill, upgradeBtn } = this;
    const next = GameConfig.getWarriorAwakenSkillTemplate(skill.awakenSkillId, skill.level + 1);
    this.nameLabel.text = skill.getTemplate().name;
    this.currBox.x = next ? CURRENT_X.beside : CURRENT_X.alone;
    this.nextBox.visible = !!next;
    this.drawLevel(this.currIcon, this.currText, skill.level);
    if (next) this.drawLevel(this.nextIcon, this.nextText, next.level);
    this.costs.setData(this.isLent ? [] : (next?.consumes ?? []));
    const tip = this.isLent ? '隨覺醒階段提升' : '';
    writeIn(this.tipBox, next ? tip : '技能已達最高等級', {
      font: 'title',
      size: 28,
      color: onPaper.warn,
      align: 'center',
    });
    upgradeBtn.label = next ? '升級' : '已滿級';
    upgradeBtn.disabled = !next;
    upgradeBtn.visible = !this.isLent;
  }

  private drawLevel(iconBox: Box, textBox: Box, level: number): void {
    const skill = Object.assign(new AwakenSkill(this.skill.awakenSkillId), { level });
    const icon = (iconBox.children[0] as SkillView_106_96) ?? iconBox.addChild(new SkillView_106_96());
    icon.showLevel = true;
    icon.dataSource = skill;
    writeIn(textBox, skill.getTemplate().getDesc(level), {
      size: 24,
      color: onPaper.number,
      align: 'center',
      wraps: true,
    });
  }
}
