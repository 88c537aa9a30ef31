import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const snowMan = () => FestivalCmd.start(501808);
const tree = () => FestivalCmd.start(501822);

export default {
  snowMan: { open: snowMan },
  grown: { open: snowMan, switches: [['別人堆高雪人', '740']], taps: ['useBtn', 700] },
  snowManAwards: { open: snowMan, taps: ['boxBtn'] },
  snowManTaken: { open: snowMan, taps: ['boxBtn', '領取'] },
  snowManRank: { open: snowMan, taps: ['rankBtn'] },
  tree: { open: tree },
  dew: { open: tree, switches: [['別人澆高節慶樹', '320']], taps: ['useBtn', 1200] },
  treeAwards: { open: tree, taps: ['boxBtn', '領取'] },
  treeRank: { open: tree, taps: ['rankBtn'] },
} satisfies Samples;
