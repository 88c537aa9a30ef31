import { showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { drawPicture, type Graphics } from '@/engine';
import type { MazeData } from '@/model/meta/maze/MazeData';
import { AbstractFullPopup } from '@/view';
import type layout from './MazeFeatureListView.layout';
import { MazeFeatureView } from './MazeFeatureView';

/** The sheet places the islands on the lowest stage. A taller one lowers them by these shares of what it has more. */
const LOWEST = 1280;
const SHARES = { above: 0.2, below: 0.85 };
/** The way from one to the next. */
const STEPS = 16;
const STEP = 'ui/maze/step.png';
const STEP_SIZE = 12;

export interface MazeFeatureListView extends Named<typeof layout> {}

/** The map of all mazes: islands over a sea of clouds. A tap on one raises "POINT_CLICK" with its figure's data. */
export class MazeFeatureListView extends AbstractFullPopup {
  drawRedTip(show = true): void {
    showRedDot(this.shopBtn, show);
  }

  setData(mazeData: MazeData | null): void {
    for (const figure of [...this.mazeBox.children]) figure.destroy();
    for (const maze of mazeData?.mazeList ?? []) this.mazeBox.addChild(new MazeFeatureView(maze));
    this.placeMazes();
  }

  override layout(): void {
    super.layout();
    this.placeMazes();
  }

  private placeMazes(): void {
    const { graphics, children } = this.mazeBox;
    const isles = children as MazeFeatureView[];
    const { above, below } = SHARES;
    const spare = this.height - LOWEST;
    for (const isle of isles) isle.y = isle.home.y + spare * (above + ((below - above) * isle.home.y) / LOWEST);
    graphics.clear();
    for (const [i, to] of isles.slice(1).entries()) drawWay(graphics, isles[i], to);
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }
}

/** It leaves and arrives upright. */
function drawWay(graphics: Graphics, from: MazeFeatureView, to: MazeFeatureView): void {
  for (let i = 1; i < STEPS; i++) {
    const share = i / STEPS;
    const bend = share * share * (3 - 2 * share);
    const [x, y] = [from.x + (to.x - from.x) * bend, from.y + (to.y - from.y) * share];
    drawPicture(graphics, STEP, x - STEP_SIZE / 2, y - STEP_SIZE / 2, STEP_SIZE, STEP_SIZE);
  }
}
