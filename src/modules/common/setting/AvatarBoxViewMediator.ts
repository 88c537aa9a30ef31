import { GameData } from '@/model/meta/GameData';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { ItemPathCmd } from '../commands';
import type { AvatarBoxView } from './AvatarBoxView';
import { DecorationViewMediator } from './DecorationViewMediator';

export class AvatarBoxViewMediator extends DecorationViewMediator<AvatarBoxView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const setting = this.getService(SettingService);
    setting.getAvatarBoxData();
    view.setAvatarBoxData(GameData.avatarBoxData);
    view.useBtn.on('click', null, () => setting.useAvatarBox(view.getAvatarBox()));
    view.activeBtn.on('click', null, () => setting.activeAvatarBox(view.getAvatarBox().getTemplate().oldId));
    view.addTimeBtn.on('click', null, () => {
      const card = view.getAvatarBox().getHeldCard();
      if (card) setting.activeAvatarBox(card);
    });
    view.pathBtn.on('click', null, () => ItemPathCmd.start(view.getAvatarBox().getTemplate().oldId));
    view.on('AVATAR_BOX_VIEW_ITEM', view, view.onSelect);
  }

  override listNotify(): void {
    super.listNotify();
    this.listen('SETTING_AVATARBOX_SUCC', 'SETTING_AVATARBOX_USE');
  }
}
