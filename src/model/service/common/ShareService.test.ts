/*
 * Checks two promises of sharing in a test world: the weekly award is given once, and a picture
 * reached during a fight is offered only after it. Debug mode is switched on in both tests, and
 * results are read from the dot, the opened views and the shared profile.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../../world/playGame';
import { ItemService } from './ItemService';
import { ShareService } from './ShareService';

const service = () => Facade.getService(ShareService);
// The flag is static and would otherwise stay on for the tests that follow.
afterEach(() => void (ClientConfig.debug = false));

it('opens the weekly box once for sharing, and counts each player who joined once', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGame('player', ShareService, ItemService);
  const dot = () => GameData.featureData.getFeature(502004).displayTipNum;
  ClientConfig.debug = true;
  expect(dot()).toBe(1);
  service().toShareGroup();
  await game.settle();
  expect([dot(), game.shown('AwardResultView.alert').length]).toEqual([0, 1]);
  // Sharing again must leave the count of award views at one.
  service().toShareGroup();
  await game.settle();
  expect(game.shown('AwardResultView.alert')).toHaveLength(1);

  game.answer(42004, { targetId: 7, level: 10 });
  // The same player comes twice, at level 10 and then 30: one entry has to remain, with the later
  // level.
  game.answer(42004, { targetId: 7, level: 30 });
  expect(GameData.profile.simpleData.shareInfoList).toMatchObject([{ targetId: 7, level: 30 }]);
});

it('offers a picture that was reached in a fight after it', async () => {
  const game = await playGame('new', ShareService);
  ClientConfig.debug = true;
  const node = GameData.shareData.nodeList.find((one) => !one.actived)!;
  const opened = () => game.opened.filter(([command]) => command === 'ShareNodeCmd').length;
  // Any object will do as a running fight; it only has to be there while the picture is reached.
  GameData.fightData.fight = {} as never;
  service().checkShareNode(node.getTemplate().type, node.getTemplate().target);
  expect(opened()).toBe(0);
  GameData.fightData.fight = null;
  Facade.notify('FIGHT_END');
  // The second notice shows that the waiting picture is forgotten once it has been offered.
  Facade.notify('FIGHT_END');
  expect([opened(), node.actived]).toEqual([1, true]);
});
