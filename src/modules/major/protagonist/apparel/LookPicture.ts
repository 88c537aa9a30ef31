import { skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Apparel } from '@/model/meta/artifact/Apparel';

export const LOOK = { width: 270, height: 340 };
const DISC = 210;
const WEAPON = { width: 165, height: 264 };
const CAPTION = 46;

/** A look in one of its lights, on lacquer. What isn't open yet lies there without colour. */
export class LookPicture extends Sprite {
  private readonly picture = this.addChild(new Sprite());
  private readonly words = this.addChild(new Sprite());

  show(apparel: Apparel, light: number, caption: string, isOpen: boolean): void {
    const { width, height } = LOOK;
    const middle = (height - CAPTION) / 2;
    const assets = apparel.getAssets(light);
    for (const { graphics } of [this, this.picture, this.words]) graphics.clear();
    this.size(width, height);
    this.picture.gray = !isOpen;
    TextureUtil.drawSkin(this.graphics, 'board', 0, 0, width, height);
    if (apparel.isWeapon) {
      const { width: w, height: h } = WEAPON;
      drawPicture(this.picture.graphics, skinUrl('disc'), (width - DISC) / 2, middle - DISC / 2, DISC, DISC);
      drawPicture(this.picture.graphics, AssetsUtil.getWeaponUrl(assets), (width - w) / 2, middle - h / 2, w, h);
    } else
      drawPicture(
        this.picture.graphics,
        AssetsUtil.getWarriorFormCard(assets),
        (width - 190) / 2,
        middle - 125,
        190,
        250,
      );
    const style = { font: 'title', size: 24, color: gold[100], align: 'center', valign: 'middle' } as const;
    this.words.graphics.fillText(caption, width / 2, height - CAPTION / 2 - 4, style);
  }
}
