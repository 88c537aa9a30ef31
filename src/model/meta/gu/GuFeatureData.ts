import type { Feature } from '@/model/meta/feature/Feature';
import { Gu } from './Gu';

const TIPS: Record<number, number> = {
  1002170102: Gu.FLAG_STAR,
  1002170103: Gu.FLAG_WASH | Gu.FLAG_TALENT,
};

/** A tab of the frame around one gu. */
export class GuFeatureData {
  constructor(
    readonly feature: Feature,
    readonly gu: Gu,
  ) {}

  /** The gu has something to do there. */
  hasTip(): boolean {
    return this.gu.hasFlag(TIPS[this.feature.id] ?? 0);
  }
}
