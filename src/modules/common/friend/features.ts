import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { RelationFriendCmd } from '../commands';

export const features: FeatureTable = {
  100202: () => RelationFriendCmd.start(),
};
