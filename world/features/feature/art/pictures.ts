import { outlook } from '../../../art/backdrop';
import type { Drawing } from '../../../art/draw';
import { pictures } from '../../../art/pictures';
import { featureIcon, featureThing, nameOf, promptIcon, rowWith } from '../../../assets/names';
import { rowsOf } from '../../../sheets';

/** Those that stand on the main screen every day. An activity's comes singly, while it runs. */
const mainIcons = () =>
  rowsOf('feature')
    .filter(({ pos, activity, areaActivity, regionActivity }) => pos && !activity && !areaActivity && !regionActivity)
    .map(({ id, icon }) => icon || id);

/** What a foreshow tells of, as an icon and as a picture. */
const foreshown = (name: string) => String(rowWith('featureForeshow', 'featureName', name)?.featureId ?? name);
const foreshowIcon = (name: string): Drawing => featureIcon(foreshown(name), 96);
const foreshowPicture = (name: string): Drawing =>
  outlook(name, featureThing(foreshown(name), nameOf('feature', foreshown(name))));

export default pictures({
  files: {
    'feature/icon/*.png': (id) => featureIcon(id),
    'feature/open/*.png': (id) => featureIcon(id),
    'feature/stronger/*.png': (id) => promptIcon(id, 80),
    'feature/prompt/*.png': (id) => promptIcon(id),
    'feature/foreshow/icon/*.png': foreshowIcon,
    'feature/foreshow/*.png': foreshowPicture,
  },
  atlasParts: { 'feature/icon': () => [...mainIcons(), 'more'].map((icon) => `${icon}@2x`) },
});
