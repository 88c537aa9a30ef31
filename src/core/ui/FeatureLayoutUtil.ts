import { gateway } from './gateway';
import type { Place } from './types';

interface FeatureButton {
  readonly width: number;
  readonly height: number;
  localToGlobal(point: Place): Place;
}

/** The buttons of features on the main views. */
export const FeatureLayoutUtil = gateway<{ readonly featureMap: Record<number, FeatureButton> }>('FeatureLayoutUtil', {
  featureMap: {},
});
