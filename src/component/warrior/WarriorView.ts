import { ink, onDark } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, type PointerEvt } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameUtil } from '@/model/meta/GameUtil';
import { EffectView } from '../clip/EffectView';
import { CellView } from '../item/CellView';
import { WarriorTooltip } from '../tooltip/WarriorTooltip';
import { type ShownWarrior, showWarrior, type WarriorSource } from './shownWarrior';

/** The glow around a legend rests so many ticks between two rounds. */
const LEGEND_PAUSE = 75;
const FULL_SIZE = 104;
/** Heads are round: a little smaller than the things in other cells, they leave the frame free. */
const HEAD_SHARE = 0.88;

/** A hero's head on the ground of his quality, with his level and stars. A tap raises "WARRIOR_CLICK" with him. */
export class WarriorView extends CellView<WarriorSource> {
  showStar = true;
  /** The favour page puts a sun beside him. */
  showFavorSun = false;
  /** The glow around legends, while there is one, and the second one that only the greatest have. */
  legendEffect: EffectView | null = null;
  superEffect: EffectView | null = null;
  protected readonly effectLayer = this.addLayer(50);

  constructor(
    cellSize = 104,
    contentSize = 96,
    public showLevel = true,
  ) {
    super(cellSize, contentSize);
    this.tooltipClass = WarriorTooltip;
    this.tooltipDelay = 320;
  }

  override onClick(_e: PointerEvt): void {
    if (this.dataSource) Dispatcher.dispatch(this, 'WARRIOR_CLICK', this.dataSource);
  }

  protected override redraw(): void {
    for (const layer of [this.cellView, this.itemView, this.textView]) layer.graphics.clear();
    const warrior = showWarrior(this.dataSource);
    this.drawLegend(warrior);
    this.drawRedPoint();
    if (!warrior) return;
    this.drawQuality(warrior.color);
    this.drawContent(AssetsUtil.getRoleHeadUrl(warrior.head), this.contentSize * HEAD_SHARE);
    this.drawText(warrior);
  }

  protected drawText(warrior: ShownWarrior): void {
    if (this.showLevel && warrior.level > 0) this.drawLevel(warrior.level);
    if (this.showStar) this.drawStars(warrior.star, warrior.starUrl);
    if (!this.showFavorSun) return;
    const size = this.cellSize * 0.36;
    drawPicture(this.textView.graphics, 'ui/favor/icon_sun.png', this.cellSize - size - 4, 4, size, size);
  }

  /** At the left: the right corner is for ticks and red dots. */
  private drawLevel(level: number): void {
    this.textView.graphics.fillText(GameUtil.getShowLevel(level), 7, 5, {
      font: 'body',
      size: this.textSize,
      bold: true,
      color: onDark.text,
      stroke: ink[900],
    });
  }

  private drawLegend(warrior: ShownWarrior | null): void {
    const grade = warrior?.form?.initGrade ?? 0;
    this.legendEffect = this.glow(this.legendEffect, grade !== 0, 'warrior_legend_normal_middle', LEGEND_PAUSE);
    this.superEffect = this.glow(this.superEffect, grade > 0, 'warrior_legend_super_middle', 0);
  }

  private glow(effect: EffectView | null, shown: boolean, key: string, pause: number): EffectView | null {
    if (!!effect === shown) return effect;
    effect?.recover();
    if (!shown) return null;
    const made = this.effectLayer.addChild(EffectView.create());
    made.loopDelay = pause;
    made.setData(key, true, true, { scale: this.cellSize / FULL_SIZE });
    made.pos(this.cellSize / 2, this.cellSize / 2);
    return made;
  }
}

export class WarriorView_88_80 extends WarriorView {
  constructor(cellSize = 88, contentSize = 80, showLevel?: boolean) {
    super(cellSize, contentSize, showLevel);
  }
}
