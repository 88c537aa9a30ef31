import { each, pictures, upTo } from '../../../art/pictures';
import { arenaEntry } from '../../trial/art/arena';
import * as contest from './contest';

/** Of fishing, of hunting and of farming. */
const TYPES = upTo(3);

export default pictures({
  files: {
    'contest/*/bg.jpg': each(contest.hub, TYPES),
    'contest/*/daily_bg.jpg': each(contest.quiet, TYPES),
    'contest/*/info_bg.jpg': each(contest.stand, TYPES),
    'contest/*/eff_bg.png': each(contest.backLight, TYPES),
    'contest/*/button_*.png': each(contest.floating, TYPES, ['award', 'contest', 'daily', 'game']),
    'contest/*/contest_login_bubble.png': each(contest.bubble, TYPES),
    'contest/flip/*.png': contest.caught,
    'ui/contest/entry_*.png': (name) => arenaEntry(name),
    'ui/contest/fish_flip_creel.png': contest.openCreel,
    'ui/contest/fish_flip_lid.png': contest.creelLid,
  },
});
