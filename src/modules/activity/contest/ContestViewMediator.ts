import { FeatureId } from '@/conf/feature/FeatureId';
import { CommonRuleView } from '@/core/ui';
import { currentContest } from '@/model/meta/career/contests';
import type { Feature } from '@/model/meta/feature/Feature';
import { ContestGameService } from '@/model/service/activity/contest/ContestGameService';
import { SDKManager } from '@/platform/SDKManager';
import { type ContestCmd, ContestDailyLoginCmd, ContestExchangeCmd } from '../commands';
import { ContestScreenMediator } from './ContestScreenMediator';
import type { ContestView } from './ContestView';
import { askRanks, askStanding } from './contestRequests';
import { contestWords } from './contestWords';

export class ContestViewMediator extends ContestScreenMediator<ContestView, ContestCmd> {
  override onRegister(): void {
    SDKManager.trackSdkActivity();
    this.view.on('E_OPEN', this, this.open);
    this.view.btnRule.on('click', null, () => CommonRuleView.alert(contestWords().rule));
    super.onRegister();
    this.onStartAgain(this.command.context);
  }

  /** Another screen leads to a feature of the contest. */
  override onStartAgain(feature: Feature | undefined): void {
    if (feature) this.open(feature.id);
  }

  private open(featureId: number): void {
    if (featureId === FeatureId.CONTEST_LOGINS) ContestDailyLoginCmd.start();
    else if (featureId === FeatureId.CONTEST_EXCHANGE) ContestExchangeCmd.start();
    else if (featureId === FeatureId.CONTEST) askStanding();
    else if (featureId === FeatureId.CONTEST_QUESTS || featureId === FeatureId.CONTEST_PLAY) askStanding(featureId);
    else if (Math.floor(featureId / 100) === FeatureId.CONTEST_RANKS || featureId === FeatureId.CONTEST_RANKS)
      askRanks();
    else if (featureId === currentContest()?.game) this.getService(ContestGameService).checkContestFlipCount();
  }
}
