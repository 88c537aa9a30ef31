import { drawFightGround } from '@/component/fight/drawFightGround';
import { FightElfRow } from '@/component/fight/FightElfRow';
import { FightTitleView } from '@/component/fight/FightTitleView';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ClientConfig } from '@/conf/ClientConfig';
import { FightConstants } from '@/conf/FightConstants';
import { FightLayout } from '@/conf/FightLayout';
import { Facade } from '@/core/mvc';
import { Dispatcher, drawPicture, Ease, loader, runCallback, Sprite, Tween, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ActionWith, FightResultAction } from '@/model/meta/fight/FightAction';
import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FightSkill } from '@/model/meta/fight/FightSkill';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DialogueCmd } from '@/modules/common/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { loadScreenAhead } from '@/view';
import { FightResultCmd, FightSkillLearnCmd, SwordTrainFightResultCmd } from '../commands';
import { resultPictures } from '../resultPictures';
import { drawCentred } from './drawCentred';
import { FightConditionView } from './FightConditionView';
import { FightControls, LOCAL_SPEED } from './FightControls';
import { FightField } from './FightField';
import { FightRoundView } from './FightRoundView';
import { FightSkills, OPERATOR_MAJOR } from './FightSkills';
import { FightTimeline } from './FightTimeline';
import { FIGHT_GUIDES, guideTarget } from './guideTarget';
import { MoralePanel } from './MoralePanel';
import { picturesOf } from './preload';

const FADE_MS = 320;
const SWORD_TRAINING = 28;
const HANG_UP_FIGHT = 33;
/** Seconds until the result closes by itself. */
const COUNT_DOWN = 10;

const CELLS = 9;
/** So many actions have their pictures decoded before they begin. */
const READY_AHEAD = 3;

/** `middle`: its height above the lower edge. */
const WAIT = { x: 390, numberX: 434, middle: 226 };
const ROUND_Y = 99;
const ELVES_Y = 128;

/** Ink along the upper and the lower edge, on which bars and buttons can be read. It reaches beyond the stage, which may shake. */
const SHADE = { top: 160, bottom: 300, beyond: 40 };

declare module '@/core/mvc' {
  interface Notifications {
    HANG_UP_FIGHT_RESULT: { result: FightResultAction; record: FightRecord };
  }
}

/** The fight screen: the field, on which the timeline plays, and all that stands around it. One shows at a time. */
export class FightView extends View {
  static instance: FightView | null = null;

  /** The ground. A fight in a scene has that scene in its place. */
  private readonly background = this.addChild(new Sprite());
  readonly field = this.addChild(new FightField());
  /** What tells about the fight, under everything that can be pressed. */
  readonly infoLayer = this.addChild(new Sprite());
  readonly skills = this.addChild(new FightSkills(this));
  readonly controls = this.addChild(new FightControls(this));
  readonly timeline: FightTimeline;

  readonly titleView: FightTitleView;
  readonly moralePanel = this.infoLayer.addChild(new MoralePanel());
  protected readonly fightConditionView = this.infoLayer.addChild(new FightConditionView());
  /** Counts down while the fight waits for the player's choice. */
  readonly waitView = this.infoLayer.addChild(new Sprite());
  readonly roundView = this.infoLayer.addChild(new FightRoundView());
  protected readonly attElfView = this.infoLayer.addChild(new FightElfRow());
  private readonly defElfView = this.infoLayer.addChild(new FightElfRow());

  /** Whose skills the buttons show. */
  private major: FightWarrior | null = null;
  /** So many actions have had their pictures asked for, and so many have got them. */
  private preloaded = 0;
  private prepared = 0;
  private waitSeconds = 0;
  /** Of the field, for the stage that it was laid out for. */
  private fieldY: number | null = null;

  constructor(readonly record: FightRecord) {
    super();
    this.timeline = new FightTimeline(record, this.field, this);
    record.course.onUpdate(this, this.showCourse);
    record.course.on('QI_UPDATE', this, this.updateQi);
    // What lies below takes no taps, but for the idle scene, which the player still walks in.
    this.mouseEnabled = !record.container;
    this.titleView = this.infoLayer.addChildAt(new FightTitleView(record, this.showsPower, this.marksFirst), 0);
  }

  /** Comes in with both sides, and begins to play. */
  initAndStart(): void {
    const { record } = this;
    record.initHejiSkillList();
    for (const { warriorList, elfList, side } of [record.attacker, record.defender]) {
      AssetsUtil.preLoadFightFormation({ warriorList: [...warriorList, ...elfList] }, side);
    }
    record.checkBuffAction(record.actionList);
    this.preload();
    this.preloadResult();
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut);
    this.timeline.lineUp();
    record.fightSpeed = this.chooseSpeed();
    this.timeline.speed(FightConstants.getSpeedMap()[record.fightSpeed]);
    this.checkOtherView(true);
    // The idle scene has bars and buttons of its own in their places.
    if (record.type === HANG_UP_FIGHT) this.infoLayer.visible = this.controls.visible = false;
    this.updateQi();
    runCallback(record.loadHandler);
  }

  /** Lays the screen out for the stage. */
  layout(): void {
    const { width, height } = ClientConfig;
    this.size(width, height);
    this.roundView.pos(width / 2, ROUND_Y);
    this.attElfView.y = this.defElfView.y = ELVES_Y;
    this.waitView.y = height - WAIT.middle;
    this.drawShades();
    this.moveField(FightLayout.getPosition(0, SIDE_ATTACKER).y);
    const { graphics } = this.background;
    graphics.clear();
    if (!this.record.container && !this.record.mapLayer) drawFightGround(graphics, this.record.getBackground());
    const { hasGround } = this.record;
    for (const side of [SIDE_DEFENDER, SIDE_ATTACKER]) {
      const url = side === SIDE_ATTACKER ? 'ui/fight/core/cell_own.png' : 'ui/fight/core/cell_other.png';
      for (let pos = 0; pos < CELLS; pos++) {
        if (hasGround && !FightLayout.hasFooting(pos, side, hasGround)) continue;
        const { x, y } = FightLayout.getPosition(pos, side);
        drawCentred(graphics, url, x, y);
      }
    }
  }

  /** Nobody shall wait for his victory, also when he skips the fight. */
  private preloadResult(): void {
    const { record } = this;
    if (record.type === HANG_UP_FIGHT) return;
    loadScreenAhead(new this.resultCmd());
    loader.storeAhead(resultPictures('won', record));
  }

  private get resultCmd(): typeof FightResultCmd {
    return this.record.type === SWORD_TRAINING ? SwordTrainFightResultCmd : FightResultCmd;
  }

  /** Who fights already goes with his cell when the stage changes its height, and the buttons with its lower edge. */
  private moveField(y: number): void {
    const way = y - (this.fieldY ?? y);
    this.fieldY = y;
    if (!way) return;
    this.checkOtherView(true);
    this.field.sink(way);
  }

  /** Asks for the pictures of the actions that have come since the last time. */
  preload(): void {
    const { record } = this;
    if (!record.quickEndMode) loader.storeAhead(picturesOf(record, record.actionList.slice(this.preloaded)));
    this.preloaded = record.actionList.length;
  }

  /** A clip that is asked for when its blow lands comes too late to be seen: it is made ready a few actions before. */
  prepare(): void {
    const { record } = this;
    if (record.quickEndMode) return;
    const end = record.actionIndex + READY_AHEAD;
    loader.load(picturesOf(record, record.actionList.slice(Math.max(this.prepared, record.actionIndex), end)));
    this.prepared = end;
  }

  /** The parts that only some fights have. */
  checkOtherView(layout = false): void {
    this.checkFightInfo(layout);
    this.checkMajorSelectView(layout);
    this.controls.checkAutoFight();
    this.controls.checkSpeedUp();
    this.controls.checkGiveUp();
    this.controls.checkQuickEnd();
    this.checkMorale();
    this.onOperator(OPERATOR_MAJOR);
    this.checkFightCondition();
  }

  onOperator(type: number): void {
    this.skills.operatorType = type;
    this.major = this.record.attacker.getMajorWarrior();
    this.checkMajorSelectView(true);
    this.checkMorale();
  }

  /** The protagonist's skills. */
  checkMajorSelectView(layout = false): void {
    this.skills.show(!this.record.quickEndMode && this.record.type !== HANG_UP_FIGHT, layout);
  }

  /** What tells about both sides: their life, and their spirits. */
  checkFightInfo(layout = false): void {
    const { record } = this;
    this.titleView.drawLife();
    if (!layout) return;
    const { posElf, defElf } = record.getFightTypeTemplate();
    this.attElfView.setData(posElf ? record.attacker : null);
    this.defElfView.setData(posElf && defElf ? record.defender : null);
  }

  /** How far the fight has come. */
  showCourse(): void {
    const { record, titleView, controls } = this;
    if (this.timeline.isSkipping) return;
    this.roundView.draw(record);
    titleView.initWave();
    // By its first round, a wave's fighters are all there.
    if (record.course.round <= 1) {
      titleView.drawTitle();
      if (this.major !== record.attacker.getMajorWarrior()) this.onOperator(OPERATOR_MAJOR);
    }
    // A button may come or go with the round or the protagonist, and its neighbours move with it.
    controls.checkAutoFight(true);
    controls.checkQuickEnd();
    if (controls.giveUpBtn) controls.checkGiveUp();
    this.checkFightCondition();
  }

  updateQi(): void {
    if (this.timeline.isSkipping) return;
    this.moralePanel.qiView.qi = this.record.attacker.qi;
    this.skills.checkOperator();
  }

  checkAutoSelectSkill(): void {
    if (this.record.autoFight) Dispatcher.dispatch(this, 'E_FIGHT_SKILL_AUTO_SELECT');
  }

  /** All actions have been played. */
  waitAction(): void {
    const { record } = this;
    if (this.asksForMore(record) || !record.isPaused()) {
      this.clearWaitView();
      return;
    }
    const left = record.majorWaitStartTime + record.getPauseShowTime() - DateUtil.now();
    this.drawWait(Math.ceil(left / 1000));
  }

  clearWaitView(): void {
    this.waitSeconds = 0;
    this.waitView.graphics.clear();
  }

  /** The fight is over: its result opens. */
  openResult(): void {
    const { record } = this;
    const result = record.getResultAction();
    if (!result || !this.isOpen()) return;
    if (record.type === HANG_UP_FIGHT) Facade.notify('HANG_UP_FIGHT_RESULT', { result, record });
    else this.resultCmd.start({ result, record, countDown: COUNT_DOWN });
  }

  /** The fight stands still until the dialogue has been read. One that has given way to another fight begins none any more. */
  startDialogue(ids: number[]): void {
    if (!this.isOpen()) return;
    this.record.talking = true;
    DialogueCmd.start(DialogueContext.create(ids, () => this.finishTalking(), { showSkip: true }));
  }

  /** The protagonist has learnt a skill, and can use it once its card has been seen. */
  learnSkill(action: ActionWith<'skill'>): void {
    const { record } = this;
    const { course, replay, review, attacker } = record;
    const major = attacker.getMajorWarrior();
    const callback = () => {
      record.learning = false;
      course.take(action);
      if (!this.destroyed) this.skills.layoutSkillList();
    };
    if (!major || replay || review || !this.isOpen()) {
      callback();
      return;
    }
    record.learning = true;
    this.onOperator(OPERATOR_MAJOR);
    const slot = () => (this.destroyed ? null : this.skills.getEmptySkillItem());
    FightSkillLearnCmd.start({ skill: FightSkill.create(action.skill, major), callback, slot });
  }

  /** The field shakes, and the scene's map below it. */
  shake(x: number, y: number): void {
    this.pos(x, y);
    this.record.mapLayer?.pos(x, y);
  }

  /** The protagonist's morale, and why there is no ball of qi. */
  checkMorale(): void {
    this.moralePanel.draw(this.record);
  }

  /** Whether its speed can be chosen. */
  checkSpeedUpEnable(): boolean {
    return this.record.getFightTypeTemplate().speedUpEnable;
  }

  checkGiveUpEnable(): boolean {
    const { replay, review } = this.record;
    return !replay && !review && this.record.getFightTypeTemplate().giveUpEnable;
  }

  /** What the player has to do to win, where that is more than winning. */
  checkFightCondition(): void {
    const desc = this.getConditionDesc();
    if (desc) this.fightConditionView.showText(desc);
  }

  getConditionDesc(): string {
    return this.record.getPvePointTemplate()?.getSuccDesc() ?? '';
  }

  /** A side's formation has changed: everybody goes to his new cell. Until the first action somebody may still come or leave. */
  formationRefresh(side: number): void {
    const { field, record } = this;
    if (!record.actionIndex) {
      field.show(record.course);
      return;
    }
    const { warriorList } = side === SIDE_ATTACKER ? record.attacker : record.defender;
    for (const { id } of warriorList) {
      const fighter = field.fighters[id];
      if (!fighter) continue;
      fighter.standOnCell();
      fighter.visible = true;
    }
    field.adjustDepth();
  }

  getGuideList(): number[] {
    return FIGHT_GUIDES;
  }

  getGuideRect(): null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    return guideTarget(this, id);
  }

  finishTalking(): void {
    this.record.talking = false;
  }

  /** Windows may open over the fight. */
  isOpen(): boolean {
    return !this.destroyed && GameData.fightData.fight === this.record;
  }

  /** A shake moves the field, and everything but the buttons under the player's thumb. */
  override pos(x: number, y: number): this {
    this.controls.pos(-x, -y);
    return super.pos(x, y);
  }

  override destroy(destroyChildren = true): void {
    if (!this.destroyed) this.timeline.clear();
    super.destroy(destroyChildren);
  }

  /** The screens of duels mark who moves first. */
  protected get marksFirst(): boolean {
    return false;
  }

  /** So do those of the finals, which also tell how strong both are. */
  protected get showsPower(): boolean {
    return false;
  }

  /** The fight has been skipped: also the bars around the field go to its end. */
  showSkipped(): void {
    this.titleView.drawTitle();
    this.showCourse();
    this.updateQi();
    this.checkFightInfo();
    this.onOperator(OPERATOR_MAJOR);
  }

  /** What comes next isn't the player's to decide: asks for the result, or lets the server choose. */
  private asksForMore(record: FightRecord): boolean {
    if (record.review || record.replay) return true;
    if (record.isOverdue()) Dispatcher.dispatch(this, 'E_OVERDUE');
    // Also one that the server has ended early has its result only on request.
    if (record.finish && !record.receiveResult) Dispatcher.dispatch(this, 'E_CHECK_FIGHT_RESULT');
    if (record.finish || record.quickEnd) return true;
    if (!record.autoFight && record.isPaused()) return false;
    if (record.isPausedEnd()) Dispatcher.dispatch(this, 'E_PAUSED_END');
    return true;
  }

  private drawShades(): void {
    const { graphics } = this.infoLayer;
    const { top, bottom, beyond } = SHADE;
    const width = this.width + 2 * beyond;
    graphics.clear();
    drawPicture(graphics, 'ui/fight/core/shade_top.png', -beyond, -beyond, width, top + beyond);
    drawPicture(graphics, 'ui/fight/core/shade_bottom.png', -beyond, this.height - bottom, width, bottom + beyond);
  }

  private drawWait(seconds: number): void {
    if (seconds === this.waitSeconds) return;
    this.waitSeconds = seconds;
    const { graphics } = this.waitView;
    const digits = ['ui/fight/before/num_wait_major.png', GameResource.NUM_LINKAGE] as const;
    graphics.clear();
    drawCentred(graphics, 'ui/fight/before/title_wait_major.png', WAIT.x, 0);
    TextureUtil.drawNumWithTexture(graphics, ...digits, seconds, WAIT.numberX, 0, -5, 'center', 'middle');
  }

  private chooseSpeed(): number {
    const { type } = this.record;
    const stored = GameData.getLocalNumber(GameData.profile.id + LOCAL_SPEED);
    const wanted = FightConstants.getSpeedMap()[stored] ? stored : 1;
    const fastest = this.controls.checkThreeSpeedOpen() ? 3 : this.controls.checkTwoSpeedOpen() ? 2 : 0;
    // The idle scene fights as fast as it may.
    if (type === HANG_UP_FIGHT) return fastest || wanted;
    const { speedUpEnable, speed } = this.record.getFightTypeTemplate();
    if (!speedUpEnable) return speed > 0 ? speed : 1;
    if (wanted < 3) return wanted;
    return this.controls.checkTwoSpeedOpen() ? fastest : 1;
  }
}
