import { outlook } from '../../../art/backdrop';
import { motif } from '../../../art/object';
import { pictures } from '../../../art/pictures';
import { featureIcon, foreshown, motifOf } from '../../../assets/names';
import { rowsOf } from '../../../sheets';

/** The entries at the right of the scene. */
const AT_RIGHT = 10;

type Row = ReturnType<typeof features>[number];

const features = () => rowsOf('feature').filter(({ pos }) => pos);

const iconsOf = (shown: Row[]) => [...shown.map(({ id, icon }) => icon || id), 'more'].map((icon) => `${icon}@2x`);

/** What comes and goes folds behind 更多 first. */
const standsOnScreen = ({ pos, group, hub, activity, areaActivity, regionActivity }: Row) =>
  pos !== AT_RIGHT || !(group || hub || activity || areaActivity || regionActivity);

export default pictures({
  files: {
    'feature/icon/*.png': (id) => featureIcon(id),
    'feature/foreshow/*.png': (name) => outlook(name, motif(motifOf(foreshown(name)))),
  },
  /** Those of the main screen and of its board 更多, which would fill one by one. */
  atlasParts: { 'feature/icon': () => iconsOf(features()) },
  atlasFirst: { 'feature/icon': () => iconsOf(features().filter(standsOnScreen)) },
});
