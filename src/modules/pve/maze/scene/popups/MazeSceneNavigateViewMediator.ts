import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { MazeSceneNavigateView } from './MazeSceneNavigateView';

export class MazeSceneNavigateViewMediator extends AbstractPopupMediator<MazeSceneNavigateView> {
  override hideNavigator = false;
  override hidePveSceneContent = false;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    this.view.setData(GameData.mazeData);
    this.view.on('E_CLICK', this, this.onMapClick);
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  /** The level reads from the map where the player has tapped. Whoever rides a platform is led until he lands. */
  private onMapClick(): void {
    if (GameData.mazeData.role?.locked) return;
    this.notify('MAZE_NAVIGATE', this.view.contentView);
    this.removeMediator(this);
  }
}
