import { CommonHeadView, RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { fitName } from '@/component/list/lines';
import type { Button } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { ProfilePreview } from '@/model/meta/profile/ProfilePreview';
import { RelationList } from '@/model/meta/social/RelationData';
import { RelationFriend } from '@/model/meta/social/RelationFriend';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ProfilePreviewView.layout';

const { FRIEND_TYPE_ATTENTION, FRIEND_TYPE_FOLLOWER, FRIEND_TYPE_FRIEND, FRIEND_TYPE_BLACK } = RelationFriend;

const LONGEST_NAME = 13;
const CLAN = { room: 162, size: 24 };
const FIGURE_SCALE = 1.3;
const BUTTON_GAP = 14;
const HEIGHT = 680;
/** Without the row of buttons. */
const OWN_HEIGHT = 576;

const RELATIONS: Record<number, string> = {
  [FRIEND_TYPE_ATTENTION]: '已關注',
  [FRIEND_TYPE_FOLLOWER]: '對方關注了你',
  [FRIEND_TYPE_FRIEND]: '互為好友',
  [FRIEND_TYPE_BLACK]: '對方不願往來',
};

export interface ProfilePreviewView extends Named<typeof layout> {}

/** A player's card, with what can be done with him. */
export class ProfilePreviewView extends AbstractPopup {
  profile: ProfilePreview | null = null;

  private readonly head = new CommonHeadView(116, 82);
  private readonly figure = new RoleView();

  override createChildren(): void {
    super.createChildren();
    this.headView.addChild(this.head);
    this.figureView.addChild(this.figure).scale(FIGURE_SCALE, FIGURE_SCALE);
    this.figure.showName = false;
    const raise = (button: Button, event: string) =>
      button.on('click', null, () => this.event(event, this.profile!.profileId));
    raise(this.addBtn, 'ADD_ATTENTION');
    raise(this.deleteBtn, 'CANCEL_ATTENTION');
    raise(this.chatBtn, 'PRIVATE_CHAT');
    raise(this.unblackBtn, 'REMOVE_BLACK_LIST');
    raise(this.copyBtn, 'BUTTON_INTERACTIVE_CLICK');
    this.blackBtn.on('click', null, () =>
      this.event('ADD_BLACK_LIST', { id: this.profile!.profileId, name: this.profile!.profileName }),
    );
  }

  setData(profile: ProfilePreview | null): void {
    this.profile = profile;
    follow(this, profile, this.draw);
    if (profile) this.draw();
  }

  private draw(): void {
    const profile = this.profile!;
    const { bodyAssets, isOwn } = profile;
    this.head.setData(bodyAssets, profile.avatar, profile.avatarBox);
    if (this.figure.roleData?.bodyAssets !== bodyAssets) this.figure.setData(profile.getRoleData(), true);
    this.nameLabel.text = GameResource.getShortStr(profile.profileName, LONGEST_NAME);
    this.relationLabel.text = describeRelation(profile);
    this.levelLabel.text = GameUtil.getShowLevel(profile.level);
    this.fcLabel.text = GameResource.getLongNumber(profile.fc);
    const clan = fitName(profile.clanName, CLAN.room, CLAN.size);
    Object.assign(this.clanLabel, { text: clan.text || '無', fontSize: clan.size });
    this.drawButtons(this.getOffers(profile));
    this.height = isOwn ? OWN_HEIGHT : HEIGHT;
    this.layout();
  }

  private getOffers({ isOwn, banned, friendType }: ProfilePreview): Button[] {
    if (isOwn) return [];
    if (banned) return [this.unblackBtn];
    // It is he who has black-listed the player.
    if (friendType === FRIEND_TYPE_BLACK) return [this.blackBtn];
    const isFollowed = friendType === FRIEND_TYPE_ATTENTION || friendType === FRIEND_TYPE_FRIEND;
    return [this.blackBtn, isFollowed ? this.deleteBtn : this.addBtn, this.chatBtn];
  }

  private drawButtons(offers: Button[]): void {
    const { blackBtn, unblackBtn, deleteBtn, addBtn, chatBtn } = this;
    for (const button of [blackBtn, unblackBtn, deleteBtn, addBtn, chatBtn]) button.visible = offers.includes(button);
    offers.forEach((button, i) => {
      button.centerX = (i - (offers.length - 1) / 2) * (button.width + BUTTON_GAP);
    });
    blackBtn.disabled = GameData.relationData.isFull(RelationList.BLACK);
  }
}

function describeRelation({ isOwn, banned, friendType }: ProfilePreview): string {
  if (isOwn) return '這是你自己';
  return banned ? '已加入黑名單' : (RELATIONS[friendType] ?? '素不相識');
}
