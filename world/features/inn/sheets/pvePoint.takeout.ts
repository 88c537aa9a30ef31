import { type RowOf, sheet } from '../../../game/sheet';

const PERSON = 5;
const [DOWN_RIGHT, DOWN_LEFT] = [4, 6];

export const [MASKED_GUEST, NIGHT_WATCH] = [10050081, 10080081];

/** Customers who come for their meal, and want to be beaten for it. */
export default sheet<RowOf<'pvePoint'>>([
  {
    id: MASKED_GUEST,
    name: '蒙面客',
    type: PERSON,
    scene: 1005,
    x: 1240,
    y: 1480,
    dir: DOWN_RIGHT,
    hide: true,
    assets: 110135,
    level: 12,
    warriors: [251],
    fightEndDialogue: 6000005004,
    dialogues: [1005008101],
  },
  {
    id: NIGHT_WATCH,
    name: '夜哨',
    type: PERSON,
    scene: 1008,
    x: 1000,
    y: 1480,
    dir: DOWN_LEFT,
    hide: true,
    assets: 110125,
    level: 15,
    warriors: [252, 253],
    fightEndDialogue: 6000006004,
    dialogues: [1008008101],
  },
]);
