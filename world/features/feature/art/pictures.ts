import { outlook } from '../../../art/backdrop';
import { motif } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { featureIcon, foreshown, motifOf } from '../../../assets/names';
import { rowsOf } from '../../../sheets';

/** Those that stand on the main screen every day. An activity's comes singly, while it runs. */
const mainIcons = () =>
  rowsOf('feature')
    .filter(({ pos, activity, areaActivity, regionActivity }) => pos && !activity && !areaActivity && !regionActivity)
    .map(({ id, icon }) => icon || id);

export default pictures({
  files: {
    'feature/icon/*.png': (id) => featureIcon(id),
    'feature/foreshow/*.png': (name) => outlook(name, motif(motifOf(foreshown(name)))),
  },
  atlasParts: { 'feature/icon': () => [...mainIcons(), 'more'].map((icon) => `${icon}@2x`) },
});
