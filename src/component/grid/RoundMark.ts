import { type SkinName, skins, skinUrl } from '@/component/layout/skins';
import { paper } from '@/component/layout/tokens';
import { drawPicture, Sprite, type TextStyle } from '@/engine';

const GLYPH: TextStyle = { font: 'title', size: 25, color: paper[50], align: 'center', valign: 'middle' };

/** The first character of a name on a round ground. The chosen one has a ring around it. */
export class RoundMark extends Sprite {
  static readonly size = skins.elementAll.width;
  private isChosen = false;

  constructor(
    readonly id: number,
    private readonly ground: SkinName,
    private readonly text: string,
    private readonly chosenGround = ground,
  ) {
    super();
    this.size(RoundMark.size, RoundMark.size).selected = false;
  }

  get selected(): boolean {
    return this.isChosen;
  }

  set selected(on: boolean) {
    const { graphics, width } = this;
    const ring = skins.markPicked.width;
    this.isChosen = on;
    graphics.clear();
    drawPicture(graphics, skinUrl(on ? this.chosenGround : this.ground), 0, 0, width, width);
    if (on) drawPicture(graphics, skinUrl('markPicked'), (width - ring) / 2, (width - ring) / 2, ring, ring);
    graphics.fillText(this.text[0] ?? '', width / 2, width / 2, GLYPH);
  }
}
