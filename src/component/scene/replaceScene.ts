import { Facade, Service } from '@/core/mvc';
import { loader } from '@/engine';
import { GameData } from '@/model/meta/GameData';

declare module '@/core/mvc' {
  interface Notifications {
    PVE_SCENE_REMOVE: undefined;
  }
}

/** The next scene takes the place of the one before only now that it can be seen. */
export function replaceScene(command: unknown, open: () => void): void {
  const { currScene } = GameData.pveData;
  if (!currScene) return;
  if (currScene.map) {
    Facade.notify('PVE_SCENE_REMOVE');
    open();
    return;
  }
  const again = (file: unknown) => {
    if (currScene !== GameData.pveData.currScene) return;
    // While the network is down it is worth waiting for.
    if (!file && Service.isConnected()) currScene.doWithoutMap();
    replaceScene(command, open);
  };
  loader.load(currScene.getMapUrl(), again, null, 'json', 0);
}
