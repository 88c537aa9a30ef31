import { RankStrip } from '@/component';
import { CommonRuleView } from '@/core/ui';
import { BOSS_TIP } from '@/model/service/activity/summon/WarriorUpService';
import { RankService } from '@/model/service/common/rank/RankService';
import { openPopup } from '@/view';
import { WarriorUpScreenMediator } from '../WarriorUpScreenMediator';
import { WarriorUpBossRankView } from './WarriorUpBossRankView';
import { WarriorUpBossRankViewMediator } from './WarriorUpBossRankViewMediator';
import type { WarriorUpBossView } from './WarriorUpBossView';
import { WarriorUpHurtAwardView } from './WarriorUpHurtAwardView';
import { WarriorUpHurtAwardViewMediator } from './WarriorUpHurtAwardViewMediator';

export class WarriorUpBossViewMediator extends WarriorUpScreenMediator<WarriorUpBossView> {
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { upType } = view;
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(upType.getLotteryTemplate().getRule(2)));
    view.attackBtn.on('click', this, () => this.event.attackBoss(upType.templateId));
    view.awardBtn.on('click', this, () => openPopup(WarriorUpHurtAwardViewMediator, WarriorUpHurtAwardView, upType));
    view.on(RankStrip.OPEN_RANK, this, () => openPopup(WarriorUpBossRankViewMediator, WarriorUpBossRankView, upType));
    this.endReminder(BOSS_TIP, () => this.event.checkFeatureTip());
    this.ask();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_UP_BOSS_FIGHT_FINISH', this.ask);
    this.onNotify('WARRIOR_UP_GROUP_UPDATE', this.ask);
  }

  override onReconnected(): void {
    this.ask();
  }

  private ask(): void {
    this.getService(RankService).getRankList(this.view.upType.getTemplate().rank);
  }
}
