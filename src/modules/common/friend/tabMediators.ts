// The tabs only show; what is tapped on them is for the mediator of the screen around them.
import type { BlackListView } from './BlackListView';
import type { FollowerView } from './FollowerView';
import type { FriendView } from './FriendView';
import { RelationListViewMediator } from './RelationListViewMediator';

export class FriendViewMediator extends RelationListViewMediator<FriendView> {}
export class FollowerViewMediator extends RelationListViewMediator<FollowerView> {}
export class BlackListViewMediator extends RelationListViewMediator<BlackListView> {}
