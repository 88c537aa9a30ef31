import { type RowOf, sheet } from '../../../game/sheet';

const [BIG, ORDINARY] = [1, 2];
const [ORE, COPPER, JADE, FORGE_STONE] = [210300001, 10100011, 10100001, 32400012];

export default sheet<RowOf<'openMineType'>>(
  [
    {
      id: 1,
      type: BIG,
      name: '天外玄鐵',
      assets: 9004102,
      awardItems: [
        { id: ORE, num: 80 },
        { id: FORGE_STONE, num: 1 },
        { id: JADE, num: 60 },
      ],
    },
    {
      id: 2,
      type: ORDINARY,
      name: '玄鐵礦',
      assets: 9004101,
      awardItems: [
        { id: ORE, num: 30 },
        { id: COPPER, num: 5000 },
      ],
    },
  ],
  { awardItems: 'item', assets: 'assets' },
);
