import { type RowOf, sheet } from '../../../game/sheet';
import { copper, flowers, goods, jade } from '../goods';

/** Places that their pictures show, beside the ways that the story takes. */
export default sheet<RowOf<'festivalWalk'>>(
  [
    {
      id: 1,
      day: 1,
      scene: 1001,
      pos: { x: 1020, y: 1500 },
      dialogueId: 5018231,
      finishAwards: [jade(60), copper(10_000)],
    },
    {
      id: 2,
      day: 1,
      scene: 1005,
      pos: { x: 1980, y: 650 },
      dramaId: 5018200,
      dialogueId: 5018232,
      finishAwards: [flowers(40), goods(32000002, 5)],
    },
    {
      id: 3,
      day: 2,
      scene: 1008,
      pos: { x: 860, y: 1760 },
      dialogueId: 5018233,
      finishAwards: [jade(80), goods(34000020, 5)],
    },
    {
      id: 4,
      day: 3,
      scene: 1009,
      pos: { x: 900, y: 1560 },
      dialogueId: 5018234,
      finishAwards: [flowers(60), goods(32400011, 3)],
    },
    {
      id: 5,
      day: 5,
      openDay: { ceil: 60 },
      scene: 1001,
      pos: { x: 1300, y: 500 },
      dialogueId: 5018235,
      finishAwards: [jade(120), goods(32000003, 2)],
    },
    {
      id: 6,
      day: 5,
      openDay: { floor: 61 },
      scene: 1008,
      pos: { x: 1150, y: 1000 },
      dialogueId: 5018236,
      finishAwards: [jade(120), goods(32000003, 2)],
    },
  ],
  { scene: 'pveScene', dramaId: 'drama', dialogueId: 'dialogue', finishAwards: 'item' },
);
