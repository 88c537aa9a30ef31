import { FeatureId } from '@/conf/feature/FeatureId';
import { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { idsOf } from '@/model/meta/quests/idsOf';
import { TabContext } from '@/model/meta/TabContext';
import { ArtifactChildCmd } from '../../commands';
export const RESOLVE = 10030501;
export const BAG = 10030502;

export const features: FeatureTable = {
  [FeatureId.ARTIFACTS]: (feature, context) => {
    ArtifactChildCmd.start(context instanceof ArtifactContext ? context : contextOf(feature, context));
  },
};

/** `target`: the way to the demons may name one of them. */
function contextOf(feature: Feature, target: unknown): ArtifactContext {
  const tab =
    feature.id === FeatureId.ARTIFACTS ? GameData.featureData.getFeature(FeatureId.ARTIFACT_WEARING) : feature;
  const context = new ArtifactContext(new TabContext(tab));
  if (tab.id === FeatureId.DEMONS) context.demonBoss = GameData.demonData.getBoss(idsOf(target)[0]);
  return context;
}
