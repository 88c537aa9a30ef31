import { pictures } from '../../../art/pictures';
import { delivery, doorway } from './takeout';

export default pictures({
  files: { 'ui/bg/takeout_bg.jpg': delivery, 'ui/bg/takeout_door.jpg': doorway },
});
