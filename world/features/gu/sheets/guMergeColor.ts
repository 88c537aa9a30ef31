import { type RowOf, sheet } from '../../../game/sheet';

/** What a card of each quality adds to the chances of the new one. */
export default sheet<RowOf<'guMergeColor'>>(
  [
    {
      color: 3,
      rates: [
        { key: 3, value: 0.6 },
        { key: 4, value: 0.37 },
        { key: 5, value: 0.03 },
      ],
    },
    {
      color: 4,
      rates: [
        { key: 3, value: 0.15 },
        { key: 4, value: 0.65 },
        { key: 5, value: 0.2 },
      ],
    },
    {
      color: 5,
      rates: [
        { key: 4, value: 0.2 },
        { key: 5, value: 0.8 },
      ],
    },
  ],
  { color: 'color' },
  ['color'],
);
