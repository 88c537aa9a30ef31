import { skinGrid, skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { drawPicture, measureTextWidth } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameUtil } from '@/model/meta/GameUtil';
import { CellView } from '../item/CellView';
import { SkillTooltip } from '../tooltip/SkillTooltip';

/** A skill that somebody has, or will have: level 0 tells that it is still locked. */
export interface SkillHolder {
  getTemplate(): SkillTemplate | null;
  getLevel?(): number;
  level?: number;
}

export type SkillSource = SkillHolder | SkillTemplate | null;

export const skillTemplateOf = (skill: SkillSource): SkillTemplate | null =>
  skill instanceof SkillTemplate ? skill : (skill?.getTemplate() ?? null);

/** The level that the holder has reached; of a plain template its own. */
export const skillLevelOf = (skill: SkillSource): number => skill?.getLevel?.() ?? skill?.level ?? 0;

const TEXT_SIZE = 18;

/** The icon of a skill. Its ground tells how it works, and a press what it does. */
export class SkillView extends CellView<SkillSource> {
  /** The ground of the texts, which lies below all texts of a list. */
  readonly textBgView = this.addLayer(30);
  showLevel = false;
  showType = false;
  showName = false;
  /** A skill that isn't unlocked says so. */
  showLockText = false;

  constructor(cellSize = 90, contentSize = 80) {
    super(cellSize, contentSize);
    this.tooltipClass = SkillTooltip;
  }

  get skill(): SkillSource {
    return this.dataSource;
  }

  draw(): void {
    this.drawCell();
    this.drawIcon();
    this.drawText();
    this.drawRedPoint();
  }

  /** The icons bring their own ground; variants may put one below them. */
  drawCell(): void {
    this.cellView.graphics.clear();
  }

  drawIcon(): void {
    this.itemView.graphics.clear();
    const template = skillTemplateOf(this.skill);
    if (template) this.drawContent(AssetsUtil.getSkillUrl(template.icon));
    this.itemView.gray = this.showLockText && this.isLocked;
  }

  drawText(): void {
    this.textView.graphics.clear();
    this.textBgView.graphics.clear();
    const { skill, cellSize } = this;
    const template = skillTemplateOf(skill);
    if (!template) return;
    const isLocked = this.showLockText && this.isLocked;
    const type = this.showType && !isLocked ? (template.getTypeTemplate()?.name ?? '') : '';
    if (type) this.drawLabel(type, 0);
    const level = skillLevelOf(skill);
    const below = isLocked
      ? this.lockText
      : this.showName
        ? template.name
        : this.showLevel && level
          ? GameUtil.getShowLevel(level)
          : '';
    if (below) this.drawLabel(below, cellSize - TEXT_SIZE - 6);
  }

  protected override redraw(): void {
    this.draw();
  }

  /** What a locked skill says. */
  protected get lockText(): string {
    return '未解鎖';
  }

  private get isLocked(): boolean {
    return !(this.skill instanceof SkillTemplate) && !!this.skill && skillLevelOf(this.skill) === 0;
  }

  private drawLabel(text: string, y: number): void {
    const { cellSize } = this;
    const width = measureTextWidth(text, TEXT_SIZE, 'body', true) + 12;
    const height = TEXT_SIZE + 6;
    const ground = { grid: skinGrid('cellTag') };
    drawPicture(this.textBgView.graphics, skinUrl('cellTag'), (cellSize - width) / 2, y, width, height, ground);
    this.textView.graphics.fillText(text, cellSize / 2, y + height / 2, {
      font: 'body',
      size: TEXT_SIZE,
      bold: true,
      color: onDark.text,
      stroke: ink[900],
      strokeWidth: 2,
      align: 'center',
      valign: 'middle',
    });
  }
}

export class SkillView_90_80 extends SkillView {}

export class SkillView_106_96 extends SkillView {
  constructor(cellSize = 106, contentSize = 96) {
    super(cellSize, contentSize);
  }
}
