import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { SettingService } from '@/model/service/common/SettingService';
import { AbstractPopupMediator } from '@/view';
import { ItemPathCmd } from '../commands';
import type { AvatarView } from './AvatarView';

export class AvatarViewMediator extends AbstractPopupMediator<AvatarView> {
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
    this.onNotify('SETTING_AVATAR_SUCC', () => TipsView.showTextTweenEffect('active_succ', 'text_normal_bomb'));
    this.onNotify('SETTING_AVATAR_USE', () => {
      this.view.refresh();
      TipsView.showAlert('使用成功');
    });
  }
}
