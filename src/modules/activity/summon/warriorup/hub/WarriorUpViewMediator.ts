import { AlertContext, AlertView, CommonRuleView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { SDKManager } from '@/platform/SDKManager';
import { AbstractFullPopupMediator } from '@/view';
import { WarriorUpCmd, type WarriorUpContext } from '../../../commands';
import { openEntry } from './entries';
import type { WarriorUpView } from './WarriorUpView';

/** What its screens show first. */
const GROUNDS = ['quest_day', 'quest_battle', 'total_login', 'exchange', 'boss', 'star_gift'];

/** The entrance of an event lies under all its screens, and ends them with it. A fight that is on may finish first. */
export class WarriorUpViewMediator extends AbstractFullPopupMediator<WarriorUpView, WarriorUpCmd> {
  override closeWhenFullPopup = false;
  override hideRes = true;
  private fightEndShowClose = false;

  override onRegister(): void {
    const { view } = this;
    SDKManager.trackSdkActivity();
    view.on('SELECT_BUTTON', this, (kind: number) => openEntry(view.upType, kind));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(view.upType.getLotteryTemplate().getRule(0)));
    super.onRegister();
    this.openFirst(this.command.context);
  }

  override preLoadAssets(): void {
    const { templateId } = this.view;
    for (const name of GROUNDS) {
      const prefix = name.startsWith('quest') ? 'warriorup' : 'warrior_up';
      AssetsUtil.preLoadUIBg(`warriorup${templateId}/${prefix}_${name}_bg.jpg`);
    }
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACTIVITY_STOP', ({ data }) => data === this.view.upType.getActivity() && this.setActivityStop());
    for (const end of ['WARRIOR_UP_BOSS_FIGHT_FINISH', 'FIGHT_STOP_FLAG', 'FIGHT_END', 'FIGHT_ENDED'] as const) {
      // By then it is known whether another one follows.
      this.onNotify(end, () => this.view.callLater(this, this.showStopAlert));
    }
  }

  /** Another event takes the place of this one, with all its screens. */
  override onStartAgain(context: WarriorUpContext): void {
    if (context.templateId === this.view.templateId) this.openFirst(context);
    else {
      this.finishHandler();
      WarriorUpCmd.start(context);
    }
  }

  private openFirst({ type, childType }: WarriorUpContext): void {
    if (type > 0) openEntry(this.view.upType, type, childType);
  }

  private setActivityStop(): void {
    this.fightEndShowClose = true;
    this.showStopAlert();
  }

  private showStopAlert(): void {
    const { upData, fightData } = GameData;
    if (!this.fightEndShowClose || (fightData.fight && !upData.warriorUpBossFormation)) return;
    this.fightEndShowClose = false;
    AlertView.alert(AlertContext.onlyWay('活動已經結束！', () => this.finishHandler()));
  }

  private finishHandler(): void {
    this.notify('WARRIOR_UP_ACTIVITY_STOP');
    this.removeMediator(this);
  }
}
