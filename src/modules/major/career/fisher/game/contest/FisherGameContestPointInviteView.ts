import type { Named } from '@/component/layout';
import { Dispatcher, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import type layout from './FisherGameContestPointInviteView.layout';

/** After a call for strong players. */
const REST_MS = 60_000;

export interface FisherGameContestPointInviteView extends Named<typeof layout> {}

/** The two ways to fill a free place of the team: "E_YAOREN" and "E_INVITE". */
export class FisherGameContestPointInviteView extends View {
  constructor() {
    super();
    this.createView('FisherGameContestPointInviteView');
    this.yaorenBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_YAOREN'));
    this.inviteBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_INVITE'));
    follow(this, GameData.contestData, this.drawRest);
    DateUtil.onTimer(this, this.drawRest);
    this.drawRest();
  }

  private drawRest(): void {
    const rest = GameData.contestData.lastContestDalaoTime + REST_MS - DateUtil.now();
    this.yaorenBtn.disabled = rest >= 0;
    this.yaorenBtn.label = rest >= 0 ? '' : '召集強者';
    this.restLabel.text = rest >= 0 ? DateUtil.formatTime(rest, '{mm}:{ss}') : '';
  }
}
