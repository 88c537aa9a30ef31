import type { Named } from '@/component/layout';
import { Facade } from '@/core/mvc';
import { Dispatcher, Point, type Sprite, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import type layout from './TeamPointInviteView.layout';

const REST_MS = 60_000;
const GAP = 8;

export interface TeamPointInviteView extends Named<typeof layout> {}

/** Beside a free place: "E_YAOREN" calls for strong players, once a minute, and "E_INVITE" leads to the friends. */
export class TeamPointInviteView extends View {
  constructor() {
    super();
    this.createView('TeamPointInviteView');
    this.yaorenBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_YAOREN'));
    this.inviteBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_INVITE'));
    follow(this, GameData.teamPointData, this.onTime);
    DateUtil.onTimer(this, this.onTime);
    this.onTime();
  }

  showBeside(head: Sprite): void {
    this.place(head);
    Facade.addNotify('RESIZE', this, () => this.callLater(this, this.place, [head]));
  }

  private place(head: Sprite): void {
    const { x, y } = (this.parent as Sprite).globalToLocal(head.localToGlobal(new Point(head.width + GAP, 0)));
    this.pos(x, y + (head.height - this.height) / 2);
  }

  private onTime(): void {
    const rest = GameData.profile.activityData.lastTeamPointDalaoTime + REST_MS - DateUtil.now();
    this.yaorenBtn.disabled = rest > 0;
    this.yaorenBtn.label = rest > 0 ? DateUtil.formatTime(rest, '{mm}:{ss}') : '召集大俠';
  }
}
