import { GameConfig } from '@/conf/GameConfig';
import { type Notice, Service } from '@/core/mvc';
import { AlertContext, AlertView, GuideView } from '@/core/ui';
import { SoundUtil } from '@/media/SoundUtil';
import { FightOp } from '@/model/meta/fight/FightAction';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { FightSkill } from '@/model/meta/fight/FightSkill';
import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractFullScreenMediator } from '@/view';
import type { ScreenFlags } from '@/view/screenFlags';
import type { FightOperate } from './FightOperate';
import { OPERATOR_TEAM } from './FightSkills';
import { FightView } from './FightView';
import { TEAM_GUIDE } from './guideTarget';

const FIGHTING = 2;
const CHECK_INTERVAL = 1000;
/** After so many questions for the result the fight itself is in doubt. */
const PATIENCE = 3;
/** When the first actions haven't come by then, the start is asked for again. */
const STARTS_WITHIN = 8000;

/** Guides that end when the protagonist is given one of these skills. */
const SKILL_GUIDES: Record<number, number | undefined> = { 110001: 13502, 160001: 14402, 160002: 15101 };

declare module '@/core/mvc' {
  interface Notifications {
    FIGHT_PAUSE: FightRecord;
    HIDE_FIGHT: undefined;
    /** Without a fight: the one that shows goes on after a pause. */
    SHOW_FIGHT: FightRecord | undefined;
  }
}

/** Drives the fight screen, and is the only one there who speaks with the server. */
export class FightViewMediator<V extends FightView = FightView> extends AbstractFullScreenMediator<V> {
  /** A fight inside a scene belongs to it. */
  override changeSceneCount = !this.record.container;

  private hasAskedStart = false;

  get record(): FightRecord {
    return this.view.record;
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.initAndStart();
    FightView.instance = view;

    view.on('SKILL_CLICK', this, this.onUseSkill);
    view.on('WARRIOR_MORALE_UPDATE', this, this.onUpdateMorale);
    view.on('WARRIOR_HP_UPDATE', this, this.onUpdateHp);
    view.on('E_PAUSED_END', this, this.onAutoSelectSkill);
    view.on('E_GIVE_UP', this, this.onGiveUpAlert);
    view.on('E_QUICK_END', this, this.onQuickEnd);
    view.on('E_FIGHT_SKILL_AUTO_SELECT', this, this.onAutoSelectSkill);
    view.on('E_SELECTED', this, this.onOperate);
    view.on('E_CHECK_FIGHT_RESULT', this, this.onCheckFightResult);
    view.on('E_OVERDUE', this, this.onOverdue);

    this.notify('SHOW_FIGHT', this.record);
    const music = this.record.getBgm();
    if (music) SoundUtil.playMusic(music, false);
    GameData.featureData.event('FEATURE_UPDATE');
    this.checkFightStart();
    GuideView.check(false);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REQUEST_REFUSED', this.onRefused);
    this.onNotify('FIGHT_END', this.onFightEnd);
    this.onNotify('FIGHT_ENDED', this.setFightEnded);
    this.onNotify('FIGHT_CHARGE', this.setFightCharge);
    this.onNotify('FIGHT_PAUSE', this.onFightPause);
    this.onNotify('FIGHT_QUICK_END', this.checkQuickEnd);
    this.onNotify('FIGHT_FORMATION_UPDATE', this.notifyFormationRefresh);
    this.onNotify('DIALOGUE_LEFT', this.onFinishTalking);
  }

  override onRemove(): void {
    const { record } = this;
    record.mapLayer?.pos(0, 0);
    record.mapLayer = null;
    FightView.instance = null;
    // The next fight has begun with its own.
    const { fight } = GameData.fightData;
    if (!fight || fight === record) this.getService(SettingService).playDefaultMusic();
    this.notify('HIDE_FIGHT');
    super.onRemove();
    // The player has lost his scene in the middle of it. Without a screen it would never end, and no other one could begin.
    if (fight === record) this.notify('FIGHT_NOT_OPENED', record);
  }

  /** What was on its way when the connection was lost. */
  override onReconnected(): void {
    if (this.isStarting()) this.askAfterStart();
    else if (this.isLive()) this.checkFightExist();
  }

  onUseSkill(skill: FightSkill): void {
    const { record } = this;
    if (record.finish || record.replay || !record.isPaused()) return;
    record.lastChoiceTime = DateUtil.now();
    this.rpc('fightRO', 'useSkill', [record.data.id, record.course.round, skill.skillId]);
    // Team skills can be pressed from both tabs, and their guide points right at them.
    const isTeam = this.view.skills.operatorType === OPERATOR_TEAM || skill.type === OPERATOR_TEAM;
    const guide = isTeam ? TEAM_GUIDE : SKILL_GUIDES[GameConfig.getSkillTemplate(skill.skillId)?.majorSkillId ?? 0];
    if (guide) this.getService(ProfileService).finishGuide(guide);
  }

  /** Leaves the choice to the server. */
  onAutoSelectSkill(): void {
    const { record } = this;
    const now = DateUtil.now();
    if (record.finish || !this.isLive() || record.lastRequestTime >= now) return;
    record.lastRequestTime = now;
    this.rpc('fightRO', 'useSkill', [record.data.id, record.course.round, 0]);
  }

  /** In a fight that still runs the server has to end it first; the others are played to their end at once. */
  onQuickEnd(): void {
    const { record, view } = this;
    const { replay, review, finish, quickEnd, endFightReplay } = record;
    if (replay || review || finish || quickEnd || endFightReplay) {
      record.quickEndMode = true;
      record.endFightReplay = false;
      view.timeline.quickEnd();
      if (record.getResultAction()) return;
    }
    record.skipAsked = true;
    record.lastChoiceTime = DateUtil.now();
    this.rpc('fightRO', 'quickEnd', [record.data.id]);
  }

  /** What is decided can't be given up any more, though it still plays: its result shows at once. */
  onGiveUpAlert(): void {
    const { record } = this;
    const question = new AlertContext('確定要放棄本次戰鬥嗎？', () => {
      if (record.finish) this.onQuickEnd();
      else this.rpc('fightRO', 'giveUp', [record.data.id]);
    });
    question.until = () => this.removed || record.hasPlayed();
    AlertView.confirm(question);
  }

  /** The fight is over, but its result isn't here. */
  onCheckFightResult(): void {
    const { record } = this;
    const now = DateUtil.now();
    if (record.checkResultTime > 0 && now - record.checkResultTime < CHECK_INTERVAL) return;
    this.rpc('fightRO', 'checkFightResult', [record.data.id]);
    record.checkResultTime = now;
    if (++record.checkFightResultCount > PATIENCE) this.checkFightExist();
  }

  /** The answer to a choice or to a skip got lost, or the word that the fight is decided. */
  private onOverdue(): void {
    const { record } = this;
    record.searchTime = DateUtil.now();
    this.checkFightExist();
    this.rpc('fightRO', 'checkFightResult', [record.data.id]);
  }

  onOperate({ operatorType }: FightOperate): void {
    this.view.onOperator(operatorType);
  }

  /** Once a picture is enough: a skip brings thousands of changes. */
  onUpdateMorale(): void {
    this.view.callLater(this.view, this.view.checkMorale);
  }

  onUpdateHp(): void {
    this.view.callLater(this.view, this.view.checkFightInfo);
  }

  onFinishTalking(): void {
    this.view.finishTalking();
  }

  /** Formations that have no screen of their own to begin from leave that to the fight. */
  checkFightStart(): void {
    const { record } = this;
    if (!record.isArranging()) return;
    record.status = FIGHTING;
    this.hasAskedStart = true;
    this.view.timerLoop(STARTS_WITHIN, this, this.askAfterStart);
    this.rpc('fightRO', 'startFight', [record.data.id]);
  }

  /** The server sends what is missing here, or says that there is no such fight. */
  checkFightExist(): void {
    const { data, actionList, searchedFrom } = this.record;
    searchedFrom.push(actionList.length);
    this.rpc('fightRO', 'checkFightExist', [data.id, actionList.length]);
  }

  /** The server waits before a later wave. Where nothing can be arranged by then, it begins at once. */
  protected onFightPause(): void {
    if (!this.hasNextWave()) this.rpc('fightRO', 'startFight', [this.record.data.id]);
  }

  /** Nobody waits any more: what comes after the pause is here. */
  protected hasNextWave(): boolean {
    const { finish, actionList, course } = this.record;
    return finish || actionList.some(({ op, wave = 0 }) => op === FightOp.WAVE && wave > course.wave);
  }

  private isStarting(): boolean {
    return this.hasAskedStart && !this.record.actionList.length;
  }

  /** Either the start was lost or its answer. In this order the first actions come once in both cases. */
  protected askAfterStart(): void {
    if (!this.isStarting()) this.view.clearTimer(this, this.askAfterStart);
    else if (isInPlay()) {
      this.checkFightExist();
      this.rpc('fightRO', 'startFight', [this.record.data.id]);
    }
  }

  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>) {
    if (object === 'fightRO' && method === 'quickEnd') this.record.skipAsked = false;
    if (object !== 'fightRO' || method !== 'startFight' || !this.isStarting() || !isInPlay()) return;
    this.getService(FightService).abandonFight(this.record);
  }

  private isLive(): boolean {
    const { finish, receiveResult, replay, review } = this.record;
    return !(finish && receiveResult) && !replay && !review;
  }

  private onFightEnd() {
    this.removeMediator(this);
  }

  private setFightEnded() {
    this.removeMediator(this);
  }

  private setFightCharge() {
    this.view.preload();
  }

  /** The rest is on its way, and the next frame plays it unseen. Nothing is left to choose. */
  private checkQuickEnd() {
    this.view.checkMajorSelectView();
    this.view.clearWaitView();
  }

  private notifyFormationRefresh({ data }: Notice<'FIGHT_FORMATION_UPDATE'>) {
    this.view.formationRefresh(data);
  }
}

/** What goes down with a connection is no refusal. */
const isInPlay = () => Service.isConnected() && !GameData.reconnect;

const flags: Partial<ScreenFlags> = {
  // It ends when the service says so. Dialogues belong to it.
  closeWhenScene: false,
  closeOtherScene: false,
  closeWhenClean: false,
  closeWhenDialogueCreate: false,
  closeWhenDramaCreate: false,
  closeWhenNavigateSelect: false,
  hideChat: true,
  hideHead: true,
  hideRes: true,
  hideNavigator: true,
  hideMap: true,
  hidePlotArea: true,
  hideQuests: true,
  hideBranchQuest: true,
  hideRightFeature: true,
  hideLeftFeature: true,
  hideNoticeFeature: true,
  hideFeatureForeshow: true,
  hidePrompt: true,
  hideActivityPrompt: true,
  hideGuaji: true,
  hideItemUse: true,
};
Object.assign(FightViewMediator.prototype, flags);
