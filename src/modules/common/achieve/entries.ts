import { AchieveTypeTemplate } from '@/conf/achieve/AchieveTypeTemplate';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';

/** They hang in two places of the tree of features. */
const LISTS = [800501, 800502, 180010101, 180010102, 180010103, 180010104];

function hasRows({ id }: Feature): boolean {
  const template = AchieveTypeTemplate.getTemplateByFeatureId(id);
  return !template || GameData.achieveData.getFeatureOpenAchievesByType(template.type).length > 0;
}

/** The hub's entries, which are the tabs of the screen behind them. */
export function getEntries(): Feature[] {
  return LISTS.map((id) => GameData.featureData.getFeature(id))
    .filter((feature) => feature.display && hasRows(feature))
    .sort((a, b) => a.order - b.order);
}
