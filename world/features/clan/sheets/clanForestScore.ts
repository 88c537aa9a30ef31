import { type RowOf, sheet } from '../../../game/sheet';
import forests from './clanForest';

const [JADE, MERIT, COPPER, FOOD] = [10100001, 10100061, 10100011, 34100105];

export default sheet<RowOf<'clanForestScore'>>(
  forests.rows.flatMap(({ id: forestId = 0 }) =>
    [4000, 9000, 15_000, 24_000].map((score, i) => ({
      id: forestId * 10 + i + 1,
      forestId,
      score: score * forestId,
      awardItems: [
        { id: FOOD, num: (i + 1) * forestId },
        { id: MERIT, num: 60 * (i + 1) * forestId },
        i % 2 ? { id: JADE, num: 20 * i * forestId } : { id: COPPER, num: 6000 * (i + 1) * forestId },
      ],
    })),
  ),
  { forestId: 'clanForest', awardItems: 'item' },
);
