import { dressButton, Stamp } from '@/component';
import type { Named } from '@/component/layout';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FishGround } from '@/model/meta/career/FishGround';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import { FisherGroundPhotoItem } from './FisherGroundPhotoItem';
import type layout from './FisherGroundPhotoView.layout';

export interface FisherGroundPhotoView extends Named<typeof layout> {}

/** Every fish of one water. When all were caught there, its photo can be activated. */
export class FisherGroundPhotoView extends AbstractPopup {
  private readonly stamp = new Stamp();

  constructor(readonly ground: FishGround) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { ground, photoList } = this;
    photoList.itemRender = FisherGroundPhotoItem;
    photoList.array = ground.fishPhotoList;
    this.addChild(this.stamp).pos(this.width / 2, 540);
    follow(this, ground, this.draw);
    this.draw();
  }

  private draw(): void {
    const { ground, progressBar } = this;
    const { id, name } = ground.getTemplate();
    const photos = ground.fishPhotoList;
    const count = photos.filter(({ isActive }) => isActive).length;
    this.groundImg.skin = AssetsUtil.getUIBgUrl(`fish_ground_${id}.png`);
    this.nameLabel.text = name;
    progressBar.value = count / Math.max(1, photos.length);
    progressBar.label = `${count}/${photos.length}`;
    this.stateLabel.text = ground.actived ? '這片水裡的魚，你都認得了' : '釣齊這裡所有的魚，即可啟動漁場圖鑑';
    dressButton(
      this.activeBtn,
      ground.actived
        ? null
        : { label: '啟動', kind: ground.canActivate() ? 'primary' : 'off', dot: ground.canActivate() },
    );
    this.stamp.show(ground.actived ? '已啟動' : '');
  }
}
