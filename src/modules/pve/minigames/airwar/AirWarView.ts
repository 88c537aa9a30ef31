import { EffectView, writeIn } from '@/component';
import { gold, ink, onDark, seal } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { clock, Dispatcher, drawPicture, Ease, Handler, loader, TICK_MS, Tween } from '@/engine';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameResource } from '@/utils/GameResource';
import { SoundUtil } from '@/utils/SoundUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { type AirWarAttView, BEAM } from './AirWarAttView';
import type { AirWarEnemyView } from './AirWarEnemyView';
import { AirWarSpoils } from './AirWarSpoils';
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

const HP = { size: 38, step: 46, most: 20 };
const BAR_MS = 640;
const TITLE_MS = 2000;
const VICTORY = 'airwar_victory';
const AWAY_Y = -100;
const WOUND = { alpha: 0.34, ms: 360 };
const SOUNDS = { hurt: 9217, victory: 9007 };
const RIMMED = { font: 'title', stroke: ink[900], align: 'center', valign: 'middle' } as const;

/**
 * The air war: a hero on his sword, who fires by himself and goes where a finger leads him. It plays one point and raises
 * "GAME_OVER" when that is won or lost, "GAME_OVER_END" when a victory has been shown, and "GAME_STOP" for a pause; whoever
 * hears them sets `gameOver`, `gameEnd` and `gameStop`. It needs no player, and no server.
 */
export class AirWarView extends AirWarSpoils {
  roleHp = 0;
  private shield: EffectView | null = null;
  /** The point's pictures are on their way. */
  private isWaiting = false;
  private shownScore = -1;
  private shownBoss: AirWarEnemyView | null = null;

  override createChildren(): void {
    super.createChildren();
    this.skillBtn.on('click', this, this.useSkill);
    this.settingBtn.on('click', this, this.stopGame);
    this.heartView.graphics.drawCircle(0, 0, HEART - 4, onDark.text, seal[500], 5);
    this.woundView.alpha = 0;
  }

  override layout(): void {
    super.layout();
    const { graphics } = this.woundView;
    graphics.clear();
    graphics.drawRect(0, 0, ClientConfig.width, ClientConfig.height, seal[700]);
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
    this.attGroup = pointTemplate?.attEffGroup ?? 0;
    this.attLevel = this.waveCount = 1;
    this.airwarScore = this.enemyNum = this.bossNum = this.gameTime = this.lastCreateEnemyTime = this.wudiEndTime = 0;
    this.startTime = clock.now;
    this.roleCreateAttTimeMap = {};
    this.gameEnd = this.gameOver = this.gameStop = false;
    this.changeRoleHp((pointTemplate?.initHp ?? 0) - this.roleHp);
    this.placeRole();
    Tween.clearAll(this.role);
    this.layoutBg();
    this.clearList();
    this.resetSkill();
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
    SoundUtil.playTemplate(SOUNDS.victory);
    const [wait, way] = [total * speed * TICK_MS, this.role.y - AWAY_Y].map(SpeedUtil.transformTime);
    const done = () => Dispatcher.dispatch(this, 'GAME_OVER_END');
    Tween.to(this.role, { y: AWAY_Y }, way, Ease.sineInOut, done, wait);
  }

  protected changeRoleHp(change: number): void {
    this.roleHp += change;
    const { graphics } = this.hpView;
    graphics.clear();
    for (let i = 0; i < Math.min(this.roleHp, HP.most); i++)
      drawPicture(graphics, 'ui/smallgame/airwar/icon_hp.png', i * HP.step, 0, HP.size, HP.size);
  }

  protected refreshInfoView(): void {
    if (this.airwarScore !== this.shownScore) {
      this.shownScore = this.airwarScore;
      writeIn(this.scoreView, GameResource.getResource('得分：{0}', this.airwarScore), {
        on: 'picture',
        size: 30,
        font: 'title',
      });
    }
    this.drawBossBar();
    this.drawSkill();
  }

  /** Only a flight that goes on can be paused. */
  stopGame(): void {
    if (!this.gameOver && !this.gameStop) Dispatcher.dispatch(this, 'GAME_STOP');
  }

  /** Nobody flies blind: while another screen covers this one, no time passes. */
  private readonly onAirWarFrame = (ms: number) => {
    if (!this.isSeen) return;
    if (!this.gameEnd && !this.gameStop) {
      this.checkBgMove(ms);
      this.moveFigures(this.ticksIn(ms));
    }
    if (this.gameOver || this.gameStop) return;
    this.takeTime();
    this.checkAttMove();
    this.checkEnemy();
    this.checkAward();
    this.checkAirWarCrash();
    if (this.gameOver) return;
    this.createEnemy();
    if (this.gameOver) return;
    this.createRoleAtt();
    this.createEnemyAtt();
    this.checkRoleWudi();
    this.checkSkillList();
  };

  private moveFigures(ticks: number): void {
    for (let i = 0; i < ticks; i++) {
      this.role.update();
      for (const enemy of this.enemyList) if (enemy.departed) enemy.update();
    }
    const { x, y } = this.heart;
    this.heartView.pos(x, y);
  }

  private checkAirWarCrash(): void {
    const { attList, enemyList, heart } = this;
    const isNear = (x: number, y: number, room: number) => (x - heart.x) ** 2 + (y - heart.y) ** 2 < room * room;
    for (let i = attList.length - 1; i >= 0; i--) {
      const att = attList[i];
      if (!att.checkCrash()) continue;
      if (!att.isEnemys) this.hitEnemies(att);
      else if (att.touches(heart.x, heart.y, HEART)) {
        this.hurtRole();
        if (att.effectTemplate.type !== BEAM) this.hideAttView(att);
      }
    }
    for (const { departed, x, y, middleY, reach } of enemyList)
      if (departed && isNear(x, y + middleY, reach + HEART)) this.hurtRole();
    for (const award of [...this.awardList]) {
      const half = award.width / 2;
      if (isNear(award.x + half, award.y + half, CATCH)) this.takeAward(award);
    }
  }

  private hitEnemies(att: AirWarAttView): void {
    const { type, harm, hurtEff } = att.effectTemplate;
    for (const enemy of [...this.enemyList]) {
      const { x, y, middleY, reach } = enemy;
      if (!enemy.departed || att.struck.has(enemy) || !att.touches(x, y + middleY, reach)) continue;
      this.enemyHurt(enemy, harm, hurtEff, (att.x - x) / 2, middleY);
      if (type !== BEAM) {
        this.hideAttView(att);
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
    SoundUtil.playTemplate(SOUNDS.hurt);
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
      const { role, heart } = this;
      this.shield = role.content.addChild(EffectView.create()).pos(0, heart.y - role.y);
      this.shield.setData(SHIELD, true, true);
    }
    this.shield.alpha = left < LAST_MS ? 0.75 + 0.25 * Math.cos((Math.PI / 60) * left) : 1;
  }

  private drawBossBar(): void {
    const { hpBg, blueBar, redBar, nameView } = this;
    const bosses = this.getBossView();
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
      nameView.graphics.fillText(boss.enemyTemplate.name, 0, 0, { ...RIMMED, size: 28, color: onDark.text });
    }
    if (blueBar.width === width) return;
    blueBar.width = width;
    Tween.to(redBar, { width }, SpeedUtil.transformTime(BAR_MS), Ease.sineInOut, null, 0, true);
  }

  private drawPointTitle(): void {
    const { pointTitleBg, pointTitleView } = this;
    const chapterPoint = this.pointTemplate?.getAirwarChapterPointTemplate();
    const { graphics } = pointTitleView;
    const order = GameResource.getResource('第{0}關', GameResource.getCNDigits(chapterPoint?.order ?? 1));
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
