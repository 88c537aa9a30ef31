import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { RelationListView } from './RelationListView';

/** Keeps a list of other players in step with the relations. */
export class RelationListViewMediator<V extends RelationListView = RelationListView> extends AbstractPopupMediator<V> {
  override onRegister(): void {
    super.onRegister();
    this.view.setData(GameData.relationData);
  }
}
