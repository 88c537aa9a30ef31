import { type RowOf, sheet } from '../../../game/sheet';

const PERSON = 5;
const DOWN_LEFT = 6;

/** Who knows where things are buried. He comes with the treasure hunt. */
export default sheet<RowOf<'pvePoint'>>([
  {
    id: 10619708,
    name: '尋寶人',
    type: PERSON,
    scene: 1001,
    x: 1430,
    y: 1180,
    dir: DOWN_LEFT,
    assets: 110113,
    dialogues: [1061970801],
    hide: true,
  },
]);
