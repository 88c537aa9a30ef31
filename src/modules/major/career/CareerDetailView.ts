import { dressTitle, writeIn } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { AbstractPopup } from '@/view';
import type layout from './CareerDetailView.layout';

/** What a page of an album tells. The last two are tagged texts. */
export interface CareerDetail {
  title: string;
  photo: string;
  name: string;
  color: number;
  desc: string;
  record: string;
  /** Where it lives, or how it grows. */
  places: string;
}

export interface CareerDetailView extends Named<typeof layout> {}

/** A page of an album: what it is, where it lives, and the player's best. */
export abstract class CareerDetailView extends AbstractPopup {
  constructor() {
    super(true);
  }

  protected abstract describe(): CareerDetail;

  override createChildren(): void {
    super.createChildren();
    this.onUpdate();
  }

  onUpdate(): void {
    const { title, photo, name, color, desc, record, places } = this.describe();
    dressTitle(this, title);
    this.photoImg.skin = photo;
    this.frameImg.skin = skinUrl(`cardFrame${qualityIndex(color)}` as SkinName);
    this.nameLabel.text = name;
    this.nameLabel.color = ColorTemplate.getHexColorInBright(color);
    this.descLabel.text = desc;
    writeIn(this.recordBox, record, { size: 23, align: 'center' });
    writeIn(this.placeBox, places, { size: 22, align: 'center' });
  }
}
