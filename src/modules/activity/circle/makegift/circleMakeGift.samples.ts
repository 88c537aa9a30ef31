import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../test/sample';
import { CircleActivityCmd } from '../../commands';

const open = () => CircleActivityCmd.start(GameData.featureData.getFeature(3100812));

export default {
  packs: { open },
  choice: { open, taps: ['去搭配', 'option2203', 'nextBtn'] },
  buy: { open, taps: ['30NT$'] },
  bought: { open, taps: ['30NT$', 'buyBtn', '確定'] },
} satisfies Samples;
