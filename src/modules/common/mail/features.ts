import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { MailCmd } from '../commands';

export const features: FeatureTable = {
  100204: () => MailCmd.start(),
};
