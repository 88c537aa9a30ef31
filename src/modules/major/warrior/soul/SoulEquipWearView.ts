/*
 * Draws a hero's four slots in the corners of a square, a turning wheel behind them, and threads
 * from the pieces of his leading set to its mark. The constructor builds what stays, and
 * setWarriorData draws what depends on the hero, as often as it is called. The slot views, the
 * threads and the cells of the gear are matched by their order, so the three have to agree.
 */
import { turnForever } from '@/component';
import { gold, ink, quality } from '@/component/layout/tokens';
import { SoulEquipSuitTemplate } from '@/conf/gear/SoulEquipSuitTemplate';
import { TipsView } from '@/core/ui';
import { drawPicture, Sprite } from '@/engine';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { SoulEquipReplaceItemView } from './SoulEquipReplaceItemView';
import { suitOf } from './souls';

/**
 * The wheel of 300 leaves a rim of 10 on every side.
 */
const SIZE = 320;
const MIDDLE = SIZE / 2;
const WHEEL = 300;
const MARK = 88;
const TURN_MS = 90_000;
/** From the middle to the slots: top left, top right, bottom left, bottom right. */
const ANGLES = [225, 315, 135, 45];

/** A hero's four slots around a wheel. Threads lead from the pieces of his greatest set to its mark in the middle. */
export class SoulEquipWearView extends Sprite {
  /**
   * Children are added from back to front: wheel, threads, mark, count and, in the constructor,
   * the slots. The slots thus cover the outer ends of the threads.
   */
  private readonly bg = this.addChild(new Sprite()).pos(MIDDLE, MIDDLE);
  /**
   * Each sprite is turned once about the middle, so its thread can be drawn as if it ran to the
   * right.
   */
  private readonly lines = ANGLES.map((rotation) =>
    this.addChild(Object.assign(new Sprite(), { rotation })).pos(MIDDLE, MIDDLE),
  );
  private readonly markView = this.addChild(new Sprite()).pos(MIDDLE, MIDDLE);
  private readonly countView = this.addChild(new Sprite()).pos(MIDDLE, MIDDLE);
  readonly equipItemViewList: SoulEquipReplaceItemView[];

  constructor(showsSelection = false) {
    super();
    this.size(SIZE, SIZE);
    // Drawn around its own origin, so that it turns on the spot.
    drawPicture(this.bg.graphics, 'ui/bg/soul_wheel.png', -WHEEL / 2, -WHEEL / 2, WHEEL, WHEEL);
    turnForever(this.bg, TURN_MS);
    this.equipItemViewList = ANGLES.map((_, i) => {
      const cell = this.addChild(new SoulEquipReplaceItemView(showsSelection));
      // Slot 2 sits at the left edge, its bottom on the lower one. Slot 3 shares that height at
      // the right edge.
      return cell.pos((i % 2) * (SIZE - cell.width), Math.floor(i / 2) * (SIZE - cell.height));
    });
  }

  setWarriorData(warrior: Warrior): void {
    const { PIECES } = SoulEquipSuitTemplate;
    const suit = warrior.gear.getSuitWearInfo();
    // Has to come first: a slot that gets no thread this time would otherwise keep the one drawn
    // before.
    for (const part of [...this.lines, this.markView, this.countView]) part.graphics.clear();
    warrior.gear.getSoulEquipCellItem().forEach((cell, i) => {
      const { item } = cell;
      // Set ahead of the return below, so that an empty slot is shown as well.
      this.equipItemViewList[i].dataSource = cell;
      // No thread for an empty slot or a piece of another set.
      if (!item || suitOf(item) !== suit?.type) return;
      // Colours count from 1 and the table from 0. A colour outside the table gives no tint.
      const tint = quality[item.template.color - 1]?.line;
      // Runs from 10 to 130 outwards, and from -14 to 14 across, so it lies evenly on its angle.
      drawPicture(this.lines[i].graphics, 'ui/gear/soul_line.png', 10, -14, 120, 28, { tint });
    });
    if (suit) drawPicture(this.markView.graphics, `ui/gear/suit_${suit.type}.png`, -MARK / 2, -MARK / 2, MARK, MARK);
    // The mark stays grey until the set is complete.
    this.markView.gray = (suit?.count ?? 0) < PIECES;
    const style = {
      font: 'title',
      size: 24,
      color: gold[100],
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    } as const;
    // The mark reaches 44 below the middle, so the count goes to 72. Without a set there is no
    // mark, and the count, then 0, takes the middle.
    this.countView.graphics.fillText(`${suit?.count ?? 0}/${PIECES}`, 0, suit ? 72 : 0, style);
  }

  /** A piece has just been put into that slot. */
  flash(pos: number): void {
    // The pos counts from 1: 1 is the first view, top left. A pos beyond the slots finds no view,
    // and nothing flashes.
    const cell = this.equipItemViewList[pos - 1];
    // The effect keeps its size on a cell 104 wide, and one half as wide gets it at 0.5.
    if (cell) TipsView.showEffect('equip_succ', cell, cell.width / 2, cell.height / 2, { scale: cell.width / 104 });
  }
}
