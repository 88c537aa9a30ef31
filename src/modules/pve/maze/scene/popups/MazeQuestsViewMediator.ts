import type { MazeTarget } from '@/model/meta/maze/MazeTarget';
import { MazeLevelService } from '@/model/service/pve/maze/MazeLevelService';
import { AbstractPopupMediator } from '@/view';
import type { MazeQuestsView } from './MazeQuestsView';

export class MazeQuestsViewMediator extends AbstractPopupMediator<MazeQuestsView> {
  override lockMazePoint = true;
  override hidePveSceneContent = false;
  override hideTopChat = true;

  override onRegister(): void {
    const { view } = this;
    view.on('RECEIVE_AWARD', this, ({ id }: MazeTarget) => this.getService(MazeLevelService).onReceiveTarget(id));
    view.findText.on('click', this, () => this.notify('MAZE_MAZE_ON_OPEN_MAP'));
    super.onRegister();
  }

  override closeHandler(): void {
    if (this.view.openScene) this.notify('MAZE_SHOE_SCENE_NAME');
    super.closeHandler();
  }
}
