import { pictures } from '../../../art/pictures';
import { luckyStreet, numberLantern, wishHill } from './luck';

export default pictures({
  files: {
    'ui/bg/festival/lucky.jpg': () => luckyStreet(),
    'ui/bg/festival/fortune.jpg': () => wishHill(),
    'ui/festival/lucky_lantern.png': () => numberLantern(false),
    'ui/festival/lucky_lantern_mask.png': () => numberLantern(true),
  },
});
