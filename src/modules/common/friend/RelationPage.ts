import { keepWholeRows } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { type Button, Dispatcher } from '@/engine';
import { type RelationData, RelationList } from '@/model/meta/social/RelationData';
import { RelationListView } from './RelationListView';

/** A tab of the friends' screen. Its events go to that screen's mediator. */
export abstract class RelationPage extends RelationListView {
  declare deleteBtn: Button;

  override createChildren(): void {
    super.createChildren();
    keepWholeRows(this.relationList);
    this.raiseOnTap(this.deleteBtn, 'FRIEND_DELETE');
  }

  override layout(): void {
    this.size(ClientConfig.width, ClientConfig.height);
    super.layout();
  }

  protected override draw(data: RelationData): void {
    super.draw(data);
    this.deleteBtn.gray = !data.getList(RelationList.FRIENDS).length;
  }

  protected raiseOnTap(button: Button, event: string, ...data: unknown[]): void {
    button.on('click', null, () => Dispatcher.dispatch(this, event, ...data));
  }
}
