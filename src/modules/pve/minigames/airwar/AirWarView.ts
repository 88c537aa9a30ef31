import { CHIME, EffectView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark, seal } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import type { AirwarPointTemplate } from '@/conf/festival/airwar';
import { GameConfig } from '@/conf/GameConfig';
import { clock, Dispatcher, drawPicture, Ease, Handler, loader, TICK_MS, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SoundUtil } from '@/media/SoundUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { type AirWarAttView, BEAM } from './AirWarAttView';
import type { AirWarEnemyView } from './AirWarEnemyView';
import { AirWarField } from './AirWarField';
import { AirWarFire } from './AirWarFire';
import { AirWarSpoils } from './AirWarSpoils';
import type layout from './AirWarView.layout';
import { AirWarWaves } from './AirWarWaves';
import { flightFiles } from './flightFiles';

/** So long it waits for pictures. */
const PATIENCE_MS = 8000;

/** The hero is hurt only where his dot is, and catches what falls near him. */
const HEART = 14;
const CATCH = 70;
/** After a hit. */
const SAFE_MS = 2000;
/** The shield blinks before it goes. */
const LAST_MS = 1000;
const SHIELD = 'airwar_hudun';

/** What takes longer was no flight: the game was away, or the phone was busy. */
const LONGEST_STEP = 1000;

const HP = { size: 38, step: 46, most: 20 };
const BAR_MS = 640;
const TITLE_MS = 2000;
const VICTORY = 'airwar_victory';
const AWAY_Y = -100;
const WOUND = { alpha: 0.34, ms: 360 };
const HURT = 9217;
const RIMMED = { font: 'title', stroke: ink[900], align: 'center', valign: 'middle' } as const;

export interface AirWarView extends Named<typeof layout> {}

/**
 * The air war: a hero on his sword, who fires by himself and goes where a finger leads him. It plays one point and raises
 * "GAME_OVER" when that is won or lost, "GAME_OVER_END" when a victory has been shown, and "GAME_STOP" for a pause; whoever
 * hears them sets `gameOver`, `gameEnd` and `gameStop`. It needs no player, and no server.
 */
export class AirWarView extends AbstractFullPopup {
  pointId: number;
  pointTemplate: AirwarPointTemplate | null;

  readonly field = new AirWarField(this);
  readonly fire = new AirWarFire(this);
  readonly waves = new AirWarWaves(this);
  readonly spoils = new AirWarSpoils(this);

  /** By the game's clock: when the flight began, moved on by each pause, and when the present pause did. */
  startTime = 0;
  stopTime = 0;
  /** Of the flight, and how much of it the present step is. */
  gameTime = 0;
  elapsedTime = 0;

  /** The flight is over; the screen rests after it; it is paused. */
  gameOver = false;
  gameEnd = false;
  gameStop = false;

  /** Until then nothing hurts the hero. */
  wudiEndTime = 0;
  roleHp = 0;
  private shield: EffectView | null = null;
  /** The point's pictures are on their way. */
  private isWaiting = false;
  private shownScore = -1;
  private shownBoss: AirWarEnemyView | null = null;

  constructor({ pointId }: { pointId: number }, easing = false) {
    super(easing);
    this.pointId = pointId;
    this.pointTemplate = GameConfig.getAirwarPointTemplate(pointId);
    AssetsUtil.preLoadAirWarPoint(pointId);
  }

  override createChildren(): void {
    super.createChildren();
    this.field.createChildren();
    this.spoils.createChildren();
    if (this.pointTemplate?.bg) this.coverWith(AssetsUtil.getBackGround(this.pointTemplate.bg));
    this.skillBtn.on('click', this.spoils, this.spoils.useSkill);
    this.settingBtn.on('click', this, this.stopGame);
    this.heartView.graphics.drawCircle(0, 0, HEART - 4, onDark.text, seal[500], 5);
    this.woundView.alpha = 0;
  }

  override layout(): void {
    const before = this.height;
    super.layout();
    this.field.sink(this.height - before);
    this.graphics.clear();
    this.graphics.drawRect(0, 0, this.width, this.height, ink[700]);
    const { graphics } = this.woundView;
    graphics.clear();
    graphics.drawRect(0, 0, ClientConfig.width, ClientConfig.height, seal[700]);
  }

  override destroy(destroyChildren?: boolean): void {
    this.field.destroy();
    this.fire.destroy();
    super.destroy(destroyChildren);
  }

  /** Nobody leaves by accident: the phone's back key makes a pause, too. */
  override onEscape(): boolean {
    this.stopGame();
    return true;
  }

  /** Begins the point, or begins it anew, as soon as all is here that may fly in it. */
  start(): void {
    const files = this.pointTemplate ? flightFiles(this.pointTemplate) : [];
    for (const url of files) AssetsUtil.rolePool.putItem(url, this);
    this.gameStop = this.isWaiting = true;
    clock.once(this, PATIENCE_MS, this, this.begin);
    if (files.every((url) => loader.getRes(url))) this.begin();
    else loader.load(files, Handler.create(this, this.begin, [], true));
  }

  private begin(): void {
    if (!this.isWaiting) return;
    this.isWaiting = false;
    const { pointTemplate } = this;
    this.fire.begin(pointTemplate?.attEffGroup ?? 0);
    this.waves.begin();
    this.gameTime = this.wudiEndTime = 0;
    this.startTime = clock.now;
    this.gameEnd = this.gameOver = this.gameStop = false;
    this.changeRoleHp((pointTemplate?.initHp ?? 0) - this.roleHp);
    this.field.placeRole();
    Tween.clearAll(this.field.role);
    this.field.layoutBg();
    this.clearList();
    this.spoils.resetSkill();
    clock.eachFrame(this, this, this.onAirWarFrame);
    this.onAirWarFrame(0);
    this.drawPointTitle();
    this.refreshInfoView();
  }

  /** The hero has won, and flies on. */
  gameOverAnimation(): void {
    this.clearList(true);
    const victory = this.addChild(EffectView.create()).pos(ClientConfig.width / 2, ClientConfig.height * 0.35);
    const { total, speed } = victory.setData(VICTORY, true, false, null, null, () => victory.recover()).effect!;
    SoundUtil.playTemplate(CHIME);
    const [wait, way] = [total * speed * TICK_MS, this.field.role.y - AWAY_Y].map(SpeedUtil.transformTime);
    const done = () => Dispatcher.dispatch(this, 'GAME_OVER_END');
    Tween.to(this.field.role, { y: AWAY_Y }, way, Ease.sineInOut, done, wait);
  }

  protect(ms: number): void {
    this.wudiEndTime = Math.max(this.wudiEndTime, this.gameTime + ms);
  }

  /** `isEnd`: the flight was won, and whoever is left fades away. */
  private clearList(isEnd = false): void {
    this.fire.clearAttList();
    this.waves.clear(isEnd);
    this.spoils.clear();
  }

  /** Lets the time of the flight go on. */
  private takeTime(): void {
    const time = clock.now - this.startTime;
    this.elapsedTime = time - this.gameTime;
    if (this.elapsedTime > LONGEST_STEP || this.elapsedTime < 0) {
      this.startTime += this.elapsedTime;
      this.elapsedTime = 0;
    } else this.gameTime = time;
  }

  changeRoleHp(change: number): void {
    this.roleHp += change;
    const { graphics } = this.hpView;
    graphics.clear();
    for (let i = 0; i < Math.min(this.roleHp, HP.most); i++)
      drawPicture(graphics, 'ui/smallgame/airwar/icon_hp.png', i * HP.step, 0, HP.size, HP.size);
  }

  refreshInfoView(): void {
    if (this.waves.airwarScore !== this.shownScore) {
      this.shownScore = this.waves.airwarScore;
      writeIn(this.scoreView, GameResource.fill('得分：{0}', this.waves.airwarScore), {
        on: 'picture',
        size: 30,
        font: 'title',
      });
    }
    this.drawBossBar();
    this.spoils.drawSkill();
  }

  /** Only a flight that goes on can be paused. */
  stopGame(): void {
    if (!this.gameOver && !this.gameStop) Dispatcher.dispatch(this, 'GAME_STOP');
  }

  /** Nobody flies blind: while another screen covers this one, no time passes. */
  private readonly onAirWarFrame = (ms: number) => {
    if (!this.isSeen) return;
    if (!this.gameEnd && !this.gameStop) {
      this.field.checkBgMove(ms);
      this.moveFigures(this.field.ticksIn(ms));
    }
    if (this.gameOver || this.gameStop) return;
    this.takeTime();
    this.fire.checkAttMove();
    this.waves.checkEnemy();
    this.spoils.checkAward();
    this.checkAirWarCrash();
    if (this.gameOver) return;
    this.waves.createEnemy();
    if (this.gameOver) return;
    this.fire.createRoleAtt();
    this.fire.createEnemyAtt();
    this.checkRoleWudi();
    this.spoils.checkSkillList();
  };

  private moveFigures(ticks: number): void {
    for (let i = 0; i < ticks; i++) {
      this.field.role.update();
      for (const enemy of this.waves.enemyList) if (enemy.departed) enemy.update();
    }
    this.field.placeHeart();
  }

  private checkAirWarCrash(): void {
    const { attList } = this.fire;
    const { enemyList } = this.waves;
    const { heart } = this.field;
    const isNear = (x: number, y: number, room: number) => (x - heart.x) ** 2 + (y - heart.y) ** 2 < room * room;
    for (let i = attList.length - 1; i >= 0; i--) {
      const att = attList[i];
      if (!att.checkCrash()) continue;
      if (!att.isOfEnemy) this.hitEnemies(att);
      else if (att.touches(heart.x, heart.y, HEART)) {
        this.hurtRole();
        if (att.effectTemplate.type !== BEAM) this.fire.hideAttView(att);
      }
    }
    for (const { departed, x, y, middleY, reach } of enemyList)
      if (departed && isNear(x, y + middleY, reach + HEART)) this.hurtRole();
    for (const award of [...this.spoils.awardList]) {
      const half = award.width / 2;
      if (isNear(award.x + half, award.y + half, CATCH)) this.spoils.takeAward(award);
    }
  }

  private hitEnemies(att: AirWarAttView): void {
    const { type, harm, hurtEff } = att.effectTemplate;
    for (const enemy of [...this.waves.enemyList]) {
      const { x, y, middleY, reach } = enemy;
      if (!enemy.departed || att.struck.has(enemy) || !att.touches(x, y + middleY, reach)) continue;
      this.waves.enemyHurt(enemy, harm, hurtEff, (att.x - x) / 2, middleY);
      if (type !== BEAM) {
        this.fire.hideAttView(att);
        return;
      }
      att.struck.add(enemy);
    }
  }

  /** Costs a hit point, and makes safe for a while. */
  private hurtRole(): void {
    if (this.gameOver || this.gameTime < this.wudiEndTime) return;
    this.protect(SAFE_MS);
    this.changeRoleHp(-1);
    SoundUtil.playTemplate(HURT);
    this.woundView.alpha = WOUND.alpha;
    Tween.to(this.woundView, { alpha: 0 }, SpeedUtil.transformTime(WOUND.ms), Ease.sineOut, null, 0, true);
    if (!this.roleHp) Dispatcher.dispatch(this, 'GAME_OVER');
  }

  private checkRoleWudi(): void {
    const left = this.wudiEndTime - this.gameTime;
    if (left <= 0) {
      this.shield?.recover();
      this.shield = null;
      return;
    }
    if (!this.shield) {
      const { role, heart } = this.field;
      this.shield = role.content.addChild(EffectView.create()).pos(0, heart.y - role.y);
      this.shield.setData(SHIELD, true, true);
    }
    this.shield.alpha = left < LAST_MS ? 0.75 + 0.25 * Math.cos((Math.PI / 60) * left) : 1;
  }

  private drawBossBar(): void {
    const { hpBg, blueBar, redBar, nameView } = this;
    const bosses = this.waves.getBossView();
    const [boss] = bosses;
    hpBg.visible = nameView.visible = !!boss;
    if (!boss) {
      this.shownBoss = null;
      return;
    }
    const { hp, num } = boss.lineupTemplate;
    const left = bosses.reduce((sum, one) => sum + one.hp, 0) / (hp * num);
    const width = Math.max(0, (hpBg.width - 2 * blueBar.x) * left);
    if (this.shownBoss !== boss) {
      this.shownBoss = boss;
      redBar.width = width;
      nameView.graphics.clear();
      TextureUtil.drawSmallBgTitle(nameView.graphics, boss.enemyTemplate.name, 0, -22);
    }
    if (blueBar.width === width) return;
    blueBar.width = width;
    Tween.to(redBar, { width }, SpeedUtil.transformTime(BAR_MS), Ease.sineInOut, null, 0, true);
  }

  private drawPointTitle(): void {
    const { pointTitleBg, pointTitleView } = this;
    const chapterPoint = this.pointTemplate?.getAirwarChapterPointTemplate();
    const { graphics } = pointTitleView;
    const order = GameResource.fill('第{0}關', GameResource.getCNDigits(chapterPoint?.order ?? 1));
    graphics.clear();
    graphics.fillText(chapterPoint?.getChapterTemplate()?.name ?? '', 0, 0, {
      ...RIMMED,
      size: 50,
      color: onDark.number,
    });
    graphics.fillText(order, 0, 59, { ...RIMMED, size: 30, color: gold[100] });
    pointTitleBg.alpha = 1;
    const [fade, wait] = [TITLE_MS, TITLE_MS].map(SpeedUtil.transformTime);
    Tween.to(pointTitleBg, { alpha: 0 }, fade, Ease.linear, null, wait, true);
  }
}
