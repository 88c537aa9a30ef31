import { AwardItem } from '@/conf/item/AwardItem';
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import { type Goods, TipsView } from '@/core/ui';
import { Point } from '@/engine';
import type { MazePoint } from '@/model/meta/maze/MazePoint';
import { MazeTarget } from '@/model/meta/maze/MazeTarget';
import { MazeDropItemRenderer } from './MazeDropItemRenderer';
import { MazePart } from './MazePart';

type Place = { x: number; y: number };

const { BOX, MONSTER, BOSS, BOSS_SWITCH } = MazePointType;
/** What is opened or beaten counts for targets of these types. */
const TARGETS: Record<number, number> = {
  [BOX]: MazeTarget.BOXES,
  [MONSTER]: MazeTarget.MONSTERS,
  [BOSS]: MazeTarget.MONSTERS,
  [BOSS_SWITCH]: MazeTarget.MONSTERS,
};
const ABOVE = 40;

const ICON = 36;
/** How far things lie apart. */
const [ACROSS, DOWN] = [104, 64];
/** More of them than this lie in a square. */
const ONE_LINE = 3;
/** So far before the hero, who would hide them else. */
const BEFORE = 150;
const DROP_DELAY_MS = 500;
/** What nobody picks up comes by itself. */
const PICK_AFTER_MS = 3000;

/** What the beaten have left on the ground. It is the player's already: he only has to see it. */
export class MazeSpoils extends MazePart {
  override listNotify(): void {
    this.view.on('E_PICK', this, this.pick);
    this.hear('MAZE_PICK_ITEM', () => this.onPicked());
  }

  leave(goods: readonly Goods[], place: Place, point: MazePoint): void {
    this.view.timerOnce(DROP_DELAY_MS, this, () => this.drop(goods, place, point));
  }

  private drop(goods: readonly Goods[], center: Place, point: MazePoint): void {
    if (this.isGone) return;
    this.showProgress(point, center, 100);
    if (!goods.length) return;
    const { view, hero } = this;
    const heap = { x: center.x, y: Math.max(center.y, hero!.y + BEFORE) };
    AwardItem.generate(goods).forEach((award, i, { length }) => {
      const thing = view.level.dynamicLayer.addChild(new MazeDropItemRenderer(award, center));
      const { x, y } = getDropPointOffset(i, length, heap);
      thing.show(x, y);
      view.level.dropItemList.push(thing);
    });
    view.timerLoop(PICK_AFTER_MS, this, this.pick);
  }

  /** Sparks fly from there to the target that has come nearer with it. */
  showProgress({ type }: MazePoint, { x, y }: Place, reach = 60): void {
    const row = this.isGone ? null : this.view.panels.getQuestsView(TARGETS[type] ?? 0);
    if (row) this.view.panels.showQuestsEffect({ x, y: y - ABOVE }, row, reach);
  }

  private pick(): void {
    if (!this.isGone && !this.screen.fights.isOn) this.screen.rpc('mazeRO', 'pickAward');
  }

  private onPicked(): void {
    const { view } = this;
    view.clearTimer(this, this.pick);
    for (const drop of view.level.dropItemList.splice(0)) {
      const from = drop.localToGlobal(new Point(-ICON / 2, -ICON / 2));
      TipsView.flyItem(from, drop.awardItem.id, ICON, ICON, null, view);
      drop.destroy();
    }
  }
}

/** Up to three lie in a line, more of them in a square. */
export function getDropPointOffset(index: number, total: number, { x, y }: Place): Place {
  const columns = total <= ONE_LINE ? total : Math.ceil(Math.sqrt(total));
  const half = (ACROSS * (columns - 1)) / 2;
  return { x: x + ACROSS * (index % columns) - half, y: y + DOWN * Math.floor(index / columns) - half };
}
