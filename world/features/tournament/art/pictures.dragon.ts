import { each, pictures, upTo } from '../../../art/pictures';
import { activationScroll, chainButton, chainNames, clockPicture, dragonPool } from './dragon';
import { matchDisc, matchHalf, matchLight, tierBadge } from './match';

export default pictures({
  files: {
    'ui/bg/dragon_battle.jpg': () => dragonPool(),
    'ui/bg/dragon_chain_bg.png': () => activationScroll(),
    'ui/dragon/chain_*.png': chainButton,
    'ui/dragon/match_disc.png': () => matchDisc(),
    'ui/dragon/match_top.png': () => matchHalf(true),
    'ui/dragon/match_btm.png': () => matchHalf(false),
    'ui/dragon/match_light.png': () => matchLight(),
    'ui/bg/dragon_tier_*.png': each(tierBadge('潛見惕躍飛亢'), upTo(6)),
    'ui/dragon/clock.png': () => clockPicture(),
  },
  atlasParts: { 'ui/dragon': () => chainNames },
});
