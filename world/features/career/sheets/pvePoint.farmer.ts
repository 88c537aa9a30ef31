import { type RowOf, sheet } from '../../../game/sheet';

const PERSON = 5;
const DOWN_LEFT = 6;
const FARMER = 10030603;

/** Who buys crops. */
export default sheet<RowOf<'pvePoint'>>([
  {
    id: 10059539,
    name: '收糧人',
    type: PERSON,
    scene: 1005,
    x: 1790,
    y: 1270,
    dir: DOWN_LEFT,
    assets: 110157,
    feature: FARMER,
    dialogues: [1005953901],
  },
]);
