import { FeatureId } from '@/conf/feature/FeatureId';
import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TabContext } from '@/model/meta/TabContext';
import { DevilMirageCmd } from '../../commands';
import { DEVIL_STONE_TAB } from '../features';
export const RESOLVE = 1004010402;
export const BAG_LIST = 1004010431;

export const features: FeatureTable = {
  [DEVIL_STONE_TAB]: (feature) =>
    DevilMirageCmd.start(feature.id === DEVIL_STONE_TAB ? undefined : new TabContext(feature)),
  [FeatureId.DEVIL_STONE_EQUIP]: (feature, slot) =>
    DevilMirageCmd.start(new TabContext(feature, slot instanceof WarriorDevilStone ? slot : undefined)),
};
