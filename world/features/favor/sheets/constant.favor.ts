import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 6601, value: '1' }, // openings of the daily share box that give its main awards
  { id: 6602, value: '10000110' }, // quest after which the game offers to share
  { id: 6603, value: '1' }, // the same for the weekly box
  { id: 7005, value: '3' }, // partners a day whose talk counts
]);
