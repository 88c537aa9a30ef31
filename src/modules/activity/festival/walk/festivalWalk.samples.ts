import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const open = () => FestivalCmd.start(501823);

export default {
  walk: { open },
  walkReceived: { open, taps: ['receiveBtn', 600] },
  walkLocked: { open, switches: [['鎖住或解開場景', '1009']], taps: ['walk4', 900] },
} satisfies Samples;
