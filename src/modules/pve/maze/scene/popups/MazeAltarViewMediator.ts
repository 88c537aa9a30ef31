import { MazeLevelService } from '@/model/service/pve/maze/MazeLevelService';
import { AbstractPopupMediator } from '@/view';
import type { MazeAltarView } from './MazeAltarView';
import type { MazeAltarItem } from './MazeAltarViewItem';

/** It has no other way out: so the answer closes it, and a refusal, too. */
export class MazeAltarViewMediator extends AbstractPopupMediator<MazeAltarView> {
  override hidePveSceneContent = false;
  override hideTopChat = true;
  override lockMazePoint = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('SELECT', this, ({ mazePointId, buffId }: MazeAltarItem) => {
      this.getService(MazeLevelService).selectMazeBuff(mazePointId, buffId);
    });
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MAZE_POINT_UPDATE', ({ data: { id } }) => {
      if (id === this.view.context.mazePointId) this.removeMediator(this);
    });
    this.onNotify('REQUEST_REFUSED', ({ data: { object, method } }) => {
      if (object === 'mazeRO' && method === 'selectMazeBuff') this.removeMediator(this);
    });
  }
}
