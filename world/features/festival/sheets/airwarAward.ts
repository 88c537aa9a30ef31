import { AirwarAwardTemplate } from '@/conf/festival/airwar';
import { type RowOf, sheet } from '../../../game/sheet';

const { WEAPON, HEAL, SHIELD } = AirwarAwardTemplate;
const speed = 6;

/** The weapons of the hero, a hit point, and a shield. */
export default sheet<RowOf<'airwarAward'>>([
  { id: 1, type: WEAPON, param: 1, speed },
  { id: 2, type: WEAPON, param: 2, speed },
  { id: 3, type: WEAPON, param: 3, speed },
  { id: 4, type: HEAL, speed },
  { id: 5, type: SHIELD, param: 5000, speed },
]);
