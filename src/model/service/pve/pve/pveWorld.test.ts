import { beforeEach, expect, it, vi } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { showShines } from '../../../../../world/features/pve/finds';
import { passPoint } from '../../../../../world/features/pve/scenes';
import { playGame } from '../../../../../world/playGame';
import { PveSceneService } from './PveSceneService';
import { PveService } from './PveService';

const [FERRY, REEDS, MILL, MARSH] = [1001, 1005, 1008, 1009];
const [TO_REEDS, FROM_FERRY, SHADOW, WEASEL] = [10010001, 10050001, 10080023, 10050021];

const { pveData } = GameData;
const place = () => [pveData.currScene!.templateId, pveData.currScene!.role!.x, pveData.currScene!.role!.y];

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

async function play(account: string) {
  const game = await playGame(account, PveService, FightService);
  const service = Facade.getService(PveService);
  return { ...game, service };
}

it('lets a player stand where he was, also in the middle of a walk', async () => {
  const { service, settle, world } = await play('new');
  expect(place()).toEqual([FERRY, 290, 1180]);
  service.enter(REEDS, FROM_FERRY);
  await settle();
  expect(place()).toEqual([REEDS, 2450, 1240]);

  service.move([
    { x: 2000, y: 1000 },
    { x: 1700, y: 1000 },
    { x: 1700, y: 1300 },
  ]);
  await settle();
  await world.advance(1500);
  service.checkEnterScene(false);
  await settle();
  expect(place()).toEqual([REEDS, 1700, 1150]);
});

it('knows what a shining point holds when the answer only names it', async () => {
  const { answer, player, settle, shown, world } = await play('new');
  world.step(() => showShines(player, MARSH));
  await settle();
  const [shine] = pveData.shineList;
  answer(2113, { id: shine.id, received: true });
  const goods = Object.entries(shine.awardsMap).map(([id, num]) => ({ id: Number(id), num }));
  expect(goods).not.toEqual([]);
  expect(shown('AwardResultView.alert').at(-1)?.[0]).toMatchObject({ awardList: goods });
});

it('refuses scenes that are closed, exits that lead elsewhere, and fights that come later', async () => {
  const { service, settle, shown } = await play('new');
  const refused = async (method: string, ...args: unknown[]) => {
    service.rpc('pveRO', method, args);
    await settle();
    return shown('TipsView.showAlert').at(-1)?.[0];
  };
  expect(await refused('enter', MILL, 0, false)).toBe('場景未開放');
  expect(await refused('enter', REEDS, TO_REEDS, false)).toBe('入口不存在');
  expect(await refused('attack', SHADOW, 1)).toBe('前置關卡未通關');
  expect(place()[0]).toBe(FERRY);
});

it('opens the next scene once the last monster of one is beaten, which is gone then', async () => {
  const { service, player, settle, world } = await play('new');
  service.enter(REEDS);
  await settle();
  expect(pveData.getScene(MILL)!.open).toBe(false);
  world.step(() => passPoint(player, WEASEL));
  await settle();
  expect([pveData.isScenePass(REEDS), pveData.getScene(MILL)!.open]).toEqual([true, true]);
  expect(pveData.getPvePoint(WEASEL)).toMatchObject({ available: false });
});

it("ranks the small game by each account's best", async () => {
  const { settle, notices } = await play('player');
  for (const score of [40, 65, 50]) Facade.getService(PveSceneService).checkNotWhiteScore(score);
  await settle();
  expect(notices.at(-1)).toEqual(['SMALL_GAME_NOT_WHITE_RANK', [{ account: 'player', score: 65 }]]);
});
