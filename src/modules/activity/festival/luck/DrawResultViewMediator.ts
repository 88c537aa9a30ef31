import type { Command } from '@/core/mvc';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { AbstractPopupMediator } from '@/view';
import type { DrawResultView } from './DrawResultView';

/** However it closes, the award is taken. */
abstract class DrawResultViewMediator extends AbstractPopupMediator<DrawResultView, Command<unknown>> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.receiveBtn.on('click', this, () => this.closeHandler());
  }

  override closeHandler(): void {
    this.receive(this.getService(FestivalService));
    super.closeHandler();
  }

  protected abstract receive(festival: FestivalService): void;
}

export class FestivalLuckyResultViewMediator extends DrawResultViewMediator {
  protected receive(festival: FestivalService) {
    festival.receiveFestivalLucky();
  }
}

export class FestivalFortuneResultViewMediator extends DrawResultViewMediator {
  protected receive(festival: FestivalService) {
    festival.festivalFortuneReceiveAward();
  }
}
