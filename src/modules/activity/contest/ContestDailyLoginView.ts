import { ContestDailyLoginTemplate } from '@/conf/career/ContestDailyLoginTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import { getContestActivity } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { LoginBubblesView } from '../shared/LoginBubblesView';

/** The award of each day of the contest. */
export class ContestDailyLoginView extends LoginBubblesView {
  constructor() {
    const { contestType } = GameData.globalInfo;
    super({
      picture: AssetsUtil.getContestUrl(contestType, 'daily_bg.jpg'),
      bubble: AssetsUtil.getContestUrl(contestType, 'contest_login_bubble.png'),
      days: ContestDailyLoginTemplate.getCurrLoginTemplates(contestType),
      logins: GameData.contestData,
      stopTime: getContestActivity()?.stopTime ?? 0,
    });
  }
}
