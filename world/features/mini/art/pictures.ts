import { each, pictures, upTo } from '../../../art/pictures';
import { row } from '../../../sheets';
import { musicTile } from './notes';
import * as oneStroke from './oneStroke';
import { puzzle, puzzlePiece } from './puzzles';

/** The painting belongs to the puzzle's whole picture, which has an address of its own. One without a row shows the gate. */
const piece = (id: string, number: string) => {
  const { bgAssets = 'gate', level = 3 } = row('puzzle', Number(id)) ?? {};
  return puzzlePiece(bgAssets, Number(number), level);
};

export default pictures({
  files: {
    'ui/bg/music_*_*.png': each(musicTile, ['missed', 'note', 'sheet', 'sounded', 'start'], upTo(8, 0)),
    'maze/puzzle/*_*.png': piece,
    'maze/puzzle/*.png': (name) => puzzle(name),
    'ui/smallgame/onetouch/one_touch_point.png': oneStroke.point,
    'ui/smallgame/onetouch/one_touch_point_eff.png': oneStroke.pulse,
    'ui/smallgame/onetouch/one_touch_line_bg.png': oneStroke.groove,
    'ui/smallgame/onetouch/one_touch_light_line.png': oneStroke.stroke,
  },
});
