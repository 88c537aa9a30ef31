/*
 * Turns taps on the platform into service calls and further popups. A tapped slot arrives with its
 * event, and its state decides between clearing it, choosing a partner, ending the wait and
 * unlocking. The last two cost something and go through `ask`, which puts the price to the player
 * first.
 */
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { ResonateTrough } from '@/model/meta/warrior/ResonateTrough';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { ResonateService } from '@/model/service/common/warrior/ResonateService';
import { AbstractPopupMediator } from '@/view';
import { ResonateTroughClearCmd, ResonateTroughSelectCmd } from '../../../commands';
import type { ResonateTroughView } from './ResonateTroughView';

export class ResonateTroughViewMediator extends AbstractPopupMediator<ResonateTroughView> {
  private readonly service = this.getService(ResonateService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.activateBtn.on('click', this, () => service.openResonateTrough());
    view.addBtn.on('click', this, this.askToUnlock);
    // The cells of the list raise this event and the next on themselves, and the view hears them
    // as their ancestor.
    view.on('TROUGH_CLICK', this, this.onTrough);
    view.on('TROUGH_COOLED', this, () => service.checkResonateTroughTip());
    // A wait may have ended while no slot counted it down.
    service.checkResonateTroughTip();
  }

  private onTrough(trough: ResonateTrough): void {
    const { state, templateId } = trough;
    const data = GameData.resonateTroughData;
    // What remains after the three named states is a locked slot. Only the next one in line leads
    // to the question; for a later one there is just a hint.
    if (state === 'occupied') ResonateTroughClearCmd.start(trough);
    else if (state === 'free') ResonateTroughSelectCmd.start(trough);
    else if (state === 'cooling')
      ask(data.finishColdCosts, '立即結束冷卻', () => this.service.finishTroughCold(templateId));
    else if (trough === data.getNextLockTrough()) this.askToUnlock();
    else TipsView.showAlert('請先解鎖前面的陣位');
  }

  private askToUnlock(): void {
    // Looked up afresh, since the plus button names no slot. Without a locked slot nothing
    // happens.
    const trough = GameData.resonateTroughData.getNextLockTrough();
    if (trough)
      ask(trough.getTemplate().consumeList, '解鎖一個陣位', () => this.service.unlockTrough(trough.templateId));
  }
}

/**
 * Two costs are joined as A×3、B×5 within the question. `pay` is only handed on here, not called.
 */
function ask(costs: readonly ConsumeItem[], deed: string, pay: () => void): void {
  const price = costs.map((cost) => `${cost.getTemplate().name}×${cost.num}`).join('、');
  const text = `是否消耗<#c>${price}<#n>${deed}？`;
  AlertView.confirm(payQuestion({ price: () => costs, text, pay }));
}
