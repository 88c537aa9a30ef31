import { type RowOf, sheet } from '../../../game/sheet';

/** Titles over a player's name. Each is unlocked by an item that has it as its target. Kinds 1 to 3 are parts of one title, 4 stands alone. */
export default sheet<RowOf<'warriorTitle'>>([
  { id: 101, name: '初入江湖', type: 4 },
  { id: 102, name: '名動一方', type: 4 },
  { id: 201, name: '月下聽簫', type: 1 },
]);
