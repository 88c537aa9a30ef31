import { ListCell } from '@/component';
import { qualityIndex } from '@/component/growth/qualityIndex';
import type { Named } from '@/component/layout';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import type { ElfTemplate } from '@/conf/elf/elf';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { Dispatcher, stamp } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { ElfStarsView } from '../ElfStarsView';
import { attackWord } from '../elfLooks';
import type layout from './ElfPhotoViewItem.layout';

export interface ElfPhotoViewItem extends Named<typeof layout> {}

/** A kind of spirit in the album. A tap raises "ELF_PHOTO_CLICK" with it. */
export class ElfPhotoViewItem extends ListCell<ElfTemplate> {
  private readonly starView = new ElfStarsView({ vertical: true, gap: -4, x: 10, y: 14 });

  constructor() {
    super();
    this.createView('ElfPhotoViewItem');
    this.addChild(this.starView);
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, () => Dispatcher.dispatch(this, 'ELF_PHOTO_CLICK', this.dataSource));
  }

  protected draw(kind: ElfTemplate): void {
    const { elfData } = GameData;
    const { id, name, color } = kind;
    const isMet = elfData.getElfPhotoStatus(id) > 0;
    this.photoView.skin = AssetsUtil.getElfPhoto(id);
    this.photoView.gray = !isMet;
    this.frameView.skin = skinUrl(isMet ? (`cardFrame${qualityIndex(color)}` as SkinName) : 'cardFrameOff');
    this.coverView.visible = !elfData.isPhotoActivated(id);
    this.readyView.visible = elfData.isPhotoActivate(id);
    this.nameLabel.text = name;
    this.nameLabel.color = ColorTemplate.getHexColor(color);
    this.kindLabel.text = `${attackWord(kind)}型`;
    this.starView.setStar(elfData.getElfPhotoStar(id), elfData.getElfMaxStar(id));
  }
}
