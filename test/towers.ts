import { vi } from 'vitest';
import { type Ctor, Facade, type Service } from '@/core/mvc';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { playGame } from '../world/playGame';

/** Plays a tower without its screens. */
export async function playTower(...services: Ctor<Service>[]) {
  const game = await playGame('player', FightService, ...services);
  vi.spyOn(AssetsUtil, 'preLoadPvePoint').mockImplementation(() => {});
  const fights = Facade.getService(FightService);
  const raised = (name: string) => game.notices.filter(([notice]) => notice === name).map(([, data]) => data);
  const opened = (name: string) => game.opened.filter(([command]) => command === name).map(([, context]) => context);
  /** Plays the fight that has opened, and closes its result. */
  async function fightOut(goesOn = false): Promise<FightRecord> {
    await game.settle();
    const record = GameData.fightData.fight!;
    if (record.isArranging()) fights.rpc('fightRO', 'startFight', [record.id]);
    await game.settle();
    if (!record.receiveResult) fights.rpc('fightRO', 'quickEnd', [record.id]);
    await game.settle();
    record.resultConfirm = goesOn;
    fights.playEnd(record);
    await game.settle();
    return record;
  }
  return { ...game, raised, opened, fightOut };
}
