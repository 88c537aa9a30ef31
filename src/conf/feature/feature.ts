import type { AwardItem } from '@/conf/item/AwardItem';
import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { FeaturePreviewTemplate } from './FeaturePreviewTemplate';
import { FeatureTemplate } from './FeatureTemplate';

/** Tells of a feature before it opens, and rewards the player for looking ahead. */
export class FeatureForeshowTemplate extends Template {
  id = 0;
  featureId = 0;
  /** Names its pictures. */
  featureName = '';
  awardList: AwardItem[] = [];
}

/** Texts of tutorial steps that depend on the moment. */
const momentaryTexts = new Map<number, string>();

/** A step of a tutorial. Steps of a group have ids in a row; the group is named after its first. */
export class GuideTemplate extends Template {
  id = 0;
  text = '';
  /** 1: nothing but the step's target can be tapped. */
  mask = 0;
  /** How often the group may show. */
  count = 0;
  /** Spoken when the group has ended. */
  dialogue = 0;
  /** The feature whose button it points at; 0: something else. */
  feature = 0;

  setDynamicTxt(text: string): void {
    momentaryTexts.set(this.id, text);
  }

  getText(): string {
    return momentaryTexts.get(this.id) ?? this.text;
  }
}

/** Something that has just begun, as a small button at the side of the scene. */
export class PromptTemplate extends Template {
  id = 0;
  /** 1: one of a row of icons. 2: an activity, of which one shows at a time. */
  type = 0;
  icon = '';
  name = '';
}

/** A rule text. */
export class RuleTemplate extends Template {
  id = 0;
  /** Its title. */
  staticDesc = '';
  content = '';
}

/** A numbered constant; `ConstantTemplate` reads its text. */
export class ConstantRecord extends Template {
  id = 0;
  value = '';
}

/** Prices of one operation: for the first use, the second, and so on. The last one repeats. */
export class FormulaTemplate extends Template {
  id = '';
  prices: number[] = [];
}

/** Something of yesterday that can be bought back. */
export class ResFindTemplate extends Template {
  id = 0;
  name = '';
  /** The counter that it fills; 0: it is an item. */
  cd = 0;
  itemId = 0;
  /** Jade for one. */
  price = 0;

  getConsumeNum(count: number): number {
    return this.price * count;
  }
}

export const featureSheets = {
  getConstantTemplate: sheet(() => ConstantRecord),
  getFeatureTemplate: sheet(() => FeatureTemplate),
  getFeatureForeshowTemplate: sheet(() => FeatureForeshowTemplate),
  getFeaturePreviewTemplate: sheet(() => FeaturePreviewTemplate, 'featureId'),
  getFormulaTemplate: sheet(() => FormulaTemplate),
  getGuideTemplate: sheet(() => GuideTemplate),
  getPromptTemplate: sheet(() => PromptTemplate),
  getResFindTemplate: sheet(() => ResFindTemplate),
  getRuleTemplate: sheet(() => RuleTemplate),
};
