import { popup, registerScreens } from '@/view';
import {
  MazeAltarCmd,
  MazeBagCmd,
  MazeBuffCmd,
  MazeCureCmd,
  MazeQuestsCmd,
  MazeSceneNavigateCmd,
  MazeShopCmd,
} from '../../../commands';
import { MazeAltarView } from './MazeAltarView';
import { MazeAltarViewMediator } from './MazeAltarViewMediator';
import { MazeBagView } from './MazeBagView';
import { MazeBagViewMediator } from './MazeBagViewMediator';
import { MazeBuffView } from './MazeBuffView';
import { MazeBuffViewMediator } from './MazeBuffViewMediator';
import { MazeCureView } from './MazeCureView';
import { MazeCureViewMediator } from './MazeCureViewMediator';
import { MazeQuestsView } from './MazeQuestsView';
import { MazeQuestsViewMediator } from './MazeQuestsViewMediator';
import { MazeSceneNavigateView } from './MazeSceneNavigateView';
import { MazeSceneNavigateViewMediator } from './MazeSceneNavigateViewMediator';
import { MazeShopView } from './MazeShopView';
import { MazeShopViewMediator } from './MazeShopViewMediator';

registerScreens([
  popup(MazeAltarCmd, MazeAltarViewMediator, (context) => new MazeAltarView(context)),
  popup(MazeBagCmd, MazeBagViewMediator, () => new MazeBagView()),
  popup(MazeBuffCmd, MazeBuffViewMediator, () => new MazeBuffView()),
  popup(MazeCureCmd, MazeCureViewMediator, (target) => new MazeCureView(target)),
  popup(MazeQuestsCmd, MazeQuestsViewMediator, (openScene) => new MazeQuestsView(openScene)),
  popup(MazeSceneNavigateCmd, MazeSceneNavigateViewMediator, () => new MazeSceneNavigateView()),
  popup(MazeShopCmd, MazeShopViewMediator, (pointId) => new MazeShopView(pointId)),
]);
