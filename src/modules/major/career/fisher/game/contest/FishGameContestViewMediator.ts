import { AreaActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { clock, type PointerEvt, type Sprite } from '@/engine';
import { ContestData } from '@/model/meta/career/ContestData';
import type { FishTeamMember } from '@/model/meta/career/FishTeam';
import { GameData } from '@/model/meta/GameData';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import {
  FishContestAwardCmd,
  FishContestBagCmd,
  FishContestFinishCmd,
  FishContestPhotoCmd,
  FishInviteFriendCmd,
} from '../../../../commands';
import { FishGameViewMediator } from '../FishGameViewMediator';
import { FisherGameContestPointInviteView } from './FisherGameContestPointInviteView';
import type { FishGameContestMemberView } from './FishGameContestMemberView';
import type { FishGameContestView } from './FishGameContestView';

const LEAVE_TIP = 'ALERT_TIP_CONTEST_CLOSE';
const PATH_LOCK = 'fishContest';
/** A leader who hasn't begun by then is gone. */
const BEGINS_WITHIN = 15_000;

/** Turns what a team does at its water into requests, and what its mates do into what shows beside the player. */
export class FishGameContestViewMediator extends FishGameViewMediator<FishGameContestView> {
  protected override readonly remote = 'fishContestRO';
  protected override readonly water = this.getService(FishContestService);

  override onRegister(): void {
    super.onRegister();
    const { view, water } = this;
    const { contestData } = GameData;
    view.panel.openBtn.on('click', this, this.openGame);
    view.on('E_OPEN', this, this.openFish);
    view.on('E_EXIT', this, this.onExit);
    view.on('E_ADD', this, this.onAddInviteView);
    view.on('E_KICKOUT', this, (member: FishTeamMember) => water.kickOut(member.id));
    view.on('E_YAOREN', this, () => water.inviteDalao());
    view.on('E_INVITE', this, () => FishInviteFriendCmd.start());
    view.on('mousedown', this, this.onPopupMouseDown);
    // Whoever walked away would leave his team at the water.
    GameData.questsData.lockPath(PATH_LOCK);
    contestData.checkLock = true;
    contestData.removeFlag(ContestData.FLAG_CREATING);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FISH_CONTEST_OPEN_FISH', this.onOpened);
    this.onNotify('FISH_CONTEST_OPEN_TIMER', this.onCount);
    this.onNotify('FISH_CONTEST_SHOW_ADVANCE', () => this.view.checkAdvanceEvent());
    this.onNotify('FISH_CONTEST_END', this.onEndContest);
    this.onNotify('FISH_CONTEST_EXIT', () => this.removeMediator(this));
    this.onNotify('FISH_CONTEST_TEAM_POINT_CLOSE_TIP', this.closeTipView);
    this.onNotify('QUESTS_PATH_LOCK', () => TipsView.showAlert('請先離開隊伍，再前往別處'));
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => data.id === AreaActivityId.FISH_CONTEST && this.water.exitTeam());
  }

  /** New features and the story have waited. */
  override onRemove(): void {
    GameData.questsData.unlockPath(PATH_LOCK);
    this.getService(FeatureService).checkNewFeatureEject();
    super.onRemove();
  }

  override onReconnected(): void {
    super.onReconnected();
    this.water.checkTeamExist();
  }

  /** The team is there already. */
  override onStartAgain(): void {
    this.view.onUpdate();
  }

  protected override openPhoto(): void {
    FishContestPhotoCmd.start(this.view.fishGround);
  }

  protected override openBag(): void {
    FishContestBagCmd.start();
  }

  protected override startFish(): void {
    const { view, water } = this;
    if (!view.angler.isReady || view.isShowAdvance) return;
    if (GameData.careerData.fisherInfo.currentFishBiteTime > 0) this.catchFish();
    else if (GameData.contestData.fishTeam?.isOpenGame() && !view.isStartFish) {
      view.cast();
      water.startFish();
    }
  }

  protected override showAwardAlert(): void {
    const { award, tip } = this;
    this.award = null;
    this.tip = '';
    this.view.updateScore();
    if (!GameData.contestData.fishTeam?.isOpenGame()) return;
    // Only a fish has a weight and a score to tell.
    const isFish = award && !!GameConfig.getFishTemplate(award.item.template.target);
    if (isFish) FishContestAwardCmd.start({ ...award, handler: () => this.removed || this.view.checkAdvanceEvent() });
    else if (award) this.view.checkAdvanceEvent();
    else if (tip) TipsView.showAlert(tip);
  }

  /** The leader begins, anybody else says whether he is ready. */
  private openGame(): void {
    const { self } = GameData.contestData.fishTeam ?? {};
    if (self?.leader) this.water.openFishTimer();
    else if (self) this.water.setReady(!self.ready);
  }

  /** A leader who had left during the last count is back. */
  private onCount(): void {
    clock.clear(this.view, this, this.onNotBegun);
    this.view.showOpenTimer();
  }

  private openFish(): void {
    if (GameData.contestData.fishTeam?.self?.leader) this.water.openFish();
    else clock.once(this.view, BEGINS_WITHIN, this, this.onNotBegun);
  }

  private onNotBegun(): void {
    if (this.view.isShowOpenTimer) this.findTeam();
  }

  /** What was to come hasn't: the count is off, and the team may be gone or fish already. */
  private findTeam(): void {
    if (this.view.isShowOpenTimer) this.view.openFish();
    this.water.checkTeamExist();
  }

  private onOpened(): void {
    this.view.openFish();
    TipsView.showTextTweenEffect('contest_open');
  }

  private onAddInviteView(slot: FishGameContestMemberView): void {
    this.closeTipView();
    const invite = new FisherGameContestPointInviteView();
    slot.addChild(invite).pos(88, (slot.height - invite.height) / 2);
    this.view.inviteView = invite;
  }

  /** A press beside the offered ways closes them. */
  private onPopupMouseDown({ target }: PointerEvt): void {
    const { inviteView } = this.view;
    if (inviteView && !inviteView.contains(target as Sprite)) this.closeTipView();
  }

  private closeTipView(): void {
    this.view.inviteView?.destroy();
    this.view.inviteView = null;
  }

  /** A catch that was on its way up is told no more. */
  private onEndContest(): void {
    this.award = null;
    this.tip = '';
    this.view.endFish();
    FishContestFinishCmd.start(null);
  }

  private onExit(): void {
    if (!GameData.contestData.fishTeam?.isOpenGame()) {
      this.water.exitTeam();
      return;
    }
    if (!GameData.checkLocalTipTime(LEAVE_TIP)) {
      this.confirmExit(false);
      return;
    }
    const text = '退出隊伍會結束本次釣魚挑戰，不返還次數，是否繼續？';
    const question = new AlertContext(text, (isSilenced: boolean) => this.confirmExit(isSilenced), null, 'center');
    question.until = () => this.removed || !GameData.contestData.fishTeam?.isOpenGame();
    Object.assign(question, { check: true, checkText: '今日登入期間不再提示', contentFontSize: 24, leading: 8 });
    AlertView.confirm(question);
  }

  private confirmExit(isSilenced: boolean): void {
    if (isSilenced) GameData.setLocalTipTime(LEAVE_TIP);
    FishContestFinishCmd.start(() => this.removed || this.water.exitTeam());
  }

  protected override onRefused(notice: Notice<'REQUEST_REFUSED'>): void {
    super.onRefused(notice);
    const { object, method } = notice.data;
    if (object === this.remote && ['exitTeam', 'openFishTimer', 'openFish'].includes(method)) this.findTeam();
  }
}
