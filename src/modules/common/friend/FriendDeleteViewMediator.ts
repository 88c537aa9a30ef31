/*
 * Connects the popup's RELATION_DELETE with cancelAttention. The service is passed as the caller
 * too, so that the method runs with the right this.
 */
import { RelationService } from '@/model/service/common/social/RelationService';
import type { FriendDeleteView } from './FriendDeleteView';
import { RelationListViewMediator } from './RelationListViewMediator';

export class FriendDeleteViewMediator extends RelationListViewMediator<FriendDeleteView> {
  override hideNavigator = false;

  override onRegister(): void {
    super.onRegister();
    const service = this.getService(RelationService);
    this.view.on('RELATION_DELETE', service, service.cancelAttention);
  }
}
