/*
 * Shows the friends in a popup with rows of their own kind. Sorting, counting and redrawing on
 * updates are left to RelationListView.
 */
import { RelationList } from '@/model/meta/social/RelationData';
import { FriendDeleteViewItem } from './popupItems';
import { RelationListView } from './RelationListView';

/** The player's friends, to part with one. */
export class FriendDeleteView extends RelationListView {
  protected readonly list = RelationList.FRIENDS;
  protected override readonly itemRender = FriendDeleteViewItem;
}
