import { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TabContext } from '@/model/meta/TabContext';
import { DevilMirageCmd } from '../../commands';
import { DEVIL_STONE_TAB, DEVIL_STONES } from '../features';

export const MIRAGE = 1004010401;
export const RESOLVE = 1004010402;
export const BAG = 1004010403;
export const FORGE = 1004010404;
export const [DEEP_MIRAGE, XIAN_MIRAGE] = [1004010405, 1004010406];
export const BAG_LIST = 1004010431;

export const features: FeatureTable = {
  [DEVIL_STONE_TAB]: (feature) =>
    DevilMirageCmd.start(feature.id === DEVIL_STONE_TAB ? undefined : new TabContext(feature)),
  [DEVIL_STONES]: (feature, slot) =>
    DevilMirageCmd.start(new TabContext(feature, slot instanceof WarriorDevilStone ? slot : undefined)),
};
