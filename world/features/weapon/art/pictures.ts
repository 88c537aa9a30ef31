import { weaponPicture } from '../../../art/held';
import { type Look, lookOf } from '../../../art/look';
import { pictures } from '../../../art/pictures';
import { armPicture, armShade, armThings } from './arm';
import { advancedSmithy, commonSmithy, forgeEffects } from './forge';

const weaponOf = ({ weapon }: Look) => weaponPicture(weapon === 'none' ? 'sword' : weapon);

export default pictures({
  files: {
    'weapon/*.png': (id) => weaponOf(lookOf(id)),
    'weapon/arm_*.png': (id) => armPicture(Number(id)),
    'weapon/default.png': armShade,
    'ui/bg/weapon_forge_bg_1.jpg': commonSmithy,
    'ui/bg/weapon_forge_bg_2.jpg': advancedSmithy,
  },
  effects: forgeEffects,
  things: armThings,
});
