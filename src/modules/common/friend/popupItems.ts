import { RelationFriendViewItem, type RowActions } from './RelationFriendViewItem';

const WIDTH = 576;

export class FriendDeleteViewItem extends RelationFriendViewItem {
  constructor() {
    super(WIDTH);
  }

  protected override getActions(): RowActions {
    return [null, null, { event: 'RELATION_DELETE', art: 'relation_delete' }];
  }
}

export class FriendRecommendViewItem extends RelationFriendViewItem {
  constructor() {
    super(WIDTH);
  }

  protected override getActions(): RowActions {
    return [null, null, { event: 'RELATION_ADD', art: 'friend_add' }];
  }
}
