import { Ease, EventNode, type Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const HALF_MS = 150;

/**
 * Turns a card over. `status`: 0 its back lies up, 1 it turns and the back still shows, 2 it turns and the face shows, 3 the
 * face lies up. Raises "TURN_UPDATE" with each change, so that the card draws its other side.
 */
export class Turn2D extends EventNode {
  private readonly width: number;

  constructor(
    readonly target: Sprite,
    public status: 0 | 1 | 2 | 3 = 0,
  ) {
    super();
    this.width = target.scaleX;
  }

  get destroyed(): boolean {
    return this.target.destroyed;
  }

  /** To the other side. A card that is turning already goes on. */
  turn(): void {
    if (this.status === 1 || this.status === 2) return;
    const steps = this.status === 0 ? ([1, 2, 3] as const) : ([2, 1, 0] as const);
    const ms = SpeedUtil.transformTime(HALF_MS);
    const { target, width } = this;
    this.change(steps[0]);
    Tween.to(target, { scaleX: 0 }, ms, Ease.sineIn, () => {
      this.change(steps[1]);
      Tween.to(target, { scaleX: width }, ms, Ease.sineOut, () => this.change(steps[2]));
    });
  }

  private change(status: 0 | 1 | 2 | 3): void {
    this.status = status;
    this.event('TURN_UPDATE');
  }
}
