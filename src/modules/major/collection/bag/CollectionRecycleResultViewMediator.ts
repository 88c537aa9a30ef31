import { AbstractPopupMediator } from '@/view';
import type { CollectionRecycleResultView } from './CollectionRecycleResultView';

export class CollectionRecycleResultViewMediator extends AbstractPopupMediator<CollectionRecycleResultView> {
  override closeOtherPopup = false;
}
