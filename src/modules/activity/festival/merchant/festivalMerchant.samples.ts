import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const open = () => FestivalCmd.start(501816);

export default {
  wares: { open },
  quiet: { open, taps: [6500], heavy: true },
  manyWares: { open, taps: ['floor3', 600] },
  locked: { open, taps: ['floor4', 300, '待解鎖', 300] },
  newFloor: { open, taps: ['25', 700] },
} satisfies Samples;
