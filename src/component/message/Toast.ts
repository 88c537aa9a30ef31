import { skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { Image, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';

/** The band fades out at its ends, where no text can stand. */
const ENDS = 60;
const WIDEST = 700;

export interface ToastLook {
  size?: number;
  color?: string;
  /** Narrower texts get a band of this width all the same. */
  width?: number;
}

/** A text on a dark band with open ends. It stands around its middle and takes no taps. */
export class Toast extends Sprite {
  constructor(text: string, { size = 25, color = onDark.text, width = 0 }: ToastLook = {}) {
    super();
    this.mouseEnabled = false;
    const band = this.addChild(new Image(skinUrl('toast')));
    const label = this.addChild(TextUtil.createHtmlDivElement(size, true, color, 'center'));
    label.style.width = WIDEST - ENDS * 2;
    label.style.leading = 6;
    label.innerHTML = TextUtil.parse(text);
    this.size(Math.max(width, label.contextWidth + ENDS * 2), Math.max(skins.toast.height, label.contextHeight + size));
    band.sizeGrid = skinGrid('toast')!;
    band.size(this.width, this.height);
    label.pos((this.width - label.width) / 2, (this.height - label.contextHeight) / 2);
    this.anchorX = this.anchorY = 0.5;
  }
}
