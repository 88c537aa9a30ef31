import { RuleId } from '@/conf/feature/RuleId';
import { CommonRuleView } from '@/core/ui';
import { RevelCmd } from '@/modules/activity/commands';
import { ElfFieldMediator } from './ElfFieldMediator';
import type { ElfFormationView } from './ElfFormationView';

declare module '@/core/mvc' {
  interface Notifications {
    REVEL_QUESTS_FC_UPDATE: undefined;
  }
}

export class ElfFormationViewMediator extends ElfFieldMediator<ElfFormationView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RuleId.ELF_FORMATION));
    view.on('E_OPEN_REVEL', this, () => view.isRevelRunning && RevelCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REVEL_QUESTS_FC_UPDATE', () => this.view.refreshRevel());
    this.onNotify('REVEL_QUESTS_LIST_UPDATE', () => this.view.refreshRevel());
  }
}
