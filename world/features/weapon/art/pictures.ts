import { weaponPicture } from '../../../art/hero';
import { pictures } from '../../../art/pictures';

export default pictures({
  files: {
    'weapon/*.png': weaponPicture,
  },
});
