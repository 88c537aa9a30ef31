import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { ANTIQUE_STONE } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { MazeData } from '@/model/meta/maze/MazeData';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { MazeEntryCmd, MazeFeatureListCmd, MazePassCmd, MazeResultCmd } from '../commands';

const [TUTORIAL, CELLAR] = [2001, 2002];

const enter = (maze: number) => () => MazeEntryCmd.start(GameData.mazeData.mazeMap[maze]);

const tapIsle = (id: number) => (game: Game) => {
  const { x, y } = GameConfig.getMazeTemplate(id)!;
  return game.tapAt(x, y - 20 + (ClientConfig.height - 1280) / 2);
};

function showResult(goods: { id: number; num: number }[], rank: number) {
  GameData.mazeData.reliableList = goods;
  MazeResultCmd.start({
    templateId: CELLAR,
    rank,
    score: [0, 31, 74, 100][rank],
    level: 3,
    totalLevel: 3,
    levelFinish: rank > 2,
    finish: rank > 2,
    lastType: 0,
    killPointNum: 4,
    pointNum: 7,
    openBoxNum: 2,
    boxNum: 3,
  });
}

const goods = [ANTIQUE_STONE, 10100001, 10100011, 10100021, 10100025, 10100151, 10300002].map((id, i) => ({
  id,
  num: 20 + i,
}));

/** A run is under way, from which the player rests. */
function rest() {
  const { mazeData } = GameData;
  mazeData.setData({ templateId: CELLAR, flags: MazeData.FLAG_OPEN });
  mazeData.mazeMap[CELLAR].setData({ initTime: 1, openType: 1 });
  MazeFeatureListCmd.start();
}

export default {
  list: { open: MazeFeatureListCmd },
  exploring: { open: rest },
  running: { open: rest, taps: [tapIsle(CELLAR)] },
  elsewhere: { open: rest, taps: [enter(TUTORIAL)] },
  tutorial: { open: enter(TUTORIAL) },
  entry: { open: MazeFeatureListCmd, taps: [enter(CELLAR)] },
  swept: { open: MazeFeatureListCmd, taps: [enter(CELLAR), 'leftBtn', 'oneKeyBtn', '確定掃蕩', 3500] },
  ranks: { open: MazeFeatureListCmd, taps: [tapIsle(CELLAR), 'leftBtn'] },
  result: { open: () => showResult(goods, 3), taps: [3500] },
  poor: { open: () => showResult([], 1), taps: [3500] },
  pass: { open: () => MazePassCmd.start(GameData.mazeData.mazeMap[CELLAR]) },
} satisfies Samples;
