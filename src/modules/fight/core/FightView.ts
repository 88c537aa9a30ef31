import { drawFightGround } from '@/component/fight/drawFightGround';
import { ClientConfig } from '@/conf/ClientConfig';
import { FightConstants } from '@/conf/FightConstants';
import { Dispatcher, drawPicture, Ease, runCallback, Sprite, Texture, Tween } from '@/engine';
import type { FightResultAction } from '@/model/meta/FightAction';
import type { FightRecord } from '@/model/meta/FightRecord';
import type { FightWarrior } from '@/model/meta/FightWarrior';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { TextureUtil } from '@/utils/TextureUtil';
import { ResultCmd } from './cmd/ResultCmd';
import { WarriorAvailableCmd } from './cmd/WarriorAvailableCmd';
import { FightControls } from './FightControls';
import { OPERATOR_MAJOR } from './FightSkills';
import { QiBall } from './QiBall';

const FADE_MS = 320;
const LOCAL_FIGHT_SPEED = 'LOCAL_FIGHT_SPEED';
const HANG_UP_FIGHT = 33;

const WAIT_TITLE = 'ui/fight/before/title_wait_major.png';
const WAIT_NUMBER = 'ui/fight/before/num_wait_major.png';
const WAIT_BOTTOM = 190;
const WAIT_TITLE_X = 390;
const WAIT_NUMBER_X = 434;

const ROUND_GROUND = 'ui/fight/before/round_bg.png';
const ROUND_NUMBER = 'ui/fight/before/round_num.png';
const ROUND_Y = 99;

const QI_X = 118;
const QI_BOTTOM = 75;

/** The fight screen. One shows at a time. */
export class FightView extends FightControls {
  static instance: FightView | null = null;

  /** Counts down while the fight waits for the player's choice. */
  readonly waitView = this.addChildAt(new Sprite(), 3);
  readonly qiView = this.addChildAt(new QiBall(), 4);
  roundView: Sprite | null = null;

  /** Behind the darkness of team skills. A fight in a scene has that scene behind it. */
  private readonly background = this.addChildAt(new Sprite(), 0);
  private waitSeconds = 0;

  /** Comes in with both sides, and begins to play. */
  initAndStart(): void {
    const { record } = this;
    record.initHejiSkillList();
    WarriorAvailableCmd.lastRegTime = 0;
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut);
    this.setData(record);
    record.fightSpeed = this.chooseSpeed();
    this.speed(FightConstants.getSpeedMap()[record.fightSpeed]);
    this.checkOtherView();
    this.updateQi();
    runCallback(record.loadHandler);
  }

  /** Lays the screen out for the stage. */
  layout(): void {
    const { width, height } = ClientConfig;
    this.size(width, height);
    this.qiView.pos(QI_X, height - QI_BOTTOM);
    const { graphics } = this.background;
    graphics.clear();
    if (this.record.container || this.record.mapLayer) return;
    drawFightGround(graphics, this.record.getBackground());
  }

  /** The parts that only some fights have. */
  checkOtherView(layout = false): void {
    this.checkFightInfo(layout);
    this.checkMajorSelectView(layout);
    this.checkAutoFight(layout);
    this.checkSpeedUp(layout);
    this.checkGiveUp(layout);
    this.checkQuickEnd(layout);
    this.checkMorale(layout);
    this.onOperator(OPERATOR_MAJOR);
    this.checkFightCondition();
  }

  onOperator(type: number): void {
    this.operatorType = type;
    this.checkMajorSelectView(true);
    this.checkMorale();
  }

  /** The protagonist's skills. */
  checkMajorSelectView(layout = false): void {
    if (this.record.quickEndMode) {
      if (this.majorSelectView) this.majorSelectView.visible = false;
      return;
    }
    this.majorSelectView ??= this.addChild(new Sprite());
    this.majorSelectView.visible = true;
    this.layoutSkillList(layout);
  }

  /** What single kinds of fights tell about themselves. */
  checkFightInfo(_layout = false): void {}

  /** A fighter has joined the player's team. */
  warriorAddRefresh(_warrior: FightWarrior): void {}

  /** A wave begins or is decided: screens of fights with several waves show it. */
  initWave(): void {}
  updateWave(): void {}

  updateQi(): void {
    this.qiView.qi = this.record.attacker.qi;
  }

  protected override showQi(shows: boolean): void {
    this.qiView.visible = shows;
  }

  updateRound(): void {
    const { record, width } = this;
    this.roundView ??= this.addChild(new Sprite());
    const { graphics } = this.roundView;
    graphics.clear();
    drawPicture(graphics, ROUND_GROUND, width / 2 - 60, ROUND_Y - 20, 120, 40);
    const round = Math.min(record.actionRound, record.maxRound);
    const text = `${round}/${record.maxRound}`;
    const numbers = GameResource.NUM_LINKAGE;
    TextureUtil.drawNumWithTexture(
      graphics,
      ROUND_NUMBER,
      numbers,
      text,
      width / 2,
      ROUND_Y + 1,
      -4,
      'center',
      'middle',
    );
    this.checkQuickEnd();
    this.checkFightCondition();
  }

  checkAutoSelectSkill(): void {
    if (this.record.autoFight) Dispatcher.dispatch(this, 'E_FIGHT_SKILL_AUTO_SELECT');
  }

  override waitAction(): void {
    const { record } = this;
    if (this.asksForMore(record) || !record.isPaused()) {
      this.clearWaitView();
      return;
    }
    const left = record.majorWaitStartTime + record.getPauseShowTime() - DateUtil.now();
    this.drawWait(Math.ceil(left / 1000));
  }

  override clearWaitView(): void {
    this.waitSeconds = 0;
    this.waitView.graphics.clear();
  }

  override translateResult(action: FightResultAction): void {
    // Whoever was struck last has to fall first.
    const end = Math.max(this.regTime, ...this.commands.map(({ regTime, duration }) => regTime + duration));
    const cmd = ResultCmd.create(this, end, 1);
    cmd.action = action;
    cmd.record = this.record;
    this.register(cmd);
  }

  /** What comes next isn't the player's to decide: asks for the result, or lets the server choose. */
  private asksForMore(record: FightRecord): boolean {
    if (record.review || record.replay || record.quickEnd) return true;
    if (record.finish) {
      if (!record.receiveResult) Dispatcher.dispatch(this, 'E_CHECK_FIGHT_RESULT');
      return true;
    }
    if (!record.autoFight && record.isPaused()) return false;
    if (record.isPausedEnd()) Dispatcher.dispatch(this, 'E_PAUSED_END');
    return true;
  }

  private drawWait(seconds: number): void {
    if (seconds === this.waitSeconds) return;
    this.waitSeconds = seconds;
    const { graphics } = this.waitView;
    graphics.clear();
    const title = Texture.find(WAIT_TITLE);
    if (!title) return;
    const { sourceWidth, sourceHeight } = title;
    const bottom = this.height - WAIT_BOTTOM;
    graphics.drawTexture(title, WAIT_TITLE_X - sourceWidth / 2, bottom - sourceHeight);
    const [x, y] = [WAIT_NUMBER_X, bottom - sourceHeight / 2];
    TextureUtil.drawNumWithTexture(
      graphics,
      WAIT_NUMBER,
      GameResource.NUM_LINKAGE,
      seconds,
      x,
      y,
      -5,
      'center',
      'middle',
    );
  }

  private chooseSpeed(): number {
    const { type } = this.record;
    const wanted = GameData.getLocalNumber(GameData.profile.id + LOCAL_FIGHT_SPEED) || 1;
    const fastest = this.checkThreeSpeedOpen() ? 3 : this.checkTwoSpeedOpen() ? 2 : 0;
    // The idle scene fights as fast as it may.
    if (type === HANG_UP_FIGHT) return fastest || wanted;
    const { speedUpEnable, speed } = this.record.getFightTypeTemplate();
    if (!speedUpEnable) return speed > 0 ? speed : 1;
    return wanted === 3 ? fastest || 1 : wanted;
  }
}
