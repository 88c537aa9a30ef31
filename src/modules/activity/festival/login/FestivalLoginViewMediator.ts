import type { ButtonTabData } from '@/component';
import type { FestivalLogin } from '@/model/meta/festival/festivalLogins';
import type { LoginTemplate } from '@/model/meta/festival/record/LoginRecord';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { AbstractPopupMediator } from '@/view';
import type { FestivalLoginView } from './FestivalLoginView';

export abstract class FestivalLoginViewMediator extends AbstractPopupMediator<FestivalLoginView> {
  protected abstract readonly login: FestivalLogin;
  protected abstract readonly receiveEvent: string;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    this.showDays();
    this.askForDays();
    view.on(this.receiveEvent, this, (day: LoginTemplate) =>
      this.getService(FestivalService).receiveLoginAward(this.login, day),
    );
    view.on('TAB_SELECTED', this, (point: ButtonTabData<number>) => view.setGroup(point.data));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.login.listNotice, this.showDays);
  }

  override onReconnected(): void {
    this.askForDays();
  }

  /** Another tap on the tab: the days may have got lost on their way. */
  override onStartAgain(): void {
    this.askForDays();
  }

  private askForDays(): void {
    this.getService(FestivalService).getLoginTemplateList(this.login);
  }

  private showDays(): void {
    this.view.setData(this.view.festivalData[this.login.templates]);
  }
}
