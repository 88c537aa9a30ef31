import { skins } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { Sprite, View } from '@/engine';
import { Stamp } from '../control/Stamp';
import { writeIn } from '../control/writeIn';

/** How something stands that can't be bought. */
export interface Barred {
  soldOut?: boolean;
  /** True, or the tagged text of what it requires. */
  locked?: boolean | string;
}

/** The plate with what is required, from the card's foot, where a limit and a price would stand. */
const PLATE = { foot: 84, height: 64, side: 10 };

/** Dims a card that can't be bought, and says at its foot why. Taps go through it. */
export class WareCover extends View {
  private readonly stamp = this.addChild(new Stamp(true));
  private readonly textBox = this.addChild(new Sprite());

  /** `middle`: how far down the stamp and the lock stand, from the next `show` on. */
  constructor(
    width: number,
    height: number,
    public middle: number,
  ) {
    super();
    this.size(width, height);
    this.textBox.size(width - 2 * PLATE.side, PLATE.height);
  }

  show({ soldOut, locked }: Barred): void {
    const { graphics, width, height } = this;
    const text = typeof locked === 'string' ? locked : '';
    this.stamp.pos(width / 2, this.middle);
    this.textBox.pos(PLATE.side, height - PLATE.foot);
    this.visible = !!(soldOut || locked);
    this.stamp.show(soldOut && !locked ? '售罄' : '');
    writeIn(this.textBox, text, { on: 'dark', size: 20, align: 'center' });
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'wareCover', 0, 0, width, height);
    const { lock } = skins;
    if (locked) TextureUtil.drawSkin(graphics, 'lock', (width - lock.width) / 2, this.middle - lock.height / 2);
    const { foot, side } = PLATE;
    if (text) TextureUtil.drawSkin(graphics, 'veil', side, height - foot, width - 2 * side, PLATE.height);
  }

  reset(): void {
    this.stamp.reset();
  }
}
