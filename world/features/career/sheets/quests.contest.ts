import { type RowOf, sheet } from '../../../game/sheet';

const [CONTEST, TOKEN] = [19, 32600001];

/** Of each contest: what scores there, and how much of it the two quests ask for. */
const trades: [name: string, needType: string, needs: [number, number], desc: string][] = [
  ['釣魚大賽', 'contestFish', [5, 20], '在大賽水域釣起{0}條魚'],
  ['狩獵大賽', 'contestHunt', [10, 40], '在大賽圍場獵得{0}隻獵物'],
  ['種植大賽', 'contestReap', [2, 10], '收成大賽指定的作物{0}次'],
];

/** The first two digits of the id are those of all contests' quests, the third is the contest. */
export default sheet<RowOf<'quests'>>(
  trades.flatMap(([name, trade, [some, many], deed], i) => {
    const goals: [needType: string, needNum: number, desc: string, tokens: number][] = [
      ['contestJoin', 1, '來到大賽會場', 20],
      [trade, some, deed, 30],
      ['contestGame', 3, '贏得{0}局大賽小遊戲', 40],
      ['contestExchange', 1, '在大賽兌換處換取{0}件獎品', 20],
      [trade, many, deed, 40],
    ];
    return goals.map(([needType, needNum, desc, num], j) => ({
      id: 78000000 + (i + 1) * 100 + j + 1,
      name,
      type: CONTEST,
      needType,
      needNum,
      desc,
      items: [{ id: TOKEN, num }],
    }));
  }),
);
