import { skins } from '@/component/layout/skins';
import { Sprite, View } from '@/engine';
import { TextureUtil } from '@/utils/TextureUtil';
import { Stamp } from '../control/Stamp';
import { writeIn } from '../control/writeIn';

/** How something stands that can't be bought. */
export interface Barred {
  soldOut?: boolean;
  /** True, or the tagged text of what it requires. */
  locked?: boolean | string;
}

const TEXT_HEIGHT = 56;

/** Dims a card that can't be bought, and says why. Taps go through it. */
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
    this.textBox.size(width - 16, TEXT_HEIGHT);
  }

  show({ soldOut, locked }: Barred): void {
    const { graphics, width, height } = this;
    const text = typeof locked === 'string' ? locked : '';
    this.stamp.pos(width / 2, this.middle);
    this.textBox.pos(8, this.middle - 2);
    this.visible = !!(soldOut || locked);
    this.stamp.show(soldOut && !locked ? '售罄' : '');
    writeIn(this.textBox, text, { on: 'picture', size: 20, bold: true, align: 'center' });
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'wareCover', 0, 0, width, height);
    const y = this.middle - (text ? skins.lock.height + 4 : skins.lock.height / 2);
    if (locked) TextureUtil.drawSkin(graphics, 'lock', (width - skins.lock.width) / 2, y);
  }

  reset(): void {
    this.stamp.reset();
  }
}
