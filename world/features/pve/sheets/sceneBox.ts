import { type Goods, type RowOf, sheet } from '../../../game/sheet';

export type BoxRow = RowOf<'sceneBox'> & {
  /** What its first opening brings. */
  awards?: Goods[];
  /** So many taps are only counted. */
  knocks?: number;
};

const [JADE, COPPER, INGOT] = [10100001, 10100011, 33600003];
const opens = { showAction: true, sound: 9004, effect: 'box_open', openMax: 1 };

/** Boxes that stand in scenes, by their points. */
export default sheet<BoxRow>(
  [
    { id: 10090031, ...opens, finishState: 1, openMax: 2, showProgress: true, awards: [{ id: COPPER, num: 600 }] },
    {
      id: 10090032,
      finishState: 3,
      openMax: 1,
      knocks: 1,
      virtually: true,
      endDialogue: 1009003203,
      awards: [{ id: COPPER, num: 8 }],
    },
    { id: 10090033, ...opens, finishState: 2, limit: 1, awards: [{ id: JADE, num: 30 }] },
    { id: 10090034, ...opens, finishState: 4, openMax: 2, replaceAssetsId: 430104 },
    {
      id: 10090035,
      ...opens,
      finishState: 2,
      awards: [
        { id: INGOT, num: 5 },
        { id: JADE, num: 20 },
      ],
    },
  ],
  {
    id: 'pvePoint',
    replaceAssetsId: 'assets',
    endDialogue: 'dialogue',
    sound: 'sound',
    effect: 'effect',
    awards: 'item',
  },
);
