import { title } from '../../../art/lettering';
import { pictures } from '../../../art/pictures';
import { nameOf } from '../../../assets/names';

export default pictures({
  files: {
    'artifact/title/*.png': (id) => title(nameOf('artifact', id) || '古器'),
  },
});
