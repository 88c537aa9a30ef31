import { InnFeature } from '@/conf/inn/InnConstants';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GuContext } from '@/model/meta/gu/GuContext';
import { GuCmd } from '../commands';

/** What opens at once on the gu mother's tab. */
const CHILD_TYPES: Record<number, number> = { 1002170201: 1, 1002170202: 2 };

export const features: FeatureTable = {
  [InnFeature.GU]({ id }, context) {
    const own = Object.assign(new GuContext(id), { childType: CHILD_TYPES[id] ?? 0 });
    GuCmd.start(context instanceof GuContext ? context : own);
  },
};
