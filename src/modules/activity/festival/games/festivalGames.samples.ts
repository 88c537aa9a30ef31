import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const airWar = () => FestivalCmd.start(501811);

export default {
  airWar: { open: airWar },
  ranks: { open: airWar, taps: ['rankBtn'] },
  awards: { open: airWar, taps: ['rankBtn', 'feature501811012'] },
  empty: { switches: ['節慶遊戲排行清空'], open: airWar, taps: ['rankBtn'] },
} satisfies Samples;
