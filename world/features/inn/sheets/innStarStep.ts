import { INN_COPPER } from '@/conf/inn/InnConstants';
import { type RowOf, sheet } from '../../../game/sheet';

const [GRADES, STEPS] = [5, 10];
const ATTRIBUTES = ['wu', 'ling', 'su', 'fang', 'yun'];

/** Ten steps lead to each grade. Each attribute is raised by two of them. */
export default sheet<RowOf<'innStarStep'>>(
  Array.from({ length: GRADES * STEPS }, (_, i) => {
    const [grade, step] = [1 + Math.floor(i / STEPS), 1 + (i % STEPS)];
    return {
      grade,
      step,
      levelLimit: [1, 3, 6, 7, 8][grade - 1],
      [ATTRIBUTES[i % 5]]: 5 * grade,
      consumes: [{ id: INN_COPPER, num: grade === 1 && step === 1 ? 50 : 100 * grade * step }],
    };
  }),
  { consumes: 'item' },
  ['grade', 'step'],
);
