import { type RowOf, sheet } from '../../../game/sheet';

const [CONTEST, TOKEN] = [19, 32600001];

/** Of each contest: what its career does, and how often. */
const trades: [name: string, needType: string, needNum: number, desc: string][] = [
  ['釣魚大賽', 'contestFish', 10, '釣起{0}條魚'],
  ['狩獵大賽', 'contestHunt', 20, '獵得{0}頭妖獸'],
  ['種植大賽', 'contestReap', 10, '收取{0}塊田的作物'],
];

/** The first two digits of the id are those of all contests' quests, the third is the contest. */
export default sheet<RowOf<'quests'>>(
  trades.flatMap(([name, ...trade], i) => {
    const goals: [needType: string, needNum: number, desc: string, tokens: number][] = [
      ['contestJoin', 1, '來到大賽會場', 20],
      [...trade, 40],
      ['contestGame', 3, '贏得{0}局大賽小遊戲', 40],
      ['contestExchange', 1, '在大賽兌換處換取{0}件獎品', 20],
      ['pveFight', 10, '戰勝{0}次', 30],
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
