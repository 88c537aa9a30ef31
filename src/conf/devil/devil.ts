import type { AwardItem } from '@/conf/item/AwardItem';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { cost, costs, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { DevilMirageFloorTemplate } from './DevilMirageFloorTemplate';
import { DevilStoneFactorTemplate } from './DevilStoneFactorTemplate';
import { DevilStoneTemplate } from './DevilStoneTemplate';

/** A mirage in which devil stones lie. */
export class DevilMirageTypeTemplate extends Template {
  type = 0;
  name = '';
  /** What makes it worth going there. */
  desc = '';
  /** For the way straight to the fourth floor. */
  fastConsume = cost();
}

/** The day's awards of the mirages, by how many were taken. */
export class DevilMirageDailyAwardTemplate extends Template {
  id = 0;
  awardItems: AwardItem[] = [];
  /** None: it is free. */
  consumeItem = cost();
  /** While the deep mirage is open. */
  highAward: AwardItem[] = [];
  highConsume = cost();
}

/** How a devil stone is forged. */
export class DevilStoneForgeTemplate extends Template {
  id = 0;
  /** The stone that it becomes. */
  forgeId = 0;
  consumes = costs();
  extraConsumes = costs();

  /** All that it takes. */
  get costs(): ConsumeItem[] {
    return [...this.consumes, ...this.extraConsumes];
  }
}

/** An antique, and what each of its stars adds to every hero. */
export class CollectionTemplate extends PropertyTemplate {
  /** Its own item. */
  id = 0;
  fragment = 0;
  /** So many fragments make it whole. */
  activeNum = 0;
  /** What the collection gains when it joins. */
  exp = 0;
}

/** The collector's level. */
export class CollectionLevelTemplate extends Template {
  level = 0;
  /** All that must have been gathered by then. */
  exp = 0;
  awardList: AwardItem[] = [];
}

/** A star of the antiques of one quality, with the step from there to the next one. */
export class CollectionStarTemplate extends Template {
  color = 0;
  star = 0;
  /** What the collection gains. */
  exp = 0;
  /** Fragments. */
  upgradeNum = 0;
  consumeItems = costs();
}

/** What a fragment is worth when it is recycled. */
export class CollectionFragmentTemplate extends Template {
  color = 0;
  stoneNum = 0;
}

export const devilSheets = {
  getCollectionTemplate: sheet(() => CollectionTemplate),
  getCollectionFragmentTemplate: sheet(() => CollectionFragmentTemplate, 'color'),
  getCollectionLevelTemplate: sheet(() => CollectionLevelTemplate, 'level'),
  getCollectionStarTemplate: sheet(() => CollectionStarTemplate, 'color', 'star'),
  getDevilMirageDailyAwardTemplate: sheet(() => DevilMirageDailyAwardTemplate),
  getDevilMirageFloorTemplate: sheet(() => DevilMirageFloorTemplate),
  getDevilMirageTypeTemplate: sheet(() => DevilMirageTypeTemplate, 'type'),
  getDevilStoneTemplate: sheet(() => DevilStoneTemplate, 'id', 'level'),
  getDevilStoneFactorTemplate: sheet(() => DevilStoneFactorTemplate, 'color', 'mixLevel'),
  getDevilStoneForgeTemplate: sheet(() => DevilStoneForgeTemplate),
};
