import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';
import { DevilStoneFactorTemplate } from './DevilStoneFactorTemplate';
import { DevilStoneTemplate } from './DevilStoneTemplate';

/** How a devil stone is forged. */
export class DevilStoneForgeTemplate extends Template {
  id = 0;
  consumes: ConsumeItem[] = [];
  extraConsumes: ConsumeItem[] = [];
}

/** An antique. */
export class CollectionTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  icon = '';
}

/** The collector's level. */
export class CollectionLevelTemplate extends Template {
  level = 0;
  exp = 0;
  awardList: AwardItem[] = [];
}

/** The next star of antiques of one quality. */
export class CollectionStarTemplate extends Template {
  color = 0;
  star = 0;
  /** Fragments. */
  upgradeNum = 0;
  consumeItems: ConsumeItem[] = [];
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
  getDevilStoneTemplate: sheet(() => DevilStoneTemplate, 'id', 'level'),
  getDevilStoneFactorTemplate: sheet(() => DevilStoneFactorTemplate, 'color', 'mixLevel'),
  getDevilStoneForgeTemplate: sheet(() => DevilStoneForgeTemplate),
};
