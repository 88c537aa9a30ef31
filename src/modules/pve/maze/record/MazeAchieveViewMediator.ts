import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { AbstractPopupMediator } from '@/view';
import type { MazeAchieveView } from './MazeAchieveView';

export class MazeAchieveViewMediator extends AbstractPopupMediator<MazeAchieveView> {
  override hideTopChat = true;
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_MAZE_ACHIEVE_RECEIVE', this, (id: number) => {
      this.getService(AchieveService).receiveAchieveAward(id);
    });
  }
}
