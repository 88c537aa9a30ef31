import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { MazeNextLevelView } from './MazeNextLevelView';

export class MazeNextLevelViewMediator extends AbstractPopupMediator<MazeNextLevelView> {
  override lockMazePoint = true;
  override hidePveSceneContent = false;

  override onRegister(): void {
    super.onRegister();
    this.view.setData(GameData.mazeData);
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }
}
