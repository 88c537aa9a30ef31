import { expect, it } from 'vitest';
import { InnFeature } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { GameData } from '@/model/meta/GameData';
import { dotOf, openInn } from '../../../../../test/inn';
import { InnService } from './InnService';
import { InnTroubleService } from './InnTroubleService';

const MINUTE = 60_000;
const FIRST_TABLE = 100101;

const { innData } = GameData;

it('is there as soon as the inn is, whose map comes later than the first trouble', () => {
  const game = testGame(InnService);
  expect(() => game.answer(4341, { templateId: FIRST_TABLE, troubleId: 4 })).not.toThrow();
});

it('counts troubles until they are dealt with, also after a refusal', async () => {
  const game = await openInn('player');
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
