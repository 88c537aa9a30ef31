import { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { idsOf } from '@/model/meta/quests/idsOf';
import { TabContext } from '@/model/meta/TabContext';
import { ArtifactChildCmd } from '../../commands';

export const ARTIFACTS = 100305;
export const RESOLVE = 10030501;
export const BAG = 10030502;
export const HANDBOOK = 10030503;
export const DEMONS = 10030504;
export const WEARING = 10030505;
/** A tab of the protagonist's looks. */
export const WEAPON_LOOKS = 1003010201;

export const features: FeatureTable = {
  [ARTIFACTS]: (feature, context) => {
    ArtifactChildCmd.start(context instanceof ArtifactContext ? context : contextOf(feature, context));
  },
};

/** `target`: the way to the demons may name one of them. */
function contextOf(feature: Feature, target: unknown): ArtifactContext {
  const tab = feature.id === ARTIFACTS ? GameData.featureData.getFeature(WEARING) : feature;
  const context = new ArtifactContext(new TabContext(tab));
  if (tab.id === DEMONS) context.demonBoss = GameData.demonData.getBoss(idsOf(target)[0]);
  return context;
}
