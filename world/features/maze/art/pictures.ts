import { machineClips } from '../../../art/clip';
import * as emblem from '../../../art/emblem';
import { title } from '../../../art/lettering';
import { pictures } from '../../../art/pictures';
import { nameOf } from '../../../assets/names';
import { row } from '../../../sheets';
import { mapThumb } from '../../pve/art/map';
import { abyss } from './abyss';
import { frames } from './figures';

/** The painting belongs to the puzzle's whole picture, which has an address of its own. */
const puzzlePiece = (id: string, piece: string) => {
  const { bgAssets = id, level = 3 } = row('puzzle', Number(id)) ?? {};
  return emblem.puzzlePiece(bgAssets, Number(piece), level);
};

export default pictures({
  files: {
    'maze/map/*.jpg': abyss,
    'maze/map/adrift_*.png': () => emblem.cloud(),
    'maze/puzzle/*_*.png': puzzlePiece,
    'maze/puzzle/*.png': (id) => emblem.painting(id),
    'maze/name/*.png': (id) => title(nameOf('maze', id) || '迷霧林'),
    'maze/entry/*.png': (id) => mapThumb(`maze${id}`, 0.25),
    'maze/surprise/*.png': (id) => emblem.verse(nameOf('surprise', id) || '霧中有人喚你的名字'),
  },
  atlases: { 'role/thing_maze_*/*_*': machineClips(frames) },
});
