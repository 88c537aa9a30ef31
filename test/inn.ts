import { vi } from 'vitest';
import { type Ctor, Facade, type Service } from '@/core/mvc';
import { uiCalls } from '@/core/ui';
import { clock, loader, setFaultSink } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { InnService } from '@/model/service/common/inn/InnService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { mapFile } from '../world/features/pve/art/map';
import { playGameIn } from '../world/playGame';
import { doBusiness } from './business';

/** An account's player in his inn, with its map here and a server that leaves out what is 0 or empty. */
export async function openInn(account: string, ...services: Ctor<Service>[]) {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // There are no pictures here.
  setFaultSink(() => {});
  const game = await playGameIn({ terse: true }, account, InnService, ItemService, ...services);
  const scene = GameData.innData.scene!;
  loader.cacheRes(scene.getMapUrl(), mapFile(scene.getMapName()));
  GameData.uiStatus.addSceneFlag(UIStatus.SCENE_FLAG_INN);
  Facade.getService(InnService).loadMap();
  const pass = async (ms = 100) => {
    await game.settle();
    clock.advance(ms);
    await game.settle();
  };
  return {
    ...game,
    /** The client's time passes, and all answers come. */
    pass,
    /** Time passes for the server and the client alike. */
    business: (ms: number, until?: () => unknown) => doBusiness({ world: game.world, pass }, ms, until),
    /** The phone was asleep for so long. */
    async sleep(ms: number) {
      game.world.advance(ms);
      await pass(1000);
    },
    /** A switch of the console's group for the inn. */
    pressInn: (name: string, value?: string) => game.press('inn', name, value),
  };
}

/** Nobody new comes in. */
export const shutDoor = () => {
  GameData.innData.inn.guestRefreshTime = Number.POSITIVE_INFINITY;
};

export const dotOf = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;
export const wasShown = (text: string) => JSON.stringify(uiCalls.map(({ args }) => args[0])).includes(text);
