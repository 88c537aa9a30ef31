import { CommonRuleView } from '@/core/ui';
import { currentContest } from '@/model/meta/career/contests';
import type { Feature } from '@/model/meta/feature/Feature';
import { ContestService } from '@/model/service/activity/contest/ContestService';
import { SDKManager } from '@/utils/SDKManager';
import { type ContestCmd, ContestDailyLoginCmd, ContestExchangeCmd } from '../commands';
import { ContestScreenMediator } from './ContestScreenMediator';
import type { ContestView } from './ContestView';
import { askRanks, askStanding } from './contestRequests';
import { contestWords } from './contestWords';

const [LOGINS, CONTEST, EXCHANGE, RANKS] = [3100401, 3100402, 3100404, 3100405];
const [QUESTS, PLAY] = [310040201, 310040202];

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
    if (featureId === LOGINS) ContestDailyLoginCmd.start();
    else if (featureId === EXCHANGE) ContestExchangeCmd.start();
    else if (featureId === CONTEST) askStanding();
    else if (featureId === QUESTS || featureId === PLAY) askStanding(featureId);
    else if (Math.floor(featureId / 100) === RANKS || featureId === RANKS) askRanks();
    else if (featureId === currentContest()?.game) this.getService(ContestService).checkContestFlipCount();
  }
}
