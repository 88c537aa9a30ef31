import { clock, Dispatcher, Point, type PointerEvt, Rect, Sprite, type Texture } from '@/engine';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { SceneThumb } from './SceneThumb';

const SIZE = 150;
const RADIUS = SIZE / 2;
/** Signs reach so far into the circle from outside. */
const RIM = 10;

/** Small thumbnails fill the circle. */
function sizeOf({ sourceWidth, sourceHeight }: Texture): { width: number; height: number } {
  const scale = sourceWidth < SIZE ? SIZE / sourceWidth : sourceHeight < SIZE ? SIZE / sourceHeight : 1;
  return { width: sourceWidth * scale, height: sourceHeight * scale };
}

/** The scene around the player, in a circle. A tap into it raises "MAP_CLICK". */
export class PveSceneMiniMapContent extends Sprite {
  scene: PveScene | null = null;
  readonly contentView = this.addChild(new SceneThumb());

  constructor() {
    super();
    this.size(SIZE, SIZE);
    this.hitArea = new Rect(0, 0, SIZE, SIZE);
    const circle = new Sprite();
    circle.graphics.drawCircle(RADIUS, RADIUS, RADIUS, '#000000');
    this.mask = circle;
    this.contentView.mouseEnabled = false;
    this.contentView.isInSight = (x, y) => this.canShowInMap(x, y);
    this.on('click', this, this.onTap);
    clock.eachFrame(this, this, this.onFrame);
  }

  /** Null: nothing any more. */
  setData(scene: PveScene | null): void {
    this.scene = scene;
    this.contentView.setScene(scene, sizeOf);
  }

  /** Keeps the player in the middle, as far as the scene reaches. */
  onFrame(): void {
    const { contentView, scene } = this;
    if (!scene || !this.isSeen) return;
    contentView.follow();
    const { roleView, width, height } = contentView;
    contentView.pos(place(roleView.x, width), place(roleView.y, height));
  }

  private canShowInMap(x: number, y: number): boolean {
    const { contentView } = this;
    return [x + contentView.x, y + contentView.y].every((at) => at >= -RIM && at <= SIZE + RIM);
  }

  private onTap(e: PointerEvt): void {
    const { x, y } = this.globalToLocal(new Point(e.stageX, e.stageY));
    if (Math.hypot(x - RADIUS, y - RADIUS) <= RADIUS) Dispatcher.dispatch(this, 'MAP_CLICK');
  }
}

const place = (role: number, size: number) => Math.max(SIZE - size, Math.min(0, RADIUS - role));
