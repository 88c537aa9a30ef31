import { title } from '../../../art/lettering';
import { pictures } from '../../../art/pictures';
import { nameOf } from '../../../assets/names';

export default pictures({
  files: {
    'text/achieve/*.png': (id) => title(nameOf('feature', id) || '成就'),
  },
});
