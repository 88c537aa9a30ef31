import { popup, registerScreens } from '@/view';
import { MazeAchieveCmd, MazeRankCmd } from '../../commands';
import { MazeAchieveView } from './MazeAchieveView';
import { MazeAchieveViewMediator } from './MazeAchieveViewMediator';
import { MazeRankView } from './MazeRankView';
import { MazeRankViewMediator } from './MazeRankViewMediator';

registerScreens([
  popup(MazeAchieveCmd, MazeAchieveViewMediator, (mazeId) => new MazeAchieveView(mazeId)),
  popup(MazeRankCmd, MazeRankViewMediator, ({ maze, rankType }) => new MazeRankView(maze, rankType)),
]);
