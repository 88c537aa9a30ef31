import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../test/sample';
import { DirectBuyGiftEnterCmd } from '../../commands';

const at = (id: number) => () => DirectBuyGiftEnterCmd.start(GameData.featureData.getFeature(id));

export default {
  day: { from: 'scene', taps: ['feature5006'] },
  week: { open: at(500602) },
  month: { open: at(500603) },
  taken: { open: at(500601), taps: ['pack2101'] },
} satisfies Samples;
