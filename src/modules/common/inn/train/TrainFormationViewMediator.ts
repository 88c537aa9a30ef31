import { TrainService } from '@/model/service/common/career/TrainService';
import { AbstractPopupMediator } from '@/view';
import type { TrainFormationView } from './TrainFormationView';

export class TrainFormationViewMediator extends AbstractPopupMediator<TrainFormationView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.trainBtn.clickHandler = () => this.getService(TrainService).onFormation(view.selectWarrior, view.roomId);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(
      'TRAIN_ADD_FORMATION_SUCCESS',
      ({ data: roomId }) => roomId === this.view.roomId && this.closeHandler(),
    );
  }
}
