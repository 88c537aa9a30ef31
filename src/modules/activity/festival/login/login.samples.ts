import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const seven = () => FestivalCmd.start(501801);
const three = () => FestivalCmd.start(501814);

export default {
  seven: { open: seven, heavy: true },
  taken: { open: seven, taps: ['day2'] },
  twelveDays: { switches: [['節慶登入天數', '12']], open: seven },
  sixDays: { switches: [['節慶登入天數', '6']], open: seven },
  three: { open: three },
} satisfies Samples;
