import { type CardFace, HeroCard } from '@/component';
import { ink, seal } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { WarriorPhoto } from '@/model/meta/warrior/WarriorPhoto';

/** An entry of the handbook, in its own form whichever its hero is in. A tap raises "E_PHOTO_CLICK" with it. */
export class WarriorPhotoListViewItem extends HeroCard<WarriorPhoto> {
  constructor() {
    super(160, 460);
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'E_PHOTO_CLICK', this.dataSource);
  }

  protected describe(photo: WarriorPhoto): CardFace {
    const form = photo.getForm();
    return {
      form,
      picture: AssetsUtil.getWarriorTallCard(form.template.actualAssets),
      name: form.template.name,
      isOwned: form.actived,
      hasRedDot: photo.hasFlag(WarriorPhoto.FLAG_READY),
    };
  }

  protected drawMore(photo: WarriorPhoto): void {
    const form = photo.getForm();
    this.name = `photo${photo.formId}`;
    this.drawStars(form);
    if (photo.recruited) this.drawCorner(photo.isFull() ? '滿階' : `${photo.order}階`);
    else if (form.actived) this.drawTag('可啟動', seal[500]);
    else this.drawTag('未獲得', ink[500]);
  }
}
