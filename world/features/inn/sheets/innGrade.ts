import { JADE } from '@/conf/goods';
import { INN_COPPER } from '@/conf/inn/InnConstants';
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'innGrade'>>(
  ['小館', '酒肆', '名樓', '華堂', '江湖第一樓'].map((name, i) => {
    const level = i + 1;
    return {
      level,
      name,
      levelLimit: [2, 6, 7, 8, 10][i],
      wu: [20, 50, 90, 140, 200][i],
      additionFc: 500 * level ** 2,
      consumes: [
        { id: INN_COPPER, num: 3000 * level },
        { id: JADE, num: 50 * level },
      ],
      currency: 600 * level,
      eatMoneyExtra: 2 + level,
      eatExpExtra: 1 + level,
      yaoheCdReduce: 5,
    };
  }),
  { consumes: 'item' },
  ['level'],
);
