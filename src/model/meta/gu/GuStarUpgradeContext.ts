import type { Gu } from './Gu';

/** A gu before and after a star. */
export interface GuStarUpgradeContext {
  gu: Gu;
  oldStar: number;
  newStar: number;
  /** Only to set the place of its figure by hand. */
  boneMode?: boolean;
}
