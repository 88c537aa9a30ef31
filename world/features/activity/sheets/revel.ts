import { type RowOf, sheet } from '../../../game/sheet';
import { FIRST_RANK, FIRST_SHOP, stages } from '../revelStages';

export default sheet<RowOf<'revel'>>(
  stages.map(({ id, title, assets }, i) => ({
    id,
    time: [i + 1, 1],
    rank: FIRST_RANK + i,
    shopId: FIRST_SHOP + i,
    assets,
    name: `${title}狂歡`,
    upTitle: `${title}提升`,
  })),
  { rank: 'rank', shopId: 'shopType', assets: 'assets' },
);
