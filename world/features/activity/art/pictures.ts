import * as emblem from '../../../art/emblem';
import { pictures } from '../../../art/pictures';

export default pictures({
  files: {
    'treasure/*.png': (place) => emblem.puzzlePiece('treasure', Number(place)),
  },
});
