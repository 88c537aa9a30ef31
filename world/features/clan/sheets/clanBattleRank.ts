import { type RowOf, sheet } from '../../../game/sheet';

const [MERIT, JADE, COPPER, CLAN_EXP, ORDER] = [10100061, 10100001, 10100011, 10200005, 10300021];

const tier = (floorRank: number, ceilRank: number, jade: number, merit: number, exp: number) => {
  const members = (times: number) => [
    { id: JADE, num: times * jade },
    { id: MERIT, num: times * merit },
    { id: COPPER, num: times * merit * 20 },
  ];
  return {
    floorRank,
    ceilRank,
    awardItems: members(1),
    awardExp: [{ id: CLAN_EXP, num: exp }],
    seasonItems: [...members(5), ...(floorRank <= 3 ? [{ id: ORDER, num: 4 - floorRank }] : [])],
    seasonExp: [{ id: CLAN_EXP, num: 4 * exp }],
  };
};

export default sheet<RowOf<'clanBattleRank'>>(
  [
    tier(1, 1, 100, 500, 600),
    tier(2, 2, 80, 400, 500),
    tier(3, 3, 70, 350, 400),
    tier(4, 10, 50, 250, 300),
    tier(11, 20, 30, 150, 200),
    tier(21, -1, 20, 100, 100),
  ].map((row, i) => ({ id: i + 1, ...row })),
  { awardItems: 'item', awardExp: 'item', seasonItems: 'item', seasonExp: 'item' },
);
