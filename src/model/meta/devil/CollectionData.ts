import { GameConfig } from '@/conf/GameConfig';
import type { Goods } from '@/core/ui';
import { type Attributes, addUp } from '@/model/meta/item/ItemInstance';
import { Updater } from '@/model/meta/Updater';
import { CollectionItem, type CollectionRecord } from './CollectionItem';

export interface Recycled {
  /** What fragments have become, and what the surplus has left. */
  mergeAwardList?: Goods[];
  resolveAwardList?: Goods[];
}

/** Of the order in which the antiques stand. */
const WEIGHTS = { ready: 10_000, active: 1000, color: 100, star: 10 };

const weightOf = (antique: CollectionItem) =>
  WEIGHTS.ready * Number(antique.hasFlag(CollectionItem.FLAG_ACTIVE)) +
  WEIGHTS.active * Number(antique.active) +
  WEIGHTS.color * antique.getTemplate().color +
  WEIGHTS.star * antique.star;

/** The antiques. */
export class CollectionData extends Updater {
  /** Those that have joined and wait to be shown, the first one next. */
  collectionActiveList: CollectionItem[] = [];
  /** One of them shows. */
  collectionShow = false;

  // Screens listen to these objects, so they stay when the player's data is read anew.
  readonly #antiques: Record<number, CollectionItem> = {};

  /** By their own items; those that the player has, and all others once a list has asked for them. */
  get collectionItemMap(): Readonly<Record<number, CollectionItem>> {
    return this.#antiques;
  }

  get collectionItemList(): CollectionItem[] {
    return GameConfig.getSheetList('collection', 'id').map(({ id }) => this.antiqueOf(id));
  }

  /** What can be done comes first, then what the player has, each from the best down. */
  get sortedList(): CollectionItem[] {
    return this.collectionItemList.sort((a, b) => weightOf(b) - weightOf(a) || a.templateId - b.templateId);
  }

  get activeList(): CollectionItem[] {
    return this.collectionItemList.filter(({ active }) => active);
  }

  /** What all of them add to every hero. */
  getTotalGains(): Attributes {
    return addUp(this.activeList.map((antique) => antique.getGains()));
  }

  override setData({ antiques = [] }: { antiques: readonly CollectionRecord[] }): void {
    for (const record of antiques) this.setAntique(record);
  }

  setAntique(record: CollectionRecord): CollectionItem {
    const antique = this.antiqueOf(record.templateId);
    antique.active = record.active ?? antique.active;
    antique.star = record.star ?? antique.star;
    return antique;
  }

  override dropData(): void {
    for (const antique of Object.values(this.#antiques)) antique.dropData();
    this.collectionActiveList = [];
    this.collectionShow = false;
  }

  private antiqueOf(id: number): CollectionItem {
    this.#antiques[id] ??= new CollectionItem(id);
    return this.#antiques[id];
  }
}
