import { backdrop } from '../../../art/backdrop';
import { title } from '../../../art/lettering';
import { pictures } from '../../../art/pictures';
import { nameOf } from '../../../assets/names';
import { mapThumb } from '../../pve/art/map';

export default pictures({
  files: {
    'feature/trial/*.png': (id) => backdrop(`trial${id}`),
    'teampoint/bg_*.png': (id) => mapThumb(`team${id}`, 0.2),
    'teampoint/title_*.png': (id) => title(nameOf('teamPoint', id) || '同行'),
  },
});
