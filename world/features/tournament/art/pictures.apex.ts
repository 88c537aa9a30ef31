import { each, pictures, upTo } from '../../../art/pictures';
import { apexSummit, apexTeam } from './apex';
import { tierBadge } from './match';

export default pictures({
  files: {
    'ui/bg/apex_battle.jpg': () => apexSummit(),
    'ui/bg/apex_team.png': apexTeam,
    'ui/bg/apex_tier_*.png': each(tierBadge('初登凌破罡巔'), upTo(6)),
  },
});
