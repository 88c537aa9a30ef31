import { remote } from '../../game/remote';
import { farmContest, festivalKitchen, fishContest, huntContest, showGrounds } from './contests';
import { contestScoresOf } from './hunter';

const HUNTING = 2;

/** What the contests of all careers share. */
export default remote({
  activities: [fishContest, huntContest, farmContest, festivalKitchen],
  arrive: showGrounds,
  areas: (player) => ({ contestData: { contestScore: contestScoresOf(player).best[HUNTING] ?? 0 } }),
});
