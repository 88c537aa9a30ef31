import { each, pictures, upTo } from '../../../art/pictures';
import * as eggs from './eggs';
import * as merchant from './merchant';

export default pictures({
  files: {
    'ui/bg/festival/eggs.jpg': () => eggs.table(),
    'ui/bg/festival/merchant.jpg': () => merchant.road(),
    'ui/festival/egg_debris.png': eggs.debris,
    'ui/festival/egg_glow.png': eggs.light,
    'ui/festival/egg_hammer.png': eggs.hammer,
    'ui/festival/egg_shell.png': eggs.broken,
    'ui/festival/egg_string_*.png': each((part) => eggs.strings[+part - 1](), upTo(3)),
    'ui/festival/golden_egg.png': eggs.whole('golden'),
    'ui/festival/special_egg.png': eggs.whole('special'),
    'ui/festival/special_egg_small.png': eggs.small(false),
    'ui/festival/special_egg_small_break.png': eggs.small(true),
    'ui/festival/merchant_floor_*_off.png': each((floor) => merchant.halt(floor, false), upTo(6)),
    'ui/festival/merchant_floor_*.png': each((floor) => merchant.halt(floor, true), upTo(6)),
  },
  things: { goldHammer: eggs.hammerThing, silkKnot: eggs.silkKnot },
});
