import { skinUrl } from '@/component/layout/skins';
import { gold } from '@/component/layout/tokens';
import { clock, Dispatcher, drawPicture, Point, type PointerEvt, Rect, Sprite } from '@/engine';
import type { MazeData } from '@/model/meta/maze/MazeData';
import { MazeMap } from './MazeMap';

const SIZE = 150;
const RADIUS = SIZE / 2;
const SHARE = 0.12;

/** The rooms around the hero, in a circle. A tap into it raises "MINI_MAP_CLICK". */
export class MazeSceneMiniMapView extends Sprite {
  readonly contentView = new MazeMap(SHARE);

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.hitArea = new Rect(0, 0, SIZE, SIZE);
    const disc = this.addChild(new Sprite());
    drawPicture(disc.graphics, skinUrl('featureRound'), -6, -6, SIZE + 12, SIZE + 12);
    const window = this.addChild(new Sprite());
    window.addChild(this.contentView);
    window.mouseEnabled = false;
    const circle = new Sprite();
    circle.graphics.drawCircle(RADIUS, RADIUS, RADIUS, '#000000');
    window.mask = circle;
    const rim = this.addChild(new Sprite());
    rim.mouseEnabled = false;
    rim.graphics.drawCircle(RADIUS, RADIUS, RADIUS, null, gold[300], 3);
    this.on('click', this, this.onTap);
    clock.eachFrame(this, this, this.onFrame);
  }

  setData(mazeData: MazeData | null): void {
    this.contentView.setData(mazeData);
    this.onFrame();
  }

  /** The hero stands in the middle. */
  private onFrame(): void {
    if (!this.isSeen) return;
    const { contentView } = this;
    contentView.follow();
    const { x, y } = contentView.roleView;
    contentView.pos(RADIUS - x, RADIUS - y);
  }

  private onTap(e: PointerEvt): void {
    const { x, y } = this.globalToLocal(new Point(e.stageX, e.stageY));
    if (Math.hypot(x - RADIUS, y - RADIUS) < RADIUS) Dispatcher.dispatch(this, 'MINI_MAP_CLICK');
  }
}
