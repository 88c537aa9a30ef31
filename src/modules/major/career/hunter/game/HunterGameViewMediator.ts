import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import { type Notice, Service } from '@/core/mvc';
import { AlertContext, TipsView } from '@/core/ui';
import { clock } from '@/engine';
import { askUnless, silencedToday } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import { ContestService } from '@/model/service/activity/contest/ContestService';
import { HunterService } from '@/model/service/common/career/HunterService';
import { AbstractFullPopupMediator } from '@/view';
import { HuntContestPhotoCmd, HunterAwardCmd, type HunterGameCmd } from '../../../commands';
import type { Hit, HunterGameView } from './HunterGameView';

const HUNT_COST = 6304;
const LEAVE_TIP = 'ALERT_TIP_HUNT_CLOSE';
/** Without an answer to these nobody knows how the hunt stands. */
const TURNS = ['startHunt', 'refreshPrey', 'endHunt', 'attackedByPrey'];
/** The coins of a hunt are told where the next question stands. */
const COINS_MS = 1200;

/** Turns what happens on the field into requests, and the answers into what happens there next. */
export class HunterGameViewMediator extends AbstractFullPopupMediator<HunterGameView, HunterGameCmd> {
  override hideActivityPrompt = true;
  override hideRes = true;

  /** The player wants to go as soon as he has seen what the hunt has brought. */
  private isLeaving = false;
  private readonly hunter = this.getService(HunterService);

  override onRegister(): void {
    const { view, hunter } = this;
    const { hunterInfo } = GameData.careerData;
    super.onRegister();
    view.setData(hunterInfo);
    view.openBtn.on('click', this, this.startHunt);
    view.photoBtn.on('click', this, () => HuntContestPhotoCmd.start(view.huntGround));
    view.leftBtn.on('click', this, () => this.switchBow(-1));
    view.rightBtn.on('click', this, () => this.switchBow(1));
    view.on('E_SELECT', this, this.selectBow);
    view.on('E_REFRESH', this, () => hunter.refreshPrey());
    view.on('E_HUNT', this, () => hunter.hunt());
    view.on('E_HIT', this, ({ arrowId, preyId }: Hit) => hunter.hitPrey(arrowId, preyId));
    view.on('E_MISS', this, (arrowId: number) => hunter.missPrey(arrowId));
    view.on('E_ATTACK', this, (preyId: number) => hunter.attackedByPrey(preyId));
    view.on('E_END', this, () => hunter.endHunt());
    view.on('E_EXIT', this, this.onExit);
    hunterInfo.checkLock = hunterInfo.gameLock = true;
    // A hunt that the server still runs is there with its demons.
    if (hunterInfo.huntFinishTime) view.restore();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('HUNT_START_GAME', () => this.view.startDownTimer());
    this.onNotify('HUNT_REFRESH_PREY', ({ data }) => {
      for (const prey of data) this.view.createPrey(prey);
    });
    this.onNotify('HUNT_ARROW', ({ data }) => {
      for (const arrow of data) this.view.createArrow(arrow);
    });
    this.onNotify('HUNT_KILL_PREY', ({ data }) => this.view.killPrey(data));
    this.onNotify('HUNT_FLEE', ({ data }) => this.view.flee(data));
    this.onNotify('HUNT_SWITCH_BOW', () => this.view.updateBow());
    this.onNotify('HUNT_END', this.setEndHunt);
    this.onNotify('HUNT_RESTORED', this.onRestored);
    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  override onRemove(): void {
    super.onRemove();
    GameData.careerData.hunterInfo.gameLock = false;
  }

  override onReconnected(): void {
    this.hunter.checkHunterOnline();
  }

  private startHunt(): void {
    const { huntGround } = this.view;
    const { profile } = GameData;
    if (huntGround.getTemplate().isCommon()) {
      if (profile.getCd(CounterId.VITALITY).getValue() < ConstantTemplate.getIntValue(HUNT_COST)) {
        TipsView.showAlert('活力不足');
        return;
      }
    } else {
      if (profile.getCd(CounterId.HUNT_CONTEST).getValue() <= 0) {
        TipsView.showAlert('狩獵次數不足');
        return;
      }
      this.getService(ContestService).getHuntRankData();
    }
    this.view.begin();
    this.hunter.startHunt(huntGround);
  }

  /** To the next bow that is activated, in either direction. */
  private switchBow(step: number): void {
    const { bowList } = this.view.hunterInfo;
    const count = bowList.length;
    const last = bowList.findIndex(({ templateId }) => templateId === this.hunter.bow);
    for (let i = 1; i < count; i++) {
      const bow = bowList[(last + step * i + count * i) % count];
      if (!bow.actived) continue;
      this.selectBow(bow.templateId);
      return;
    }
  }

  private selectBow(bowId: number): void {
    if (this.view.huntGround.getTemplate().isCommon()) this.hunter.switchBow(bowId);
  }

  private onExit(): void {
    if (!this.view.isOpen) {
      this.removeMediator(this);
      return;
    }
    const question = new AlertContext('退出會結算本次打獵，是否繼續？', () => this.confirmEnd(), null, 'center');
    question.until = () => this.removed || !this.view.isOpen;
    askUnless(silencedToday(LEAVE_TIP), question);
  }

  private confirmEnd(): void {
    this.isLeaving = true;
    this.hunter.endHunt();
  }

  private setEndHunt(): void {
    const { view } = this;
    if (!view.isOpen) return;
    view.isTelling = true;
    view.endHunt();
    const hasCoins = view.huntGround.getTemplate().isCommon() && view.hunterInfo.currentRes > 0;
    HunterAwardCmd.start(() => this.onAwardGone(hasCoins ? COINS_MS : 0));
  }

  private onAwardGone(pause: number): void {
    if (this.removed) return;
    if (this.isLeaving) this.removeMediator(this);
    else if (pause) clock.once(this.view, pause, this, this.askAgain);
    else this.askAgain();
  }

  private askAgain(): void {
    this.view.isTelling = false;
    this.view.init();
    this.view.draw();
  }

  private onRestored(): void {
    const { view } = this;
    // The server has settled it, and that news got lost.
    if (view.isOpen && !view.hunterInfo.huntFinishTime) {
      this.setEndHunt();
      return;
    }
    view.restore();
    if (this.isLeaving && !view.isOpen) this.removeMediator(this);
  }

  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>): void {
    if (object !== 'careerRO') return;
    if (TURNS.includes(method)) this.hunter.checkHunterOnline();
    // As far as anybody knows. A new connection tells more.
    else if (method === 'checkHunterOnline' && Service.isConnected()) this.onRestored();
  }
}
