import { pictures } from '../../../art/pictures';
import { arenaEntry } from '../../trial/art/arena';
import * as contest from './contest';

export default pictures({
  files: {
    'contest/*/bg.jpg': contest.hub,
    'contest/*/daily_bg.jpg': contest.quiet,
    'contest/*/info_bg.jpg': contest.stand,
    'contest/*/eff_bg.png': contest.backLight,
    'contest/*/button_*.png': contest.floating,
    'contest/*/contest_login_bubble.png': contest.bubble,
    'contest/flip/*.png': contest.caught,
    'ui/contest/entry_*.png': (name) => arenaEntry(name),
    'ui/contest/fish_flip_creel.png': contest.openCreel,
    'ui/contest/fish_flip_lid.png': contest.creelLid,
  },
});
