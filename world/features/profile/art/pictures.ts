import { pictures } from '../../../art/pictures';
import { head } from '../../../art/portrait';
import { avatarBox, settingButtons } from './settings';

export default pictures({
  files: {
    'avatar/box/*_1.png': (id) => avatarBox(id, true),
    'avatar/box/*.png': (id) => avatarBox(id),
    'avatar/*.png': (id) => head(id),
    '**/button_*.png': (_, name) => settingButtons[name],
  },
});
