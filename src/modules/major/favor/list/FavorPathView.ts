import { ItemPathView } from '@/component/path/ItemPathView';

/** Where the card of a partner comes from whom the player hasn't met. */
export class FavorPathView extends ItemPathView {
  constructor(itemId: number) {
    super(itemId, '暫未結識該夥伴，無法獲得好感度');
  }
}
