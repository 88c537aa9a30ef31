import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GuContext } from '@/model/meta/gu/GuContext';
import { GuCmd } from '../commands';

export const GU = 100217;

export const features: FeatureTable = {
  [GU]: ({ id }, context) => GuCmd.start(context instanceof GuContext ? context : new GuContext(id)),
};
