import { AlertContext, AlertView, CommonRuleView, TipsView } from '@/core/ui';
import type { ClanGuard } from '@/model/meta/clan/ClanGuard';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { GameData } from '@/model/meta/GameData';
import { ClanGuardService } from '@/model/service/common/clan/ClanGuardService';
import { AbstractPopupMediator } from '@/view';
import { ClanGuardPathCmd } from '../commands';
import { ownClan } from '../members';
import type { ClanGuardStarView } from './ClanGuardStarView';

const RULE = 1309;

export class ClanGuardStarViewMediator extends AbstractPopupMediator<ClanGuardStarView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.guardList.on('E_CLICK', this, (guard: ClanGuard) => view.setData(guard));
    view.starUpBtn.on('click', this, this.onStarUp);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
  }

  override listNotify(): void {
    super.listNotify();
    for (const change of ['CLAN_GUARD_SHOW_SUCC', 'CLAN_GUARD_CREATE_SUCC', 'CLAN_GUARD_SWAP_SUCC'] as const) {
      this.onNotify(change, () => this.view.fill());
    }
    this.onNotify('CLAN_GUARD_STAR_SUCC', ({ data: [isOperator] }) => {
      this.view.fill();
      if (isOperator) this.view.stands[1].play('upguard_succ');
    });
  }

  /** Beasts may have gone meanwhile. */
  override onReconnected(): void {
    this.view.fill();
  }

  private onStarUp(): void {
    const { selectedGuard: guard } = this.view;
    if (!guard) return;
    const need = guard.getStarTemplate()?.consumeSelfNum ?? 0;
    const copies = guardsOf(ownClan()).getCopies(guard).slice(0, need);
    const rise = () => this.getService(ClanGuardService).clanGuardUpgradeStar(guard.id);
    if (!GameData.clanData.isOfficer) TipsView.showAlert('長老及以上職位可操作');
    else if (copies.length < need) ClanGuardPathCmd.start(guard.templateId);
    else if (copies.some(({ show, level }) => show || level > 1)) {
      const question = new AlertContext(
        '所需材料中有<#o>展示中或已餵養<#n>的守護獸，確定要消耗嗎？',
        rise,
        null,
        'center',
      );
      AlertView.confirm(Object.assign(question, { singleton: true }));
    } else rise();
  }
}
