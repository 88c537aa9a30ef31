import { AlertView, CommonRuleView, TipsView } from '@/core/ui';
import type { ClanGuard } from '@/model/meta/clan/ClanGuard';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ClanGuardService } from '@/model/service/common/clan/ClanGuardService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { GameResource } from '@/utils/GameResource';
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
    this.onNotify('CLAN_GUARD_SWAP_SUCC', ({ data }) => this.onSwapSucc(data));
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
      // Another officer may exchange levels first: then the picks are gone, and nobody pays to undo that.
      const until = () => this.removed || this.view.selected !== selected || this.view.target !== target;
      AlertView.confirm(payQuestion({ price: () => PRICE, text, pay }, { until }));
    }
  }

  /** Until the result nobody can pick others. Whoever has done so already sees it at once. */
  private onSwapSucc(pair: ClanGuard[] | null): void {
    const { view } = this;
    const { selected, target } = view;
    if (!pair) {
      view.clearPicks();
      view.fill();
      TipsView.showAlert('等級發生變化');
      return;
    }
    if (!selected || !target || !pair.includes(selected) || !pair.includes(target)) {
      for (const guard of pair) guard.update();
      view.fill();
      this.showResult(pair);
      return;
    }
    view.mouseEnabled = false;
    for (const stand of view.stands) stand.play('guard_swap');
    view.timerOnce(RIGHT * FRAME_MS, this, () => view.reveal(target));
    view.timerOnce(LEFT * FRAME_MS, this, () => view.reveal(selected));
    view.timerOnce(RESULT * FRAME_MS, this, () => {
      view.mouseEnabled = true;
      this.showResult([selected, target]);
      view.clearPicks();
      view.fill();
    });
  }

  private showResult(pair: ClanGuard[]): void {
    openPopup(ClanGuardSwapResultViewMediator, ClanGuardSwapResultView, pair);
  }
}
