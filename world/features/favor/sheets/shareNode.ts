import { type RowOf, sheet } from '../../../game/sheet';

const DRAMA = 2;

/** Moments of the story with a picture to share. */
export default sheet<RowOf<'shareNode'>>(
  [
    {
      id: 1,
      type: DRAMA,
      target: 10000020,
      title: '渡口初遇',
      imageUrl: 'ferry',
      awardItem: { id: 10100001, num: 20 },
    },
    {
      id: 2,
      type: DRAMA,
      target: 10000030,
      title: '燈下夜話',
      imageUrl: 'lantern',
      awardItem: { id: 10100001, num: 20 },
    },
  ],
  { target: 'drama', awardItem: 'item' },
);
