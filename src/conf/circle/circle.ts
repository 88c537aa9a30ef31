import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';

/** A treasure in a scene. */
export class CircleTreasureTypeTemplate extends Template {
  type = 0;
  name = '';
  radius = 0;
  awardItems: AwardItem[] = [];
}

/** A floor of the ancient ground. */
export class AncientFloorTemplate extends Template {
  floor = 0;
  consumeItem: ConsumeItem | null = null;
}

/** What digging may bring. */
export class AncientCommonAwardTemplate extends Template {
  id = 0;
  awardItem: AwardItem | null = null;
}

/** A great prize of the ancient ground. */
export class AncientFinalAwardTemplate extends Template {
  id = 0;
  floor = 0;
  awardItem: AwardItem | null = null;

  isElfAward(): boolean {
    return !!this.awardItem?.getTemplate()?.isElf();
  }
}

export const circleSheets = {
  getAncientCommonAwardTemplate: sheet(() => AncientCommonAwardTemplate),
  getAncientFinalAwardTemplate: sheet(() => AncientFinalAwardTemplate),
  getAncientFloorTemplate: sheet(() => AncientFloorTemplate, 'floor'),
  getCircleTreasureTypeTemplate: sheet(() => CircleTreasureTypeTemplate, 'type'),
};
