import { pictures } from '../../../art/pictures';
import * as art from './favor';

const SHAKES = [0, 1, 2, 3].map((frame) => `dice_shake_${frame}`);
const FACES = [1, 2, 3, 4, 5, 6].map((face) => `dice_${face}`);

export default pictures({
  files: {
    'ui/bg/favor_bg.jpg': art.terrace,
    'ui/bg/favor_dice_bg.png': art.diceCloth,
    'ui/bg/favor_level_bg.png': art.blossoms,
    'ui/customother/right_icon.png': art.rightMark,
    'ui/customother/worng_icon.png': art.wrongMark,
    'ui/favor/heart.png': () => art.heart(true),
    'ui/favor/heart_empty.png': () => art.heart(false),
    'ui/favor/dice_*.png': art.die,
    'ui/favor/dice_shake_*.png': art.flyingDie,
    'ui/favor/round_*.png': art.roundButton,
  },
  atlasParts: { 'ui/favor': () => [...FACES, ...SHAKES] },
});
