import { sheet } from '../Sheet';
import { CdTemplate } from '../template/CdTemplate';
import { FeaturePreviewTemplate } from '../template/FeaturePreviewTemplate';
import { FeatureTemplate } from '../template/FeatureTemplate';
import { VipTemplate } from '../template/VipTemplate';

/** What a player may do, and when. */
export const playSheets = {
  getCdTemplate: sheet(() => CdTemplate),
  getFeatureTemplate: sheet(() => FeatureTemplate),
  getFeaturePreviewTemplate: sheet(() => FeaturePreviewTemplate, 'featureId'),
  getVipTemplate: sheet(() => VipTemplate),
};
