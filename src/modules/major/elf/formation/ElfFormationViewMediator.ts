import { CommonRuleView } from '@/core/ui';
import { RevelCmd } from '@/modules/activity/commands';
import { ElfFieldMediator } from './ElfFieldMediator';
import type { ElfFormationView } from './ElfFormationView';

const RULE = 3801;

declare module '@/core/mvc' {
  interface Notifications {
    REVEL_QUESTS_FC_UPDATE: undefined;
  }
}

export class ElfFormationViewMediator extends ElfFieldMediator<ElfFormationView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.on('E_OPEN_REVEL', this, () => view.isRevelRunning && RevelCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REVEL_QUESTS_FC_UPDATE', () => this.view.refreshRevel());
    this.onNotify('REVEL_QUESTS_LIST_UPDATE', () => this.view.refreshRevel());
  }
}
