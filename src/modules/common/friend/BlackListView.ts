import { RelationList } from '@/model/meta/RelationData';
import { RelationPage } from './RelationPage';

export class BlackListView extends RelationPage {
  protected readonly list = RelationList.BLACK;
}
