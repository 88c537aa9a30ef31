import { type RowOf, sheet } from '../../../game/sheet';
import { FIRST_RANK, stages } from '../revelStages';

export default sheet<RowOf<'rank'>>(
  stages.map(({ title }, i) => ({ id: FIRST_RANK + i, title: `${title}榜`, order: 30 + i })),
);
