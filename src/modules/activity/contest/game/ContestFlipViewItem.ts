import type { Place } from '@/core/ui';
import { drawPicture, Ease, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

const SIZE = 148;
const MOVE_MS = 320;
const OPEN_MS = 160;
const SHAKE = { ms: 400, swings: 4, reach: 7 };
const PAIR = { scale: 1.14, ms: 260 };
/** The lid turns on its upper edge until it is out of sight. */
const [HINGE, OPEN] = [6, 0.06];

/** A creel with a fish in it. */
export class ContestFlipViewItem extends Sprite {
  /** The number of its fish. */
  templateId = 0;
  /** The lid isn't closed. */
  isTurn = false;
  /** How far its shaking has come, from 0 to 1. */
  shaken = 0;
  private readonly fish = new Sprite();
  private readonly lid = new Sprite();

  constructor(
    /** From 1, in rows. */
    readonly place: number,
  ) {
    super();
    this.size(SIZE, SIZE);
    const { graphics, fish, lid } = this;
    drawPicture(graphics, 'ui/contest/fish_flip_creel.png', 0, 0, SIZE, SIZE);
    drawPicture(lid.graphics, 'ui/contest/fish_flip_lid.png', -SIZE / 2, -HINGE, SIZE, SIZE);
    this.addChildren(fish, lid);
    fish.pos(SIZE / 2, SIZE / 2);
    lid.pos(SIZE / 2, HINGE);
  }

  setFish(templateId: number): void {
    this.templateId = templateId;
    this.fish.graphics.clear();
    drawPicture(this.fish.graphics, AssetsUtil.getContestFlipUrl(templateId), -SIZE / 2, -SIZE / 2, SIZE, SIZE);
  }

  open(done: () => void): void {
    this.isTurn = true;
    this.turnLid(OPEN, done);
  }

  close(done: () => void = () => {}): void {
    this.turnLid(1, () => {
      this.isTurn = false;
      done();
    });
  }

  /** At once, as a new screen finds it. */
  shut(): void {
    Tween.clearAll(this.lid);
    this.isTurn = false;
    this.lid.visible = true;
    this.lid.scaleY = this.lid.alpha = 1;
  }

  moveTo({ x, y }: Place, delay: number, done: () => void): void {
    Tween.to(this, { x, y }, SpeedUtil.transformTime(MOVE_MS), Ease.sineOut, done, SpeedUtil.transformTime(delay));
  }

  /** The fish doesn't match. */
  shake(done: () => void): void {
    this.shaken = 0;
    const tween = Tween.to(this, { shaken: 1 }, SpeedUtil.transformTime(SHAKE.ms), Ease.linear, done);
    tween.update = () => {
      const { shaken, fish } = this;
      fish.x = SIZE / 2 + Math.sin(shaken * SHAKE.swings * 2 * Math.PI) * SHAKE.reach * (1 - shaken);
    };
  }

  /** It has found its like. */
  celebrate(): void {
    this.fish.scale(PAIR.scale);
    Tween.to(this.fish, { scaleX: 1, scaleY: 1 }, SpeedUtil.transformTime(PAIR.ms), Ease.backOut, null, 0, true);
  }

  private turnLid(scaleY: number, done: () => void): void {
    const { lid } = this;
    lid.visible = true;
    Tween.to(
      lid,
      { scaleY, alpha: scaleY === 1 ? 1 : 0.2 },
      SpeedUtil.transformTime(OPEN_MS),
      Ease.sineOut,
      () => {
        lid.visible = scaleY === 1;
        done();
      },
      0,
      true,
    );
  }
}
