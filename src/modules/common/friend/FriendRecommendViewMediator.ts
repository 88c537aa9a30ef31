/*
 * Connects the recommendation popup with RelationService and asks for a list as it opens. The
 * popup's FAST_ADD carries no list, so RECOMMENDED is filled in here.
 */
import { RelationList } from '@/model/meta/social/RelationData';
import { RelationService } from '@/model/service/common/social/RelationService';
import type { FriendRecommendView } from './FriendRecommendView';
import { RelationListViewMediator } from './RelationListViewMediator';

export class FriendRecommendViewMediator extends RelationListViewMediator<FriendRecommendView> {
  override hideNavigator = false;
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(RelationService);
    view.on('RELATION_ADD', service, service.addAttention);
    // A reset asks with true, the opening of the popup with false.
    view.on('RECOMMEND_RESET', null, () => service.getRecommendList(true));
    view.on('FAST_ADD', null, () => service.fastAddAttention(RelationList.RECOMMENDED));
    // Comes last, when the listeners are in place.
    service.getRecommendList(false);
  }
}
