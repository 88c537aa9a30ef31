import type { Command } from '@/core/mvc';
import { FestivalFortuneService } from '@/model/service/activity/festival/FestivalFortuneService';
import { FestivalLuckyService } from '@/model/service/activity/festival/FestivalLuckyService';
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
    this.receive();
    super.closeHandler();
  }

  protected abstract receive(): void;
}

export class FestivalLuckyResultViewMediator extends DrawResultViewMediator {
  protected receive() {
    this.getService(FestivalLuckyService).receiveFestivalLucky();
  }
}

export class FestivalFortuneResultViewMediator extends DrawResultViewMediator {
  protected receive() {
    this.getService(FestivalFortuneService).festivalFortuneReceiveAward();
  }
}
