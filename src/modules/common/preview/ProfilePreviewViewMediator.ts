import { GameData } from '@/model/meta/GameData';
import { ProfilePreview } from '@/model/meta/profile/ProfilePreview';
import { PrivateChatService } from '@/model/service/common/social/PrivateChatService';
import { RelationService } from '@/model/service/common/social/RelationService';
import type { ProfilePreviewCmd } from '@/modules/common/commands';
import { DataUtil } from '@/utils/DataUtil';
import { AbstractPopupMediator } from '@/view';
import type { ProfilePreviewView } from './ProfilePreviewView';

export class ProfilePreviewViewMediator extends AbstractPopupMediator<ProfilePreviewView, ProfilePreviewCmd> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { relationData } = GameData;
    const service = this.getService(RelationService);
    if (this.command.context instanceof ProfilePreview) view.setData(relationData.preview);
    else {
      const showOwn = () => view.setData(ProfilePreview.ofPlayer());
      GameData.profile.onUpdate(view, showOwn);
      showOwn();
    }
    view.on('ADD_ATTENTION', service, service.addAttention);
    view.on('CANCEL_ATTENTION', service, service.cancelAttention);
    view.on('ADD_BLACK_LIST', service, service.addBlackList);
    view.on('REMOVE_BLACK_LIST', service, service.removeBlackList);
    view.on('PRIVATE_CHAT', this, this.startChat);
    view.on('BUTTON_INTERACTIVE_CLICK', null, () => DataUtil.setClipboard(view.profile!.profileName, '複製成功'));
    relationData.on('PROFILE_PREVIEW_UPDATE', this, () => view.setData(relationData.preview));
    // Becoming a follower is told by the lists alone.
    relationData.on('FRIEND_LIST_UPDATE', this, this.readRelation);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('RELATION_PROFILE_PREVIEW_UPDATE', this.readRelation);
  }

  /** The news doesn't say whom it is about, and may be of somebody else: the relation itself is asked. */
  private readRelation(): void {
    const profile = this.view.profile!;
    profile.setRelation(GameData.relationData.relationFriendMap[profile.profileId]);
  }

  /** The chat may be what lies below. */
  private startChat(profileId: number): void {
    this.getService(PrivateChatService).startPrivateChat(profileId);
    this.closeHandler();
  }
}
