import { beforeEach, expect, it } from 'vitest';
import { InnFeature } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { dotOf, openInn } from '../../../../../test/inn';
import { InnTroubleService } from './InnTroubleService';

const MINUTE = 60_000;
const FIRST_TABLE = 100101;

const { innData } = GameData;
let game: Awaited<ReturnType<typeof openInn>>;
beforeEach(async () => {
  game = await openInn('player');
});

it('counts troubles until they are dealt with, also after a refusal', async () => {
  await game.pressInn('客棧麻煩：桌子壞了');
  await game.pressInn('客棧麻煩：醉漢');
  await game.business(2000);
  expect(dotOf(InnFeature.TROUBLE)).toBe(2);
  const drunkard = innData.innNpcList.find((npc) => npc.makesTrouble)!;

  game.world.faults.aim('refuse', 'solveTrouble');
  for (const [id, left] of [
    [FIRST_TABLE, 2],
    [FIRST_TABLE, 1],
    [drunkard.id, 0],
  ]) {
    Facade.getService(InnTroubleService).solveTrouble(id);
    await game.business(2000);
    expect(dotOf(InnFeature.TROUBLE)).toBe(left);
  }
  await game.business(MINUTE, () => !innData.scene!.getPlayer(drunkard.id));
});
