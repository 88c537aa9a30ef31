import { Command } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

/** Screens of the clan. */
abstract class ClanCommand<C = undefined> extends Command<C> {
  static override readonly module = 'clan';
}

export class ClanCmd extends ClanCommand<number | undefined> {}

export const features: FeatureTable = {
  7001: (feature) => ClanCmd.start(feature.id),
};
