import { type RowOf, sheet } from '../../../game/sheet';

const DRAMA = 2;

const moments: [drama: number, majorQuest: number, title: string, imageUrl: string][] = [
  [10000020, 10000010, '渡口初遇', 'ferry'],
  [10000030, 10000020, '燈下夜話', 'lantern'],
  [10000110, 10000110, '一燈如故', 'waiting'],
  [20000020, 10006669, '風往岸上', 'sail'],
];

/** Moments of the story with a picture to share. */
export default sheet<RowOf<'shareNode'>>(
  moments.map(([target, majorQuest, title, imageUrl], i) => ({
    id: i + 1,
    type: DRAMA,
    target,
    majorQuest,
    title,
    desc: title,
    imageUrl,
    awardItem: { id: 10100001, num: 20 },
  })),
  { target: 'drama', majorQuest: 'quests', awardItem: 'item' },
);
