import { Dispatcher, drawPicture, Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { TILE } from './FloorGame';
import type { FloorItem } from './FloorItem';

const [FADE_MS, PRESS_MS] = [320, 240];
const PRESSED = 1.2;
const PICTURE = 72;

/** A tile on the table. Its middle is its own point, and a tap on a free one raises "SELECT_FLOOR" with it. */
export class FloorItemView extends Sprite {
  /** Whether it was last drawn free. */
  show = true;
  /** How far out it circles during a shuffle. */
  disruptOffset = 0;

  private readonly face = this.addChild(new Sprite());
  private readonly cover = this.addChild(new Sprite());
  private shownType = 0;

  /** `folder`: has the pictures. */
  constructor(
    readonly item: FloorItem,
    private readonly folder: string,
  ) {
    super();
    this.size(TILE.width, TILE.height).pivot(TILE.width / 2, TILE.height / 2);
    drawPicture(this.cover.graphics, `${folder}/mask.png`, 0, 0, TILE.width, TILE.height);
    this.on('mousedown', this, this.press);
    this.on('mouseup', this, this.select);
    this.on('mouseout', this, this.release);
  }

  /** `type`: another picture for a moment. */
  draw(type = this.item.type): void {
    const { cover, item, face, folder } = this;
    if (type !== this.shownType) {
      this.shownType = type;
      face.graphics.clear();
      drawPicture(face.graphics, `${folder}/item_bg.png`, 0, 0, TILE.width, TILE.height);
      const [x, y] = [(TILE.width - PICTURE) / 2, (TILE.height - PICTURE) / 2 - 4];
      drawPicture(face.graphics, `${folder}/${type}.png`, x, y, PICTURE, PICTURE);
    }
    if (item.show !== this.show) {
      Tween.clearAll(cover);
      cover.alpha = 1;
      if (item.show) Tween.to(cover, { alpha: 0 }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut);
    }
    this.show = item.show;
  }

  /** Drawn for the first time, it doesn't fade. */
  drawAtOnce(): void {
    this.show = this.item.show;
    this.cover.alpha = this.show ? 0 : 1;
    this.draw();
  }

  private get isFree(): boolean {
    const { show, waiting, flying } = this.item;
    return show && !waiting && !flying;
  }

  private press(): void {
    if (this.isFree) this.grow(PRESSED);
  }

  private release(): void {
    if (this.zoom !== 1) this.grow(1);
  }

  private select(): void {
    this.release();
    if (this.isFree) Dispatcher.dispatch(this, 'SELECT_FLOOR', this.item);
  }

  private grow(zoom: number): void {
    Tween.to(this, { zoom }, SpeedUtil.transformTime(PRESS_MS), Ease.sineOut);
  }
}
