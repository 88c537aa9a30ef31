import { GameData } from '@/model/meta/GameData';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { ItemPathCmd } from '../commands';
import type { AvatarView } from './AvatarView';
import { DecorationViewMediator } from './DecorationViewMediator';

export class AvatarViewMediator extends DecorationViewMediator<AvatarView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const setting = this.getService(SettingService);
    setting.getAvatarData();
    view.setAvatarData(GameData.avatarData);
    view.useBtn.on('click', null, () => setting.useAvatar(view.getAvatar()));
    view.pathBtn.on('click', null, () => ItemPathCmd.start(view.avatarId));
    view.on('AVATAR_VIEW_ITEM', view, view.onSelect);
  }

  override listNotify(): void {
    super.listNotify();
    this.listen('SETTING_AVATAR_SUCC', 'SETTING_AVATAR_USE');
  }
}
