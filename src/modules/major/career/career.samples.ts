import type { Samples } from '../../../../test/sample';
import { CareerCmd } from '../commands';
import { walkTo } from './walkTo';

export default {
  hub: { open: CareerCmd },
  place: { from: 'scene', open: () => walkTo(10010031), taps: [1600] },
  hunterPlace: { from: 'scene', open: () => walkTo(10010032), taps: [1600] },
  contests: {
    from: 'scene',
    switches: [['開啟活動', 'a1005 a1007 6010'], '收到組隊邀請'],
    open: () => walkTo(10010034),
    taps: [1600],
  },
  buyer: { from: 'scene', open: () => walkTo(10059531), taps: [14_000] },
} satisfies Samples;
