import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import type { Samples } from '../../../../../test/sample';
import { MazeAchieveCmd, MazeEntryCmd } from '../../commands';

const [TUTORIAL, CELLAR] = [2001, 2002];

const enter = () => {
  Facade.getService(MazeService).getRankList(CELLAR);
  MazeEntryCmd.start(GameData.mazeData.mazeMap[CELLAR]);
};

export default {
  achieve: { open: enter, taps: ['成就'] },
  due: { switches: [['達成成就', '18990102']], open: () => MazeAchieveCmd.start(TUTORIAL) },
  rank: { open: enter, taps: ['排行', '尋常'] },
  unranked: { open: enter, taps: ['排行', '絕命'] },
} satisfies Samples;
