import { swing } from '@/component';
import { seal } from '@/component/layout/tokens';
import { Image, Sprite, View } from '@/engine';

export const LANTERN = { width: 200, height: 270 };
const STYLE = { font: 'title', size: 104, color: seal[500], align: 'center', valign: 'middle' } as const;

/** One of the three digits of the day, under a cover until it is drawn. */
export class LuckyLantern extends View {
  private readonly picture = this.addChild(new Image());
  readonly digit = this.addChild(new Sprite());

  constructor() {
    super();
    this.size(LANTERN.width, LANTERN.height);
    this.pivot(LANTERN.width / 2, 0);
    this.digit.pos(LANTERN.width / 2, 126);
    swing(this, 2.4);
  }

  /** Undefined: it isn't drawn yet. */
  show(digit?: number): void {
    const { graphics } = this.digit;
    this.picture.skin = `ui/festival/lucky_lantern${digit === undefined ? '_mask' : ''}.png`;
    graphics.clear();
    if (digit !== undefined) graphics.fillText(String(digit), 0, 0, STYLE);
  }
}
