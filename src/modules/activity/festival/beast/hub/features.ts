import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { FestivalMonsterChildCmd } from '../../../commands';

export const features: FeatureTable = {
  50181901: ({ id }) => FestivalMonsterChildCmd.start(id),
  50181902: ({ id }) => FestivalMonsterChildCmd.start(id),
  50181903: ({ id }) => FestivalMonsterChildCmd.start(id),
};
