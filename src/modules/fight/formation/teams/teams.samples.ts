import type { Samples } from '../../../../../test/sample';
import { ResonateTeamCmd } from '../../../major/commands';
import { AreaArenaCmd } from '../../../pve/commands';

const NEXT_POINT = 206;

export default {
  three: { open: AreaArenaCmd, taps: ['挑戰', 1000], heavy: true },
  order: { open: AreaArenaCmd, taps: ['挑戰', 1000, '場次調整'] },
  two: { open: () => ResonateTeamCmd.start(NEXT_POINT), taps: ['挑戰', 1000] },
} satisfies Samples;
