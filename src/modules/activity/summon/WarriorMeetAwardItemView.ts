import { ItemView } from '@/component';
import type { AwardItem } from '@/conf/item/AwardItem';
import { chance, drawPicture, Ease, Sprite, Tween } from '@/engine';

export const RING_SIZE = 7;
const MIDDLE = 3;
const FIRST_ANGLE = 252;
const ANGLE_STEP = 36;
/** By the distance from the icon in the middle. */
const HOMES = [
  { r: 250, scale: 1 },
  { r: 265, scale: 1 },
  { r: 284, scale: 0.9 },
  { r: 250, scale: 0.9 },
];
const SWIRL = { ms: 600, degrees: 90 };
const HOME_MS = 500;
const BOB = { pixels: 6, frames: 240 };
const CELL = 80;
const HALO = 140;

/** One award on the arc around the wish. Its parent's point is the centre of the ring. It keeps its pace at any game speed. */
export class WarriorMeetAwardItemView extends Sprite {
  /** Degrees. It shows when `r` is set. */
  angle: number;
  private radius = 0;
  private itemY = 0;
  private frames = 0;
  private readonly phase = chance();
  private readonly home: { r: number; scale: number; angle: number };

  constructor(
    private readonly index: number,
    award: AwardItem | null,
  ) {
    super();
    drawPicture(this.graphics, 'ui/warriorlottery/meet_item_bg.png', -HALO / 2, -HALO / 2, HALO, HALO);
    this.addChild(new ItemView(CELL, CELL - 8)).pos(-CELL / 2, -CELL / 2).dataSource = award;
    this.home = { ...HOMES[Math.abs(index - MIDDLE)], angle: FIRST_ANGLE + ANGLE_STEP * index };
    this.angle = this.home.angle;
    this.r = this.home.r;
    this.scale(this.home.scale);
    this.float();
  }

  get r(): number {
    return this.radius;
  }

  set r(r: number) {
    const radians = (this.angle * Math.PI) / 180;
    this.radius = r;
    this.itemY = Math.cos(radians) * r;
    this.pos(Math.sin(radians) * r, this.itemY);
  }

  /** Swirls into the centre. */
  move(): void {
    const angle = this.home.angle + SWIRL.degrees * Math.sign(this.index - MIDDLE);
    this.clearTimer(this, this.bob);
    Tween.to(this, { angle, r: 0, scaleX: 0, scaleY: 0, alpha: 0.5 }, SWIRL.ms, Ease.sineInOut, null, 0, true);
  }

  /** Comes out again. */
  upPos(): void {
    const { r, scale, angle } = this.home;
    this.angle = angle;
    this.alpha = 1;
    Tween.to(this, { r, scaleX: scale, scaleY: scale }, HOME_MS, Ease.sineInOut, () => this.float(), 0, true);
  }

  private float(): void {
    this.frameLoop(1, this, this.bob);
  }

  private bob(): void {
    if (!this.isSeen) return;
    this.y = this.itemY + BOB.pixels * Math.sin((2 * Math.PI * this.frames++) / BOB.frames + this.phase * 100);
  }
}
