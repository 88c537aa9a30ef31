import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../test/sample';
import { CircleActivityCmd } from '../../commands';

const open = () => CircleActivityCmd.start(GameData.featureData.getFeature(FeatureId.LIMIT_LOTTERY));
const wished = ['switchBtn', 'wish23204', 'confirmBtn'];

export default {
  new: { open },
  wish: { open, taps: ['switchBtn'] },
  wished: { open, taps: wished },
  drawn: { open, taps: [...wished, 'tenBtn', 3000] },
  gifts: { open, taps: ['giftBtn'] },
} satisfies Samples;
