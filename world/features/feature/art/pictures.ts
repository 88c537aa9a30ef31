import { outlook } from '../../../art/backdrop';
import { motif } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { featureIcon, foreshown, motifOf } from '../../../assets/names';
import { rowsOf } from '../../../sheets';

/** Those of the main screen and of its board 更多, which would fill one by one. */
const mainIcons = () =>
  rowsOf('feature')
    .filter(({ pos }) => pos)
    .map(({ id, icon }) => icon || id);

export default pictures({
  files: {
    'feature/icon/*.png': (id) => featureIcon(id),
    'feature/foreshow/*.png': (name) => outlook(name, motif(motifOf(foreshown(name)))),
  },
  atlasParts: { 'feature/icon': () => [...mainIcons(), 'more'].map((icon) => `${icon}@2x`) },
});
