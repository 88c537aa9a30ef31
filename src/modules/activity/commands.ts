import { Command } from '@/core/mvc';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

/** Screens of the activities. */
abstract class ActivityCommand<C = undefined> extends Command<C> {
  static override readonly module = 'activity';
}

export class FestivalCmd extends ActivityCommand<Feature | undefined> {}
export class RevelCmd extends ActivityCommand {}

export const features: FeatureTable = {
  5018: (feature) => FestivalCmd.start(feature.id === 5018 ? undefined : feature),
};
