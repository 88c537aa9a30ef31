import { ButtonBox, hover, showRedDot } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark } from '@/component/layout/tokens';
import { drawPicture, measureTextWidth, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';

const PLATE = { height: 46, size: 28, padding: 24 };

/** A way from the picture of a hub, with its name and its red dot. It floats. */
export class FloatingEntry extends ButtonBox {
  private readonly note = new Sprite();

  constructor(
    url: string,
    label: string,
    private readonly featureId: number,
    size: number,
    phase: number,
    private readonly action: () => void,
  ) {
    super();
    this.name = label;
    this.size(size, size + PLATE.height / 2);
    const { graphics } = this;
    drawPicture(graphics, url, 0, 0, size, size);
    const width = measureTextWidth(label, PLATE.size, 'title') + 2 * PLATE.padding;
    TextureUtil.drawSkin(graphics, 'plate', (size - width) / 2, size - PLATE.height / 2, width, PLATE.height);
    graphics.fillText(label, size / 2, size, {
      font: 'title',
      size: PLATE.size,
      color: gold[100],
      align: 'center',
      valign: 'middle',
    });
    this.addChild(this.note).pos(size / 2, size + PLATE.height / 2 + 18);
    GameData.featureData.getFeature(featureId).onUpdate(this, this.drawDot);
    this.drawDot();
    hover(this, { x: 0, y: 7, ms: 6000, phase });
  }

  /** A line under the name. */
  setNote(text: string): void {
    this.note.graphics.clear();
    const style = { font: 'body', size: 22, bold: true, color: onDark.number, stroke: ink[900] } as const;
    this.note.graphics.fillText(text, 0, 0, { ...style, align: 'center', valign: 'middle' });
  }

  override onClick(): void {
    this.action();
  }

  private drawDot(): void {
    const { open, displayTipNum } = GameData.featureData.getFeature(this.featureId);
    showRedDot(this, open && displayTipNum > 0, this.width * 0.82, this.width * 0.14);
  }
}
