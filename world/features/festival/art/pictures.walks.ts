import { pictures } from '../../../art/pictures';
import * as outings from './outings';

export default pictures({
  files: {
    'festival/walk/*.png': (id) => outings.sight(id),
    'ui/bg/festival/walk.jpg': () => outings.road(),
    'ui/bg/festival_walk_img_mask.png': outings.mount,
  },
});
