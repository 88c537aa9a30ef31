import { AlertView, CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ClanGuardService } from '@/model/service/common/clan/ClanGuardService';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { payQuestion } from '@/utils/payQuestion';
import { AbstractPopupMediator, openPopup } from '@/view';
import { ClanGuardSwapResultView } from './ClanGuardSwapResultView';
import { ClanGuardSwapResultViewMediator } from './ClanGuardSwapResultViewMediator';
import { type ClanGuardSwapView, PRICE } from './ClanGuardSwapView';

const RULE = 1311;
const FRAME_MS = 40;
/** Frames of the effect at which each side shows its new level, and at which the result opens. */
const [RIGHT, LEFT, RESULT] = [12, 22, 24];

export class ClanGuardSwapViewMediator extends AbstractPopupMediator<ClanGuardSwapView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.guardList.on('E_CLICK', view, view.selectClanGuard);
    view.swapBtn.on('click', this, this.onSwap);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_GUARD_SWAP_SUCC', ({ data: isOperator }) => this.onSwapSucc(isOperator));
    this.onNotify('CLAN_GUARD_CREATE_SUCC', () => this.view.fill());
    this.onNotify('CLAN_GUARD_STAR_SUCC', () => {
      this.view.clearPicks();
      this.view.fill();
    });
  }

  /** Beasts may have gone meanwhile. */
  override onReconnected(): void {
    this.view.clearPicks();
    this.view.fill();
  }

  private onSwap(): void {
    const { selected, target } = this.view;
    const { name } = PRICE.getTemplate();
    const pay = () =>
      selected && target && this.getService(ClanGuardService).clanGuardSwapLevel(selected.id, target.id);
    if (!selected || !target) TipsView.showAlert('請選擇兩隻守護獸');
    else if (!GameData.clanData.isOfficer) TipsView.showAlert('長老及以上職位可操作');
    else if (GameUtil.checkItemConsume(PRICE, true, true)) {
      const text = GameResource.fill('消耗<#g>{0}{1}<#n>，互換兩隻守護獸的等級？', PRICE.num, name);
      AlertView.confirm(payQuestion({ price: () => PRICE, text, pay }));
    }
  }

  /** Until the result nobody can pick others. */
  private onSwapSucc(isOperator: boolean): void {
    const { view } = this;
    const { selected, target } = view;
    if (!isOperator || !selected || !target) {
      view.clearPicks();
      view.fill();
      if (!isOperator) TipsView.showAlert('等級發生變化');
      return;
    }
    view.mouseEnabled = false;
    for (const stand of view.stands) stand.play('guard_swap');
    view.timerOnce(RIGHT * FRAME_MS, this, () => view.reveal(target));
    view.timerOnce(LEFT * FRAME_MS, this, () => view.reveal(selected));
    view.timerOnce(RESULT * FRAME_MS, this, () => {
      view.mouseEnabled = true;
      openPopup(ClanGuardSwapResultViewMediator, ClanGuardSwapResultView, [selected, target]);
      view.clearPicks();
      view.fill();
    });
  }
}
