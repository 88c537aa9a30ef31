import type { Point } from '@/engine';
import { gateway } from './gateway';

interface FeatureButton {
  readonly width: number;
  readonly height: number;
  localToGlobal(point: Point): Point;
}

/** The buttons of features on the main views. */
export const FeatureLayoutUtil = gateway<{ readonly featureMap: Record<number, FeatureButton> }>('FeatureLayoutUtil', {
  featureMap: {},
});
