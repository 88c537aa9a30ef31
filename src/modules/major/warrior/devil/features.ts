import { FeatureId } from '@/conf/feature/FeatureId';
import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import { DevilMirageCmd } from '../../commands';

export const RESOLVE = 1004010402;
export const BAG_LIST = 1004010431;
/** These have no tab of their own, and show within that of another. */
export const WITHIN: Record<number, number | undefined> = {
  [FeatureId.DEVIL_DEEP_MIRAGE]: FeatureId.DEVIL_MIRAGE,
  [FeatureId.DEVIL_XIAN_MIRAGE]: FeatureId.DEVIL_MIRAGE,
  [BAG_LIST]: FeatureId.DEVIL_STONE_BAG,
};
const tabOf = (feature: Feature) =>
  new TabContext<undefined>(GameData.featureData.getFeature(WITHIN[feature.id] ?? feature.id));

export const features: FeatureTable = {
  [FeatureId.WARRIOR_DEVIL_STONES]: (feature) =>
    DevilMirageCmd.start(feature.id === FeatureId.WARRIOR_DEVIL_STONES ? undefined : tabOf(feature)),
  [FeatureId.DEVIL_STONE_EQUIP]: (feature, slot) =>
    DevilMirageCmd.start(new TabContext(feature, slot instanceof WarriorDevilStone ? slot : undefined)),
};
