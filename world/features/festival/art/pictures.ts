import * as emblem from '../../../art/emblem';
import { pictures } from '../../../art/pictures';

export default pictures({
  files: {
    'festival/snowman/*_*.png': (kind, stage) => emblem.snowman(Number(stage), kind === 'small' ? 120 : 300),
    'festival/tree/*_*.png': (kind, stage) => emblem.festivalTree(Number(stage), kind === 'small' ? 130 : 360),
  },
});
