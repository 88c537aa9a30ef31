/*
 * Plays the client against a simulated game world and checks what surrounds the purchase of forced
 * attacks. The first test follows a purchase through to the attack that had to wait for it, the
 * second reads the alert shown once no more can be bought.
 */
import { expect, it, vi } from 'vitest';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { DateUtil } from '@/utils/DateUtil';
import { playGame } from '../../../../../world/playGame';
import { DemonService } from './DemonService';

it('goes on with the forced attack for which the player has bought one', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGame('player', ItemService, FightService, DemonService);
  await game.settle();
  const start = vi.spyOn(Facade.getService(FightService), 'startFight').mockImplementation(() => {});
  const service = Facade.getService(DemonService);
  const cd = GameData.profile.getCd(CounterId.DEMON_FORCED_ATTACKS);
  // Uses up the forced attacks, so that forceAttack finds none and remembers demon 3 instead of
  // fighting.
  game.world.step(() => game.player.counter(CounterId.DEMON_FORCED_ATTACKS).spend(2));
  await game.settle();
  service.forceAttack(3);
  expect([start.mock.calls.length, GameData.demonData.forceTemplateId]).toEqual([0, 3]);
  service.buyCdCountConfirm(cd, 1);
  await game.settle();
  // Type 18 is the forced fight. Answer 2161 makes the service call forceAttack(3) again, this
  // time with an attack to spend.
  expect(start.mock.calls.map(([{ type }]) => type)).toEqual([18]);
  expect(GameData.demonData.forceTemplateId).toBe(0);
});

it('names at the limit of purchases only what would raise it: the privilege card would not', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGame('player', ItemService, FightService, DemonService);
  await game.settle();
  const cd = GameData.profile.getCd(CounterId.DEMON_FORCED_ATTACKS);
  GameData.cardData.cardMap[2].endTime = 0;
  // With 99 purchases made, buyCdCount goes to alertBuyLimit and not to the purchase window.
  cd.setCd({ buyCount: 99, buyTime: DateUtil.now() });
  Facade.getService(DemonService).buyCdCount(cd);
  const { content } = game.shown('AlertVipPrivilegeView.alert')[0][1];
  expect(content).toContain('購買次數');
  expect(content).not.toContain('特權卡');
});
