import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GuContext } from '@/model/meta/gu/GuContext';
import { GuCmd } from '../commands';

export const GU = 100217;

/** What opens at once on the gu mother's tab. */
const CHILD_TYPES: Record<number, number> = { 1002170201: 1, 1002170202: 2 };

export const features: FeatureTable = {
  [GU]({ id }, context) {
    const own = Object.assign(new GuContext(id), { childType: CHILD_TYPES[id] ?? 0 });
    GuCmd.start(context instanceof GuContext ? context : own);
  },
};
