import { each, pictures, upTo } from '../../../art/pictures';
import { framed } from '../../../art/poster';
import { chainMark, gemIcon, gems } from './gems';
import { altar, cave, shrine } from './shrine';
import { award, cloud, eye, mirageEffects, mirageSky, opening, storey } from './tower';

export default pictures({
  files: {
    'feature/icon/1004010105.png': () => gemIcon('gem_flame'),
    'ui/bg/devil_set_bg.jpg': shrine,
    'ui/bg/devil_bag_bg.jpg': cave,
    'ui/bg/devil_forge_bg.jpg': altar,
    'ui/bg/devil_award_bg.png': () => framed(award()),
    'ui/bg/devil_mirage_*.jpg': mirageSky,
    'ui/bg/devil_opening_*.png': (type) => {
      const tower = opening(type);
      return tower && framed(tower);
    },
    'ui/devil/cloud.png': cloud,
    'ui/devil/eye_*_*.png': eye,
    'ui/devil/storey_*_*.png': storey,
    'ui/devil/stone_chainLevel_*.png': each((level) => chainMark(Number(level)), upTo(6)),
  },
  effects: mirageEffects,
  things: gems,
});
