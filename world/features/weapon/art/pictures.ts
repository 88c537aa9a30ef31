import { weaponPicture } from '../../../art/hero';
import { pictures } from '../../../art/pictures';
import { armPicture, armShade, armThings } from './arm';
import { advancedSmithy, commonSmithy, forgeEffects } from './forge';

export default pictures({
  files: {
    'weapon/*.png': (id) => weaponPicture(id),
    'weapon/arm_*.png': (id) => armPicture(Number(id)),
    'weapon/default.png': armShade,
    'ui/bg/weapon_forge_bg_1.jpg': commonSmithy,
    'ui/bg/weapon_forge_bg_2.jpg': advancedSmithy,
  },
  effects: forgeEffects,
  things: armThings,
});
