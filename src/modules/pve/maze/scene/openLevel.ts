import { CloudView } from '@/component';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { GameApp } from '@/view';

declare module '@/core/mvc' {
  interface Notifications {
    /** The player is on his way out of the level that stands. */
    MAZE_SCENE_LEFT: undefined;
    MAZE_SCENE_REMOVE: undefined;
  }
}

const CLOUDS = { above: 200 };

/** The level opens behind clouds. Whoever has only lost his connection is back at once, or when his fight is over. */
export function openLevel(_command: unknown, open: () => void): void {
  const { mazeData, fightData } = GameData;
  const { sceneList } = mazeData;
  const show = () => {
    // Another level has come meanwhile, or the player is somewhere else.
    if (mazeData.sceneList !== sceneList) return;
    Facade.notify('MAZE_SCENE_REMOVE');
    open();
  };
  const { fight } = fightData;
  const foe = fight && mazeData.pointMap[fight.defender.playerId];
  // Until a fight is decided the old level counts it. Then the new one has it already.
  if (!fight || foe?.hasFlag(MazePoint.FLAG_DONE)) Facade.notify('MAZE_SCENE_LEFT');
  if (fight) afterFight(show);
  else if (mazeData.reconnected) show();
  else GameApp.getInstance().topLayer.addChild(new CloudView()).pos(0, -CLOUDS.above).start(show);
}

/** The fight's screen has gone by then, and what follows the fight happens in the level that opens. */
function afterFight(show: () => void): void {
  const ends = ['FIGHT_END', 'FIGHT_ENDED'] as const;
  const caller = {};
  const goOn = () => {
    for (const end of ends) Facade.removeNotify(end, caller);
    if (GameData.inited) show();
  };
  for (const end of ends) Facade.addNotify(end, caller, goOn);
}
