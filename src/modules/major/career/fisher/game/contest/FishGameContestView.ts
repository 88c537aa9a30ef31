import { StartCountDown } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { type CastCost, FishGameBaseView } from '../FishGameBaseView';
import { FishContestPanel } from './FishContestPanel';
import type { FisherGameContestPointInviteView } from './FisherGameContestPointInviteView';
import { FishGameContestMemberView } from './FishGameContestMemberView';

/** The contest's water, with a team of up to three. "E_OPEN": the count is over; "E_EXIT": the player wants to leave. */
export class FishGameContestView extends FishGameBaseView {
  readonly panel = new FishContestPanel();
  /** Ways to fill a free place, while they are offered. */
  inviteView: FisherGameContestPointInviteView | null = null;
  isShowOpenTimer = false;
  private readonly count = new StartCountDown();

  override get cost(): CastCost {
    return { cd: CounterId.FISH_CONTEST, item: 10300019, num: 1, label: '剩餘次數：', short: '釣魚次數不足' };
  }

  protected override get advanceTitle(): string {
    return this.team?.self?.isAdvance ? 'fish_high' : 'fish_member_high';
  }

  private get team() {
    return GameData.contestData.fishTeam;
  }

  private get isFishing(): boolean {
    return !!this.team?.isOpenGame();
  }

  override createChildren(): void {
    super.createChildren();
    const { panel, count } = this;
    this.groundBtn.visible = false;
    this.addChild(panel);
    panel.countView.addChild(count);
    panel.memberList.itemRender = FishGameContestMemberView;
    DateUtil.onTimer(this, this.onTeamTime);
    follow(this, this.team, this.onUpdate);
    this.onUpdate();
  }

  override layout(): void {
    super.layout();
    const { width, height } = ClientConfig;
    this.panel.size(width, height);
    this.panel.countView.pos(width / 2, height / 2 - 100);
  }

  override onUpdate(): void {
    super.onUpdate();
    const { panel, isFishing, isShowOpenTimer, team } = this;
    if (!panel.parent) return;
    const { self } = team ?? {};
    if (!isFishing) this.startBtn.visible = false;
    this.bagBtn.visible = panel.scoreBox.visible = isFishing;
    this.closeBtn.visible = !this.isStartFish && !isShowOpenTimer;
    panel.openBtn.visible = !isFishing && !isShowOpenTimer;
    panel.openBtn.label = self?.leader ? '開始' : self?.ready ? '取消準備' : '準備';
    panel.markImg.skin = self?.leader ? 'ui/fish/leader.png' : 'ui/fish/ready.png';
    panel.markImg.visible = !!self && (self.leader || (self.ready && !isFishing));
    panel.memberList.array = team?.getPlayList(false, !isFishing && !isShowOpenTimer) ?? [];
    this.updateScore();
    this.onTeamTime();
  }

  /** Who fishes stays until his line is in, and who counts until it begins. */
  override onClose(): void {
    if (!this.isStartFish && !this.isShowOpenTimer) Dispatcher.dispatch(this, 'E_EXIT');
  }

  updateScore(): void {
    this.panel.scoreLabel.text = GameResource.fill('我的積分：{0}', GameData.contestData.currScore);
  }

  showOpenTimer(): void {
    this.isShowOpenTimer = true;
    this.onUpdate();
    this.count.start(() => Dispatcher.dispatch(this, 'E_OPEN'));
  }

  openFish(): void {
    this.isShowOpenTimer = false;
    this.count.stop();
    this.onUpdate();
  }

  /** The round is over. The team stays. */
  endFish(): void {
    this.isShowOpenTimer = false;
    this.count.stop();
    this.endGame();
  }

  protected override startAdvance(): void {
    super.startAdvance();
    this.onTeamTime();
  }

  protected override endAdvance(): void {
    super.endAdvance();
    this.onTeamTime();
    for (const member of this.team?.playerList ?? []) {
      if (!member.isAdvance) continue;
      member.isAdvance = false;
      member.update();
    }
  }

  private onTeamTime(): void {
    const { panel, team, isFishing } = this;
    const left = (team?.finishTime ?? 0) - DateUtil.now();
    if (!panel.parent) return;
    panel.timeBox.visible = isFishing && left > 0 && !this.wonder.visible;
    const time = DateUtil.formatTime(Math.max(0, left), '{{D}天}{hh}:{mm}:{ss}');
    panel.timeLabel.text = GameResource.fill('本次釣魚剩餘時間：{0}', time);
  }
}
