import { type RowOf, sheet } from '../../../game/sheet';

/** Jade for the first use of an operation, the second, and so on. The last price repeats. */
export default sheet<RowOf<'formula'>>([
  { id: 'battleInspire', prices: [20, 40, 60, 80, 100] },
  { id: 'apexInspire', prices: [20, 40, 60, 80, 100] },
  { id: 'dragonInspire', prices: [20, 40, 60, 80, 100] },
  { id: 'battleRefreshChallengeList', prices: [10] },
  { id: 'innDraw', prices: [30, 30, 50, 50, 80] },
  { id: 'warriorReset', prices: [50, 100, 150, 200] },
  { id: 'warriorAwakenReset', prices: [100] },
  { id: 'warriorStrengthenReset', prices: [50] },
  { id: 'clanRecruit', prices: [50] },
  { id: 'clanLottery', prices: [0, 10, 20, 40, 60, 80] },
  { id: 'resetElf', prices: [50] },
  { id: 'equipExploreStrength', prices: [50, 50, 100, 100, 200] },
  { id: 'mazeShop', prices: [20, 40, 60, 80] },
]);
