import { SkillView } from '@/component';
import { dialogText } from '@/component/dialog/dialogText';
import { fontSize, onPaper } from '@/component/layout/tokens';
import { drawPicture, drawRichText, measureRichText, type ProgressBar, type Sprite } from '@/engine';
import type { Skill } from '@/model/meta/warrior/Skill';
import { GameResource } from '@/utils/GameResource';

const TREND = 30;
const HOLD_MS = 320;

/** A skill's icon with its level, and a mark of what it is good for. A long press tells about it. */
export class MajorSkillTypeItemView extends SkillView {
  override showLevel = true;

  constructor(size = 90) {
    super(size, size);
    this.tooltipDelay = HOLD_MS;
  }

  override drawText(): void {
    super.drawText();
    const trend = (this.skill as Skill | null)?.getTemplate().trend;
    if (trend) drawPicture(this.textView.graphics, `ui/warrior/skill_trend_${trend}.png`, -4, -4, TREND, TREND);
  }
}

/** Writes what a skill does into a box on paper, in as many lines as it takes. The box gets their height. */
export function writeDesc(box: Sprite, text: string, size: number = fontSize.body): void {
  const style = { font: 'body', size, color: onPaper.text, width: box.width, wordWrap: true, leading: 8 } as const;
  box.graphics.clear();
  drawRichText(box.graphics, dialogText(text), 0, 0, style);
  box.height = measureRichText(dialogText(text), style).height;
}

/** Shows how far a skill has come within its level. A skill that isn't learnt has no bar. */
export function showProficiency(bar: ProgressBar, skill: Skill): void {
  const { exp, needExp } = skill;
  bar.visible = skill.isLearn();
  bar.value = needExp ? Math.min(1, exp / needExp) : 1;
  bar.label = needExp ? GameResource.fill('{0}/{1}', exp, needExp) : '熟練度已滿';
}
