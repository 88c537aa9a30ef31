import { beforeEach, expect, it } from 'vitest';
import { INN_COPPER, InnIncome } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { openInn, wasShown } from '../../../../../test/inn';
import { InnTillService } from './InnTillService';

const HOUR = 3_600_000;
const JADE_TREE = 100401;

const { innData } = GameData;
let game: Awaited<ReturnType<typeof openInn>>;
beforeEach(async () => {
  game = await openInn('player');
});

it('empties the till once for a double tap, and counts what furniture makes meanwhile', async () => {
  const [purse, till] = [game.player.bag.count(INN_COPPER), innData.inn.currency];
  const service = Facade.getService(InnTillService);
  service.receiveFurnitureAward(InnIncome.COPPER);
  service.receiveFurnitureAward(InnIncome.COPPER);
  await game.settle();
  expect([GameData.itemData.getItemNum(INN_COPPER), innData.inn.currency]).toEqual([purse + till, 0]);
  expect(wasShown('暫無可領取的收益')).toBe(false);

  await game.sleep(2.5 * HOUR);
  expect(innData.furnitureMap[JADE_TREE].award?.num).toBe(2);
  await game.sleep(100 * HOUR);
  expect(innData.furnitureMap[JADE_TREE].award?.num).toBe(72);

  const furnitureList = [{ templateId: JADE_TREE, lastAwardTime: DateUtil.now() }];
  game.player.push(4312, { furnitureList, innVO: {}, showFly: true });
  await game.settle();
  expect(innData.furnitureMap[JADE_TREE].award).toBe(null);
});
