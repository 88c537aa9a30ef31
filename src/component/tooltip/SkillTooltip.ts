import { onDark } from '@/component/layout/tokens';
import { GameUtil } from '@/model/meta/GameUtil';
import { type SkillSource, SkillView, skillLevelOf, skillTemplateOf } from '../warrior/SkillView';
import { CardTooltip } from './CardTooltip';

/** What a skill does at its level. */
export class SkillTooltip extends CardTooltip {
  protected readonly cell = new SkillView();

  override setTooltipData(skill: SkillSource): void {
    super.setTooltipData(skill);
    const template = skillTemplateOf(skill);
    if (!template) return;
    const level = skillLevelOf(skill);
    const type = template.getTypeTemplate()?.name ?? '';
    this.cell.dataSource = skill;
    this.drawCard({
      name: template.name,
      color: onDark.number,
      kind: [type, level > 0 ? GameUtil.getShowLevel(level) : '未解鎖'].filter(Boolean).join('　'),
      text: template.getDesc(Math.max(1, level)),
    });
  }
}
