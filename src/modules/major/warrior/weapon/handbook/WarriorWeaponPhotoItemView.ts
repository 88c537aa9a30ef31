import { ListCell, showRedDot } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark, quality } from '@/component/layout/tokens';
import { StarView } from '@/component/warrior/StarView';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { Dispatcher, drawPicture, stamp } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { WeaponPhoto } from '@/model/meta/weapon/WeaponPhoto';
import type layout from './WarriorWeaponPhotoItemView.layout';

const [WIDTH, HEIGHT] = [204, 320];
const DISC = 190;

export interface WarriorWeaponPhotoItemView extends Named<typeof layout> {}

/** A weapon of the handbook. A tap raises "INFO_WEAPON_PHOTO" with it. */
export class WarriorWeaponPhotoItemView extends ListCell<WeaponPhoto> {
  private readonly starView = new StarView();

  constructor() {
    super();
    this.createView('WarriorWeaponPhotoItemView');
    Object.assign(this.addChild(this.starView), { vertical: true, gap: -6, x: 10, y: 12 });
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, () => Dispatcher.dispatch(this, 'INFO_WEAPON_PHOTO', this.dataSource));
  }

  protected draw(photo: WeaponPhoto): void {
    const { isActivate, isNew, starNum } = photo;
    const { name, color, icon } = photo.getItemTemplate();
    const index = qualityIndex(color);
    const { graphics } = this.groundView;
    graphics.clear();
    TextureUtil.drawCardGround(graphics, WIDTH, HEIGHT, quality[index].deep);
    drawPicture(graphics, skinUrl('wareDisc'), (WIDTH - DISC) / 2, 38, DISC, DISC, { tint: quality[index].line });
    this.weaponView.skin = AssetsUtil.getWeaponUrl(icon);
    this.weaponView.gray = this.groundView.gray = !isActivate;
    this.coverView.visible = !isActivate;
    this.frameView.skin = skinUrl(isActivate ? (`cardFrame${index}` as SkinName) : 'cardFrameOff');
    this.nameLabel.text = name;
    this.nameLabel.color = isActivate ? ColorTemplate.getHexColor(color) : onDark.soft;
    this.ownerLabel.text = photo.getWarriorFormTemplate()?.name ?? '';
    Object.assign(this.starView, { star: starNum, skin: 'ui/custom/star_30.png' }).show();
    showRedDot(this, isNew, WIDTH - 14, 12);
  }
}
