import { pictures } from '../../../art/pictures';
import { disc, growthEffects, halo, land } from './showcase';

export default pictures({
  files: {
    'ui/bg/showcase_land.png': land,
    'ui/bg/showcase_disc.png': disc,
    'ui/bg/showcase_halo.png': halo,
  },
  effects: growthEffects,
});
