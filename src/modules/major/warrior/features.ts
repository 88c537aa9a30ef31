import { FeatureId } from '@/conf/feature/FeatureId';
import { TipsView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { PartnerCmd, WarriorFormCmd, WarriorGasCmd, WarriorInfoCmd } from '../commands';

export const NOT_OPEN = '功能尚未開放';

export const features: FeatureTable = {
  [FeatureId.PARTNERS]: ({ id }) => (id === FeatureId.PARTNERS ? PartnerCmd.start() : TipsView.showAlert(NOT_OPEN)),
  [FeatureId.WARRIORS]: (feature, context) =>
    feature.id === FeatureId.WARRIORS ? PartnerCmd.start(feature) : openTab(feature, context),
  [FeatureId.WARRIOR_HANDBOOK]: () => PartnerCmd.start(GameData.featureData.getFeature(FeatureId.WARRIOR_HANDBOOK)),
  [FeatureId.WARRIOR_GAS]: () => WarriorGasCmd.start(),
  [FeatureId.WARRIOR_FORMS]: (_, form) =>
    WarriorFormCmd.start(form instanceof WarriorFormState ? form : major().getForm()),
};

/** Tells the player when a feature opens that is still closed. */
export function checkOpen(featureId: number): boolean {
  const feature = GameData.featureData.getFeature(featureId);
  if (!feature.open) TipsView.showAlert(feature.getLockDesc());
  return feature.open;
}

const major = () => GameData.warriorData.getMajorWarrior();

/** Opens a hero's frame on the tab above the feature. */
export function openTab(feature: Feature, context: unknown): void {
  let tab = feature;
  while (tab.parent && tab.parent.id !== FeatureId.WARRIORS) tab = tab.parent;
  const asked = context instanceof WarriorInfoContext ? context : null;
  WarriorInfoCmd.start(Object.assign(new WarriorInfoContext(major()), asked, { feature: tab }));
}
