import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { ShareService } from '@/model/service/common/favor/ShareService';
import { AbstractPopupMediator } from '@/view';
import type { ShareBoxPage } from './ShareBoxPage';

abstract class ShareBoxPageMediator extends AbstractPopupMediator<ShareBoxPage> {
  protected abstract readonly counter: number;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { profile } = GameData;
    view.setCd(profile.getCd(this.counter));
    view.setData(profile.simpleData);
    view.shareBtn.on('click', this, this.share);
  }

  protected abstract share(): void;
}

export class ShareBoxViewMediator extends ShareBoxPageMediator {
  protected readonly counter = CounterId.SHARES;

  protected share(): void {
    this.getService(ShareService).toShare();
  }
}

export class ShareWeekViewMediator extends ShareBoxPageMediator {
  protected readonly counter = CounterId.WEEKLY_SHARES;

  protected share(): void {
    this.getService(ShareService).toShareGroup();
  }
}
