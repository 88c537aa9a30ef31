import { CloudView } from '@/component';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameApp } from '@/view';

declare module '@/core/mvc' {
  interface Notifications {
    /** The player is on his way out of the level that stands. */
    MAZE_SCENE_LEFT: undefined;
    MAZE_SCENE_REMOVE: undefined;
  }
}

const CLOUDS = { above: 200 };

/** The level opens behind clouds. Whoever has only lost his connection is back at once. */
export function openLevel(_command: unknown, open: () => void): void {
  const { mazeData } = GameData;
  const { sceneList } = mazeData;
  Facade.notify('MAZE_SCENE_LEFT');
  const show = () => {
    // Another level has come meanwhile, or the player is somewhere else.
    if (mazeData.sceneList !== sceneList) return;
    Facade.notify('MAZE_SCENE_REMOVE');
    open();
  };
  if (mazeData.reconnet) show();
  else GameApp.getInstance().topLayer.addChild(new CloudView()).pos(0, -CLOUDS.above).start(show);
}
