import { ClientConfig } from '@/conf/ClientConfig';
import type { FloatStep } from '@/conf/FightConstants';
import { drawLoaded, Sprite, Texture } from '@/engine';

const MARGIN = 6;

/** A word or number that floats over a fighter, as its curve says, and is gone. */
export class FloatView extends Sprite {
  private frame = 0;
  private startX = 0;
  private startY = 0;

  constructor(
    child: string | Sprite,
    private readonly curve: readonly FloatStep[],
  ) {
    super();
    if (child instanceof Sprite) this.addChild(child);
    else if (child) drawLoaded(this.graphics, [child], () => this.drawPicture(child));
  }

  start(x: number, y: number): void {
    // Fighters stand close to the edges, and a long number is wider than they are.
    const half = this.getOwnBounds().width / 2 + MARGIN;
    this.startX = Math.max(half, Math.min(x, ClientConfig.width - half));
    this.startY = y;
    this.place();
  }

  /** The field has moved while it floats. */
  sink(way: number): void {
    this.startY += way;
    this.place();
  }

  /** One frame of the timeline. */
  update(): void {
    this.frame++;
    if (this.frame > (this.curve.at(-1)?.at ?? 0)) this.destroy();
    else this.place();
  }

  recover(): void {
    this.destroy();
  }

  private place(): void {
    const { curve, frame } = this;
    const next = Math.max(
      1,
      curve.findIndex(({ at }) => at > frame),
    );
    const from = curve[next - 1];
    const to = curve[next] ?? from;
    if (!from || !to) return;
    const share = to.at > from.at ? Math.min(1, (frame - from.at) / (to.at - from.at)) : 1;
    const between = (a: number, b: number) => a + (b - a) * share;
    this.pos(this.startX + between(from.x ?? 0, to.x ?? 0), this.startY + between(from.y, to.y));
    this.scale(between(from.scale, to.scale));
    this.alpha = between(from.alpha, to.alpha);
  }

  private drawPicture(url: string): void {
    const texture = Texture.find(url);
    if (texture) this.graphics.drawTexture(texture, -texture.sourceWidth / 2, -texture.sourceHeight);
  }
}
