import { remote } from '../../game/remote';
import { festivalKitchen, fishContest, huntContest, showGrounds } from './contests';
import { contestScoresOf } from './hunter';

const HUNTING = 2;

/** What the contests of fishers and hunters share. */
export default remote({
  activities: [fishContest, huntContest, festivalKitchen],
  arrive: showGrounds,
  areas: (player) => ({ contestData: { contestScore: contestScoresOf(player).best[HUNTING] ?? 0 } }),
});
