import { TipsView } from '@/core/ui';
import type { PartnerData } from '@/model/meta/tournament/PartnerData';
import { AbstractPopupMediator } from '@/view';
import type { MatchView } from './MatchView';

/** Leads from the search to the opponent whom the server has named. */
export abstract class MatchViewMediator extends AbstractPopupMediator<MatchView> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;

  protected abstract readonly data: PartnerData;

  override onRegister(): void {
    super.onRegister();
    this.view.on('MATCH_OVER', this, this.onMatchOver);
  }

  /** He has to search again. */
  override onReconnected(): void {
    this.removeMediator(this);
    TipsView.showAlert('匹配失敗！');
  }

  protected abstract openResult(): void;

  private onMatchOver(): void {
    this.removeMediator(this);
    if (this.data.targetInfo) this.openResult();
    else TipsView.showAlert('匹配失敗！');
  }
}
