import { AttrRows, attrLines, ResultPopup } from '@/component';
import { View } from '@/engine';
import type { CollectionItem } from '@/model/meta/devil/CollectionItem';
import { CollectionItemView } from '../CollectionItemView';

const CARD_SCALE = 1.3;

/** An antique has joined the collection. */
export class CollectionActiveView extends ResultPopup {
  constructor(readonly antique: CollectionItem) {
    super({ frame: 'card', title: '收入館藏' });
  }

  override createChildren(): void {
    super.createChildren();
    const card = new CollectionItemView();
    const stand = new View().size(card.width * CARD_SCALE, card.height * CARD_SCALE);
    const rows = new AttrRows({ width: 480 });
    stand.addChild(card).scale(CARD_SCALE).dataSource = this.antique;
    rows.setData(attrLines(this.antique.getGains()));
    this.stack(stand, rows);
  }
}
