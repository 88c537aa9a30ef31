import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ResonateCmd } from '../../commands';

export const RESONANCE = 100307;
export const LEVEL_TAB = 10030701;
export const ARENA_TAB = 10030702;
export const TROUGH_TAB = 10030703;

export const features: FeatureTable = {
  [RESONANCE]: (feature) => ResonateCmd.start(feature.id === RESONANCE ? undefined : feature),
};
