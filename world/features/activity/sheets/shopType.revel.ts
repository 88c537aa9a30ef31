import { type RowOf, sheet } from '../../../game/sheet';
import { FIRST_SHOP, stages } from '../revelStages';

export default sheet<RowOf<'shopType'>>(
  stages.map(({ title }, i) => ({ type: FIRST_SHOP + i, name: `狂歡·${title}`, resId: 10100001 })),
);
