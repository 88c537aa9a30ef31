/*
 * Binds the shared relation page to the black list and leaves its other behaviour as inherited.
 */
import { RelationList } from '@/model/meta/social/RelationData';
import { RelationPage } from './RelationPage';

export class BlackListView extends RelationPage {
  protected readonly list = RelationList.BLACK;
}
