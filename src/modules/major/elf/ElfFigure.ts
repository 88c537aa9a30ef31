import { hover } from '@/component';
import type { ElfTemplate } from '@/conf/elf/elf';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';

const FLOAT_MS = 3600;

/** A spirit that floats over its own point. */
export class ElfFigure extends Sprite {
  private readonly picture = this.addChild(new Image());

  /** `phase`: the share of a round by which it floats ahead of its neighbours. */
  constructor(size: number, phase = 0) {
    super();
    this.mouseEnabled = false;
    this.picture.size(size, size).pos(-size / 2, -size);
    hover(this.picture, { x: 0, y: size / 44, ms: FLOAT_MS, phase });
  }

  show(kind: ElfTemplate | null | undefined): this {
    this.picture.skin = kind ? AssetsUtil.getElfFigure(kind.assets) : '';
    return this;
  }
}
