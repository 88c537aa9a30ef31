import { pictures } from '../../../art/pictures';
import { activationScroll, chainButton, clockPicture, dragonPool } from './dragon';

export default pictures({
  files: {
    'ui/bg/dragon_battle.jpg': () => dragonPool(),
    'ui/bg/dragon_chain_bg.png': () => activationScroll(),
    'ui/dragon/chain_*.png': chainButton,
    'ui/dragon/clock.png': () => clockPicture(),
  },
});
