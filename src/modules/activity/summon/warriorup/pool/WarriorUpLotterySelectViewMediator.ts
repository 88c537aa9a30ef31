import type { WarriorUpLotterySelectCmd } from '../../../commands';
import { WarriorUpPopupMediator } from '../WarriorUpPopupMediator';
import type { WarriorUpLotterySelectView } from './WarriorUpLotterySelectView';

/** It closes only with a choice; with the one to draw for when the server has taken it. */
export class WarriorUpLotterySelectViewMediator extends WarriorUpPopupMediator<
  WarriorUpLotterySelectView,
  WarriorUpLotterySelectCmd
> {
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.confirmBtn.on('click', this, this.onConfirm);
  }

  override listNotify(): void {
    super.listNotify();
    const close = () => this.removeMediator(this);
    // He may have turned to the other one since.
    const { context } = this.view;
    const isTaken = () => context.viewType === 1 && this.view.selected === context.upType.target;
    this.onNotify('WARRIOR_LOTTERY_SELECT_SUCC', () => isTaken() && close());
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'chooseLotteryInfo' && close());
  }

  private onConfirm(): void {
    const { context, selected } = this.view;
    const { upType, viewType } = context;
    if (viewType === 1) {
      this.event.chooseLotteryInfo(upType.templateId, selected.id);
      return;
    }
    upType.proposeStar(selected.id);
    this.removeMediator(this);
  }
}
