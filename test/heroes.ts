/** What the samples and tests of a hero's growth share. */
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { WarriorInfoCmd } from '@/modules/major/commands';
import { pushWarrior, type Warrior, warriorOf } from '../world/features/warrior/warriors';
import type { Game } from './play';

export const openTab = (tab: number, id: number) => (game: Game) =>
  game.open(
    WarriorInfoCmd,
    new WarriorInfoContext(GameData.warriorData.getWarrior(id)!, GameData.featureData.getFeature(tab)),
  );

/** Writes into one of the player's heroes, on the server. */
export const changeHero =
  (id: number, fields: Partial<Warrior>) =>
  ({ player }: Game) => {
    Object.assign(warriorOf(player, id), fields);
    pushWarrior(player, id);
  };

/** Calls methods of the heroes' remote object, without the taps that lead there. */
export const ask =
  (...calls: (readonly [method: string, ...args: number[]])[]) =>
  (game: Game) => {
    for (const [method, ...args] of calls) Facade.getService(WarriorService).rpc('warriorRO', method, args);
    return game.settle();
  };
