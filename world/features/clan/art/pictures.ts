import * as emblem from '../../../art/emblem';
import { pictures } from '../../../art/pictures';
import { skillIcon } from '../../../assets/names';

export default pictures({
  files: {
    'clan/badge/*.png': (id) => emblem.badge(id),
    'clan/rank/*.png': (place) => emblem.medal(Number(place) || 1, 96),
    'clan/skill/*.png': (place) => skillIcon(`clan${place}`, 'passive'),
  },
});
