import type { ButtonTabData } from '@/component';
import type { LoginTemplate } from '@/model/meta/festival/FestivalLogin';
import { FestivalLoginService } from '@/model/service/activity/festival/FestivalLoginService';
import { AbstractPopupMediator } from '@/view';
import type { FestivalLoginView } from './FestivalLoginView';

export abstract class FestivalLoginViewMediator extends AbstractPopupMediator<FestivalLoginView> {
  protected abstract readonly receiveEvent: string;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.showDays();
    this.askForDays();
    view.on(this.receiveEvent, this, (day: LoginTemplate) =>
      this.getService(FestivalLoginService).receiveLoginAward(view.login, day),
    );
    view.on('TAB_SELECTED', this, (point: ButtonTabData<number>) => view.setGroup(point.data));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_LOGIN_DAYS', ({ data }) => data === this.view.login && this.view.showDays());
  }

  override onReconnected(): void {
    this.askForDays();
  }

  /** Another tap on the tab: the days may have got lost on their way. */
  override onStartAgain(): void {
    this.askForDays();
  }

  private askForDays(): void {
    this.getService(FestivalLoginService).getLoginTemplateList(this.view.login);
  }
}
