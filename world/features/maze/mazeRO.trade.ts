/*
 * Sells goods at the maze's traders and shops, with a separate stall for each point. The first
 * look or purchase builds the stall through stallOf, which returns the stored object, so a
 * purchase marks its entry there. Buying also counts towards the level's targets. A refresh drops
 * the stall and lists a new one.
 */
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { needRow, rowsOf } from '../../sheets';
import { achieve } from '../achieve/achieves';
import { needPoint, pointRecord, type Run, runOf, targetRecords, visitOf } from './runs';

const [GOODS, BOUGHT, TARGETS, REFRESHED] = [4520, 4521, 4523, 4528] as const;
const REFRESHES = 2095;
const { TRADER, SHOP } = MazePointType;

/** What he has to sell. Nobody knows before the first look. */
const stallOf = (run: Run, trader: number) => {
  const visit = visitOf(run);
  visit.stalls ??= {};
  visit.stalls[trader] ??= Object.fromEntries(rowsOf('mazeShopItem').map(({ id }) => [id, false]));
  return visit.stalls[trader];
};

const listOf = (run: Run, pointId: number) => ({
  pointId,
  itemList: Object.entries(stallOf(run, pointId)).map(([id, bought]) => ({ pointId, templateId: Number(id), bought })),
});

export default remote({
  methods: {
    getMazeShopItemList: takes([int], (player, id) => {
      const run = runOf(player);
      needPoint(player, run, id, TRADER | SHOP);
      player.push(GOODS, listOf(run, id));
    }),

    mazeShopBuy: takes([int, int], (player, pointId, templateId) => {
      const run = runOf(player);
      needPoint(player, run, pointId, TRADER | SHOP);
      const stall = stallOf(run, pointId);
      // An id that isn't in the stall gives undefined, so this refuses it as well as sold goods.
      if (stall[templateId] !== false) player.refuse('商品已售罄');
      const { awardItem, consumeItem } = needRow('mazeShopItem', templateId);
      player.bag.take([consumeItem!]);
      player.bag.give([awardItem!]);
      stall[templateId] = true;
      const visit = visitOf(run);
      // Counts purchases on the whole level, which targetRecords reads for targets of type 4; a
      // refresh leaves it alone.
      visit.trades = (visit.trades ?? 0) + 1;
      achieve(player, `mazeTrade${run.templateId}`);
      // A trader's record loses the GOODS bit once its whole stall is sold, so the point is sent
      // too.
      player.push(BOUGHT, {
        itemVO: { pointId, templateId, bought: true },
        pointVO: { id: pointId, ...pointRecord(run, pointId) },
      });
      player.push(TARGETS, targetRecords(run));
    }),

    refreshMazeShop: takes([int], (player, id) => {
      const run = runOf(player);
      needPoint(player, run, id, TRADER | SHOP);
      player.counter(REFRESHES).buy(1);
      // With the entry gone, listOf below builds a full stall with nothing bought.
      delete visitOf(run).stalls?.[id];
      player.push(REFRESHED, listOf(run, id));
      player.push(4504, { pointVO: pointRecord(run, id) });
    }),
  },
});
