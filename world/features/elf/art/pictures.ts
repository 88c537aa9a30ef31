import * as emblem from '../../../art/emblem';
import { pictures } from '../../../art/pictures';

export default pictures({
  files: {
    'elf/photo/*.png': (id) => emblem.spiritCard(id),
  },
});
