import { ListCell } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { Dispatcher, stamp } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import type layout from './CareerPhotoViewItem.layout';
import type { CareerKind, CareerLook } from './careerLook';

export interface CareerPhotoViewItem extends Named<typeof layout> {}

/** A page of the album. A tap raises "E_PHOTO_CLICK" with the kind. */
export class CareerPhotoViewItem extends ListCell<CareerKind> {
  constructor(private readonly look: CareerLook) {
    super();
    this.createView('CareerPhotoViewItem');
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_PHOTO_CLICK', this.dataSource));
  }

  protected draw(kind: CareerKind): void {
    const { album, info } = this.look;
    const { counts, activated } = info();
    const count = counts[kind.id] ?? 0;
    const isActive = activated.includes(kind.id);
    this.photoImg.skin = album.photo(kind);
    this.photoImg.gray = !count;
    this.photoImg.alpha = count ? 1 : 0.45;
    this.frameImg.skin = skinUrl(count ? (`cardFrame${qualityIndex(kind.color)}` as SkinName) : 'cardFrameOff');
    this.readyBox.visible = count > 0 && !isActive;
    this.nameLabel.text = count ? kind.name : '？？？';
    this.nameLabel.color = count ? ColorTemplate.getHexColorInBright(kind.color) : onPaper.soft;
    this.countLabel.text = count ? GameResource.fill('累計{0}', count) : '尚未獲得';
    this.bestLabel.text = count ? album.best(kind) : '';
  }
}
