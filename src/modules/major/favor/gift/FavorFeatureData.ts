import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import type { Feature } from '@/model/meta/feature/Feature';

/** A tab of a partner's frame: its feature, and whom it is about. */
export class FavorFeatureData {
  constructor(
    readonly feature: Feature,
    readonly favorNpc: FavorNpc,
  ) {}
}
