import type { CollectionStarTemplate, CollectionTemplate } from '@/conf/devil/devil';
import { GameConfig } from '@/conf/GameConfig';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { type Attributes, addUp } from '@/model/meta/item/ItemInstance';

/** What the server tells of an antique that is whole. What is left out stays as it was. */
export interface CollectionRecord {
  templateId: number;
  active?: boolean;
  star?: number;
}

/** An antique, whether the player has it or not. */
export class CollectionItem extends Flagable {
  /** It can join the collection. */
  static readonly FLAG_ACTIVE = 1;
  /** The next star can be paid. */
  static readonly FLAG_STAR = 2;

  active = false;
  star = 0;

  constructor(readonly templateId = 0) {
    super();
  }

  getTemplate(): ItemTemplate {
    return GameConfig.getItemTemplate(this.templateId)!;
  }

  getCollectTemplate(): CollectionTemplate {
    return GameConfig.getCollectionTemplate(this.templateId)!;
  }

  /** None at the top. */
  getNextStarTemplate(): CollectionStarTemplate | null {
    return GameConfig.getCollectionStarTemplate(this.getTemplate().color, this.star + 1);
  }

  /** What the next star takes and gives stands with the star before it. */
  getStarStep(): CollectionStarTemplate | null {
    return this.getNextStarTemplate() && GameConfig.getCollectionStarTemplate(this.getTemplate().color, this.star);
  }

  getTopStar(): number {
    const stars = GameConfig.getGroup('collectionStar', 'color', this.getTemplate().color);
    return Math.max(0, ...stars.map(({ star }) => star));
  }

  /** What the next star takes: fragments first. */
  getStarCosts(): ConsumeItem[] {
    const step = this.getStarStep();
    return step
      ? [ConsumeItem.createBy(this.getCollectTemplate().fragment, step.upgradeNum), ...step.consumeItems]
      : [];
  }

  getFragmentNum(): number {
    return GameData.itemData.getItemNum(this.getCollectTemplate().fragment);
  }

  /** The antique itself lies in the bag. */
  isHeld(): boolean {
    return GameData.itemData.checkItemIsEnough(this.templateId, 1);
  }

  canActive(): boolean {
    return !this.active && (this.isHeld() || this.getFragmentNum() >= this.getCollectTemplate().activeNum);
  }

  /** What it adds to every hero with so many stars. */
  getGains(star = this.star): Attributes {
    const gain = PropertyConstants.pick(this.getCollectTemplate(), PropertyConstants.DEFAULT_PROP_LIST);
    return addUp(Array<Attributes>(star + 1).fill(gain));
  }

  checkStatus(): void {
    const costs = this.active ? this.getStarCosts() : [];
    const canPay = costs.every(({ id, num }) => GameData.itemData.checkItemIsEnough(id, num));
    this.setFlag(CollectionItem.FLAG_ACTIVE, this.canActive());
    this.setFlag(CollectionItem.FLAG_STAR, costs.length > 0 && canPay);
  }

  override dropData(): void {
    this.active = false;
    this.star = this.flags = 0;
  }
}
