import { GameData } from '@/model/meta/GameData';
import type { Avatar } from '@/model/meta/profile/Avatar';
import type { AvatarData } from '@/model/meta/profile/AvatarData';
import { AvatarViewItem } from './AvatarViewItem';
import { DecorationView } from './DecorationView';

/** Heads to wear. */
export class AvatarView extends DecorationView<Avatar> {
  get avatarId(): number {
    return this.selected.templateId;
  }

  setAvatarData(store: AvatarData): void {
    this.itemList.itemRender = AvatarViewItem;
    this.follow(store);
  }

  getAvatar(): Avatar {
    return this.selected;
  }

  protected override get entries(): Avatar[] {
    return GameData.avatarData.getAvatarList();
  }

  protected override get selected(): Avatar {
    return GameData.avatarData.getAvatar(this.selectedId) ?? this.entries[0];
  }

  protected override draw(): void {
    const { selected: avatar, useBtn, pathBtn } = this;
    this.drawHead(avatar.templateId, GameData.profile.avatarBox);
    this.labelUseButton(avatar.templateId === GameData.profile.avatar, avatar.isEnable());
    if (avatar.isEnable()) this.place([useBtn, this.useBtnTip]);
    else this.place([avatar.expired ? pathBtn : useBtn]);
  }
}
