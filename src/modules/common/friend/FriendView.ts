/*
 * Shows the friends as a crystal page and adds buttons for recommendations and for sending to all.
 * Both just raise events for the mediator of the frame.
 */
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { type RelationData, RelationList } from '@/model/meta/social/RelationData';
import { CrystalPage } from './CrystalPage';
import type layout from './FriendView.layout';

export interface FriendView extends Named<typeof layout> {}

/** Those whom the player follows, whether or not they follow him. */
export class FriendView extends CrystalPage {
  protected readonly list = RelationList.FRIENDS;

  override createChildren(): void {
    super.createChildren();
    this.raiseOnTap(this.recommendBtn, 'FRIEND_RECOMMEND');
    this.raiseOnTap(this.fastSendBtn, 'FAST_SEND');
  }

  protected override draw(data: RelationData): void {
    super.draw(data);
    // Either reason is enough for gray: the player can't send any more, or getUnsent finds nobody
    // left. Being part of draw, it is worked out again on FRIEND_POINT_UPDATE.
    this.fastSendBtn.gray = !GameData.profile.commonData.canSendFriendCrystal() || !data.getUnsent().length;
  }
}
