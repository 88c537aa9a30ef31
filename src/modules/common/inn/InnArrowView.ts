import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { drawPicture, measureTextWidth, type Rect, Sprite } from '@/engine';

type Place = { x: number; y: number };

const SIZE = 56;
const LABEL = { height: 40, size: 22, padding: 16 };
/** How far each swings, and in how many ticks. The label lags behind. */
const SWING = { arrow: 6, label: 4, ticks: 60, lag: 10 };

/** Where an arrow stands at the rim of `band` to point at a target outside of `seen`; null for one that is seen. */
export function placeArrow({ x, y }: Place, seenWidth: number, band: Rect): (Place & { rotation: number }) | null {
  const half = SIZE / 2;
  const [left, top, right, bottom] = [
    band.x + half,
    band.y + half,
    band.x + band.width - half,
    band.y + band.height - half,
  ];
  const [across, down] = [Math.max(left, Math.min(right, x)), Math.max(top, Math.min(bottom, y))];
  if (x < 0) return { x: left, y: down, rotation: 180 };
  if (x > seenWidth) return { x: right, y: down, rotation: 0 };
  if (y < band.y) return { x: across, y: top, rotation: 270 };
  return y > band.y + band.height ? { x: across, y: bottom, rotation: 90 } : null;
}

/** Points from the edge of the screen at something in the room that wants the player, and says what it is. */
export class InnArrowView extends Sprite {
  readonly arrow = this.addChild(new Sprite());
  readonly arrowText = this.addChild(new Sprite());
  private text = '';
  private ticks = 0;

  constructor() {
    super();
    this.visible = false;
    this.arrowText.name = 'arrow';
    drawPicture(this.arrow.graphics, 'ui/inn/arrow.png', -SIZE / 2, -SIZE / 2, SIZE, SIZE);
  }

  /** To be called with each tick. */
  point(text: string, place: ReturnType<typeof placeArrow>, band: Rect): void {
    this.visible = !!place;
    if (!place) return;
    const { arrow, arrowText } = this;
    const { x, y, rotation } = place;
    this.write(text);
    this.ticks++;
    const swing = (reach: number, lag = 0) => reach * Math.sin((2 * Math.PI * (this.ticks + lag)) / SWING.ticks);
    const [own, lagging] = [swing(SWING.arrow), swing(SWING.label, SWING.lag)];
    const { width, height } = arrowText;
    arrow.rotation = rotation;
    if (rotation % 180 === 0) {
      arrow.pos(x + own, y);
      arrowText.pos((rotation ? x + SIZE / 2 + 4 : x - SIZE / 2 - 4 - width) + lagging, y - height / 2);
    } else {
      const left = Math.max(band.x, Math.min(band.x + band.width - width, x - width / 2));
      arrow.pos(x, y + own);
      arrowText.pos(left, (rotation === 90 ? y - SIZE / 2 - 4 - height : y + SIZE / 2 + 4) + lagging);
    }
  }

  private write(text: string): void {
    if (text === this.text) return;
    this.text = text;
    const { height, size, padding } = LABEL;
    const width = Math.ceil(measureTextWidth(text, size, 'title')) + 2 * padding;
    const { graphics } = this.arrowText.size(width, height);
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', 0, 0, width, height);
    graphics.fillText(text, padding, height / 2, { font: 'title', size, color: gold[100], valign: 'middle' });
    TextureUtil.drawTipAlert(graphics, width - 4, 2);
  }
}
