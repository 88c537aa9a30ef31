import { ink, onDark } from '@/component/layout/tokens';
import { clock, liveObjects, Sprite } from '@/engine';
import { GameApp } from '@/view';

const EACH_MS = 1000;
const [WIDTH, LINE] = [210, 26];

/** How the game runs, above all screens: frames a second, the longest of them, and what is alive. */
export class FpsPanel extends Sprite {
  private static shown: FpsPanel | null = null;
  private frames = 0;
  private time = 0;
  private longest = 0;

  static toggle(): void {
    if (FpsPanel.shown) FpsPanel.shown.destroy();
    FpsPanel.shown = FpsPanel.shown ? null : GameApp.getInstance().messageLayer.addChild(new FpsPanel());
  }

  constructor() {
    super();
    this.mouseEnabled = false;
    clock.eachFrame(this, this, this.onFrame);
  }

  private readonly onFrame = (ms: number) => {
    this.frames++;
    this.time += ms;
    this.longest = Math.max(this.longest, ms);
    if (this.time < EACH_MS) return;
    const { timers, tweens, pictures } = liveObjects();
    this.draw([
      `FPS ${Math.round((this.frames * EACH_MS) / this.time)}　${Math.round(this.longest)} ms`,
      `timers ${timers}　tweens ${tweens}`,
      `pictures ${pictures}`,
    ]);
    this.frames = this.time = this.longest = 0;
  };

  private draw(lines: string[]): void {
    const { graphics } = this;
    graphics.clear();
    graphics.drawRect(0, 0, WIDTH, LINE * lines.length + 8, ink[900], null, 0, 0.7);
    for (const [i, line] of lines.entries())
      graphics.fillText(line, 8, 4 + i * LINE, { font: 'body', size: 18, color: onDark.text });
  }
}
