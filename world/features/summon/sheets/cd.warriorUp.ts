import { type RowOf, sheet } from '../../../game/sheet';
import { BOSS_FIGHTS, themes } from '../warriorUpThemes';

export default sheet<RowOf<'cd'>>([
  ...themes.flatMap(({ name, freeCd, countCd }) => [
    { id: freeCd, name: `${name}免費召喚`, max: 1 },
    { id: countCd, name: `${name}召喚`, max: 100 },
  ]),
  { id: BOSS_FIGHTS, name: '限時首領', max: 3 },
]);
