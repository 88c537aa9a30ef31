import { beforeEach, expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { liveObjects, loader } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import type { PveSceneView } from './PveSceneView';
import { PveSceneViewMediator } from './PveSceneViewMediator';

const [FERRY, REEDS] = [1001, 1005];
const [TO_REEDS, TO_FERRY] = [10010001, 10050001];

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
  await game.until(shown);
});

function shown(): PveSceneView | undefined {
  return Facade.getMediators().find((mediator) => mediator instanceof PveSceneViewMediator)?.viewComponent;
}

/** Walks into an exit, and further in on the other side. There is a scene all the time. */
async function cross(exit: number, to: number): Promise<PveSceneView> {
  shown()!.pathNpc(exit);
  await game.until(() => shown()!.scene!.templateId === to && !shown()!.role!.roleData!.locked);
  await game.rest(1000);
  return shown()!;
}

it('leads through an exit and back, and never back by itself', async () => {
  const reeds = await cross(TO_REEDS, REEDS);
  const { role } = reeds.scene!;
  expect([GameData.pveData.currScene, role!.path]).toEqual([reeds.scene, null]);
  await game.rest(3000);
  expect(shown()).toBe(reeds);
  const ferry = await cross(TO_FERRY, FERRY);
  expect([reeds.destroyed, ferry.scene!.role]).toEqual([true, expect.objectContaining({ path: null })]);
});

it('leaves nothing behind, however many scenes the player crosses', async () => {
  const left = () => ({ ...liveObjects(), scenes: game.app.numChildren, mediators: Facade.getMediators().length });
  const thereAndBack = async () => {
    await cross(TO_REEDS, REEDS);
    await cross(TO_FERRY, FERRY);
    game.wait(61_000);
  };
  await thereAndBack();
  const before = left();
  const pictures = loader.pictureCount;
  for (let i = 0; i < 3; i++) await thereAndBack();
  expect(left()).toEqual(before);
  expect(loader.pictureCount).toBeLessThanOrEqual(pictures + 5);
}, 60_000);

it('stands where it stood when the connection was lost and came back', async () => {
  const before = shown()!;
  before.pathPointTo(900, 1200);
  await game.rest();
  game.wait(5000);
  game.world.advance(5000);
  const { x, y } = before.role!;
  expect(x).toBe(900);
  await game.world.restart(0);
  await game.until(() => game.shows('connectView') || GameData.tryReconnect > 0);
  await game.until(() => GameData.tryReconnect === 0);
  await game.rest();
  expect(shown()).toBe(before);
  expect([before.role!.x, before.role!.y]).toEqual([x, y]);
});
