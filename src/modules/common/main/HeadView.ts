import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark } from '@/component/layout/tokens';
import { faceUrl } from '@/component/warrior/CommonHeadView';
import { drawPicture, measureTextWidth, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { Profile } from '@/model/meta/profile/Profile';
import { GameResource } from '@/utils/GameResource';

const SIZE = 76;
const MIDDLE = 48;
/** The ring of a frame is as large as the head, its ornaments reach beyond. */
const FRAME = { width: 108, height: 108, middleX: 54, middleY: 54 };
const PLATE = { x: 100, y: 14, width: 158, height: 68 };
const NAME_SIZE = 23;
const SMALLEST_NAME = 18;

/** The player's head with his level, and beside it his name and fighting capacity. */
export class HeadView extends Sprite {
  private profile: Profile | null = null;

  constructor() {
    super();
    this.size(PLATE.x + PLATE.width, 2 * MIDDLE);
    this.mouseEnabled = true;
  }

  setProfile(profile: Profile): void {
    this.profile = profile;
    this.refreshHead();
  }

  /** Draws before the next picture, however much has changed. */
  refreshHead(): void {
    this.callLater(this, this.draw);
  }

  private draw(): void {
    const { graphics, profile } = this;
    graphics.clear();
    if (!profile) return;
    const { name, level, fc, avatar, avatarBox } = profile;
    TextureUtil.drawSkin(graphics, 'veil', PLATE.x, PLATE.y, PLATE.width, PLATE.height);
    const room = PLATE.width - 24;
    const size = measureTextWidth(name, NAME_SIZE, 'title') > room ? SMALLEST_NAME : NAME_SIZE;
    graphics.fillText(name, PLATE.x + 14, 35, { font: 'title', size, color: onDark.text, valign: 'middle' });
    const fcText = `戰力 ${GameResource.getLongNumber(fc)}`;
    const style = { font: 'body', size: 19, bold: true, color: onDark.number, valign: 'middle' } as const;
    graphics.fillText(fcText, PLATE.x + 14, 63, style);

    const corner = MIDDLE - SIZE / 2;
    const face = faceUrl(profile.getBodyAssets(), avatar);
    if (face) drawPicture(graphics, face, corner, corner, SIZE, SIZE);
    if (avatarBox) {
      const { width, height, middleX, middleY } = FRAME;
      const url = AssetsUtil.getAvatarBoxUrl(GameData.avatarBoxData.getKnownId(avatarBox));
      drawPicture(graphics, url, MIDDLE - middleX, MIDDLE - middleY, width, height);
    } else TextureUtil.drawSkin(graphics, 'headFrame', corner, corner, SIZE, SIZE);
    TextureUtil.drawSkin(graphics, 'levelTag', 56, 70, 40, 24);
    const levelStyle = { font: 'body', size: 18, bold: true, color: onDark.text } as const;
    graphics.fillText(String(level), 76, 82, { ...levelStyle, align: 'center', valign: 'middle' });
  }
}
