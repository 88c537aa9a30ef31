import { machineClips } from '../../../art/clip';
import * as emblem from '../../../art/emblem';
import { thing } from '../../../art/named';
import type { ObjectName } from '../../../art/object';
import { each, pictures, upTo } from '../../../art/pictures';
import { nameOf } from '../../../assets/names';
import { arenaEntry } from '../../trial/art/arena';
import { abyss } from './abyss';
import { altarCard, blessing, buttons, mark, marks } from './blessings';
import { mazeEffects } from './effects';
import { frames } from './figures';
import { entryView, grade, mazeMap, step } from './views';

/** Marks over heads, and of what there is to do on a level. */
const icons: Record<string, ObjectName> = {
  maze_type_1: 'flag',
  maze_type_2: 'chest',
  maze_type_3: 'map',
  boss: 'mask',
  task: 'scroll',
  quests_type_1: 'chest',
  quests_type_2: 'mask',
  quests_type_4: 'pouch',
  trader: 'pouch',
  trader_sold_out: 'box',
  npc_icon_shop: 'coin',
};

export default pictures({
  files: {
    'maze/map/*.jpg': abyss,
    'maze/map/adrift_*.png': () => emblem.cloud(),
    'maze/entry/*.png': entryView,
    'maze/result/score_*.png': each(grade, upTo(6)),
    'ui/bg/maze_map.jpg': () => mazeMap(),
    'ui/maze/entry_*.png': (name) => arenaEntry(name),
    'ui/maze/step.png': step,
    ...Object.fromEntries(Object.entries(icons).map(([name, icon]) => [`ui/maze/${name}.png`, () => thing(icon, 46)])),
    'maze/buff/*.png': (name) => blessing(name as ObjectName),
    'maze/buff/maze_altar_*.png': each((place) => altarCard(Number(place)), upTo(2, 0)),
    ...Object.fromEntries(Object.entries(buttons).map(([name, draw]) => [`ui/maze/button_${name}.png`, draw])),
    ...Object.fromEntries(
      Object.entries(marks).map(([name, look]) => [`ui/maze/mark_${name}.png`, () => mark(...look)]),
    ),
    'maze/surprise/*.png': (id) => emblem.verse(nameOf('surprise', id) || '霧中有人喚你的名字'),
  },
  effects: mazeEffects,
  atlases: { 'role/thing_maze_*/*_*': machineClips(frames) },
});
