import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './CollectionExpView.layout';
import { CollectionExpViewItem } from './CollectionExpViewItem';

const { collectionLevelData: levels } = GameData;

export interface CollectionExpView extends Named<typeof layout> {}

/** The levels of the collection. "RECEIVE" asks for the awards of one. */
export class CollectionExpView extends AbstractPopup {
  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { listView } = this;
    const { levels: rows, collLevel } = levels;
    const first = rows.findIndex(({ level }) => levels.canReceive(level));
    listView.itemRender = CollectionExpViewItem;
    new ListEntrance(listView, 'rise');
    listView.array = rows;
    listView.scrollTo(first >= 0 ? first : Math.min(collLevel, rows.length - 1));
    levels.onUpdate(this, this.drawLevel);
    this.drawLevel();
  }

  private drawLevel(): void {
    const pattern = '目前{0}級，累積閱歷{1}';
    this.levelLabel.text = GameResource.fill(pattern, levels.collLevel, levels.getCollectionExp());
  }
}
