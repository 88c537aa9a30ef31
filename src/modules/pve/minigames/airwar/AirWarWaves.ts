import { ClientConfig } from '@/conf/ClientConfig';
import type { AirwarEnemyLineupTemplate } from '@/conf/festival/airwar';
import { GameConfig } from '@/conf/GameConfig';
import { chance, Dispatcher, Tween } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { Astar } from '@/model/meta/pve/Astar';
import { AirWarBossEffect } from './AirWarBossEffect';
import { AirWarEnemyView } from './AirWarEnemyView';
import type { AirWarView } from './AirWarView';

/** How a line-up comes. */
const [COLUMNS, LINE] = [1, 2];

const WARNING_MS = 3000;
/** Where a boss fights, and how near it comes to the sides. */
const BOSS_Y = 370;
const BOSS_SIDE = 130;
/** Enemies may leave the stage, and come again, until they are so far away. */
const FAR = 200;

const [FADE_MS, END_FADE_MS] = [640, 1000];
const SOUNDS = { warning: 9213, kill: 9212, hit: 9211 };
const HIT_SOUND_GAP = 90;

/** The enemies: how they come, move and fall. */
export class AirWarWaves {
  enemyList: AirWarEnemyView[] = [];
  /** A boss is being announced: all hold their fire. */
  airWarBossEffect: AirWarBossEffect | null = null;
  airwarScore = 0;
  /** Of the next wave, from 1. */
  waveCount = 1;
  lastCreateEnemyTime = 0;
  /** Beaten in this flight. */
  enemyNum = 0;
  bossNum = 0;
  private lastHitSound = 0;

  constructor(private readonly view: AirWarView) {}

  begin(): void {
    this.waveCount = 1;
    this.airwarScore = this.enemyNum = this.bossNum = this.lastCreateEnemyTime = 0;
  }

  /** The line-up of the next wave; null when there is no further one. */
  getLineUpTemplate(): AirwarEnemyLineupTemplate | null {
    let sum = 0;
    for (const { value, weight } of this.view.pointTemplate?.enemyList ?? []) {
      sum += weight;
      if (this.waveCount <= sum) return GameConfig.getAirwarEnemyLineupTemplate(value);
    }
    return null;
  }

  getBossView(): AirWarEnemyView[] {
    return this.enemyList.filter((enemy) => enemy.isBoss());
  }

  createEnemy(): void {
    if (this.view.gameOver || this.view.gameStop || this.getBossView().length) return;
    const lineup = this.getLineUpTemplate();
    if (!lineup) {
      if (!this.enemyList.length) Dispatcher.dispatch(this.view, 'GAME_OVER');
      return;
    }
    if (this.view.gameTime <= this.lastCreateEnemyTime + lineup.gap) return;
    const template = lineup.getAirwarEnemyTemplate();
    const lucky = Math.floor(chance() * lineup.num);
    for (let i = 0; template && i < lineup.num; i++) {
      const enemy = new AirWarEnemyView(template, lineup);
      enemy.lucky = i === lucky;
      enemy.createTime = this.view.gameTime;
      this.line(enemy, i);
      this.enemyList.push(enemy);
    }
    this.sortEnemies();
    this.lastCreateEnemyTime = this.view.gameTime;
    this.waveCount++;
    if (lineup.isBoss()) this.warn();
  }

  checkEnemy(): void {
    const { airWarBossEffect: warning, enemyList } = this;
    const { gameTime, elapsedTime } = this.view;
    if (warning) {
      if (gameTime > warning.createTime + warning.duration) this.endWarning();
      else warning.update(gameTime - warning.createTime);
      return;
    }
    for (let i = enemyList.length - 1; i >= 0; i--) {
      const enemy = enemyList[i];
      if (gameTime < enemy.startTime) continue;
      if (!enemy.departed) enemy.depart();
      this.moveEnemy(enemy, elapsedTime / enemy.lineupTemplate.speed);
      if (isFar(enemy)) this.hideEnemyView(enemy);
    }
    this.checkBossMove();
  }

  /** They walk up and down where they fight. */
  checkBossMove(): void {
    for (const boss of this.enemyList) {
      if (!boss.moveEnd) continue;
      boss.x += (this.view.elapsedTime / boss.lineupTemplate.speed) * boss.moveWay;
      if (boss.x > ClientConfig.width - BOSS_SIDE) boss.moveWay = -1;
      else if (boss.x < BOSS_SIDE) boss.moveWay = 1;
    }
  }

  /** `x` and `y`: where the wound shows, from its foot. */
  enemyHurt(enemy: AirWarEnemyView, damage: number, hurtEff: string, x: number, y: number): void {
    const { gameTime } = this.view;
    const { lineupTemplate: lineup } = enemy;
    enemy.hp -= damage;
    if (gameTime >= enemy.nextHurtEffectFrame) enemy.nextHurtEffectFrame = gameTime + enemy.playHurt(hurtEff, x, y);
    if (enemy.hp <= 0) {
      this.enemyList.splice(this.enemyList.indexOf(enemy), 1);
      Tween.clearAll(enemy);
      enemy.disappear(FADE_MS);
      this.airwarScore += lineup.score;
      if (lineup.isBoss()) this.bossNum++;
      else this.enemyNum++;
      SoundUtil.playTemplate(SOUNDS.kill);
      this.view.spoils.onKill(enemy);
    } else if (gameTime - this.lastHitSound > HIT_SOUND_GAP) {
      this.lastHitSound = gameTime;
      SoundUtil.playTemplate(SOUNDS.hit);
    }
    this.view.refreshInfoView();
  }

  hideEnemyView(enemy: AirWarEnemyView): void {
    this.enemyList.splice(this.enemyList.indexOf(enemy), 1);
    enemy.destroy();
  }

  /** `isEnd`: the flight was won, and whoever is left fades away. */
  clear(isEnd: boolean): void {
    this.endWarning();
    for (const enemy of this.enemyList.splice(0)) {
      Tween.clearAll(enemy);
      if (isEnd) enemy.disappear(END_FADE_MS);
      else enemy.destroy();
    }
  }

  /** Places the enemy that is the `i`th of its line-up, and says when it departs. */
  private line(enemy: AirWarEnemyView, i: number): void {
    const { width, height } = ClientConfig;
    const { moveType, moveParam: p, speed, delay } = enemy.lineupTemplate;
    if (moveType === COLUMNS) {
      enemy.pos((width / (p[0] + 1)) * ((i % p[0]) + 1) + (p[2] ?? 0), 0);
      enemy.startTime = this.view.gameTime + speed * p[1] * Math.floor(i / p[0]);
    } else {
      enemy.pos((width * p[0]) / 100, (height * p[1]) / 100);
      enemy.startTime = this.view.gameTime + speed * p[moveType === LINE ? 4 : 5] * i;
    }
    enemy.startTime += Math.max(0, delay);
  }

  /** `way`: the pixels that it moves in this step. */
  private moveEnemy(enemy: AirWarEnemyView, way: number): void {
    const { width } = ClientConfig;
    const { moveType, moveParam: p, speed } = enemy.lineupTemplate;
    if (enemy.isBoss()) {
      enemy.y = Math.min(BOSS_Y, enemy.y + way);
      enemy.moveEnd = enemy.y === BOSS_Y;
    } else if (moveType === COLUMNS) enemy.y += way;
    else if (moveType === LINE) {
      const share = way / (Astar.distance(p[0], p[1], p[2], p[3]) || 1);
      enemy.pos(enemy.x + (p[2] - p[0]) * share, enemy.y + (p[3] - p[1]) * share);
    } else {
      // Both ends are measured by the width, so that a wave looks the same on every stage.
      const [x, y] = [(width * p[0]) / 100, (width * p[1]) / 100];
      const gone = ((this.view.gameTime - enemy.startTime) / speed) * p[3];
      const swing = p[2] * Math.cos((Math.PI / 180) * gone * p[3]);
      if (p[4] === 1) enemy.pos(x + swing, y + gone);
      else enemy.pos(x + gone, y + swing);
    }
  }

  /** Whoever stands lower comes before the others. */
  private sortEnemies(): void {
    this.enemyList.sort((a, b) => a.layer - b.layer || a.y - b.y || a.index - b.index);
    for (const enemy of this.enemyList) this.view.field.enemyLayer.addChild(enemy);
  }

  /** Nothing of the others' flies while a boss is announced. */
  private warn(): void {
    if (!this.airWarBossEffect) {
      this.airWarBossEffect = this.view.addChild(new AirWarBossEffect(this.view.gameTime, WARNING_MS));
      SoundUtil.playTemplate(SOUNDS.warning);
    }
    this.view.fire.clearAttList((att) => att.isOfEnemy);
  }

  private endWarning(): void {
    this.airWarBossEffect?.destroy();
    this.airWarBossEffect = null;
  }
}

function isFar({ x, y }: AirWarEnemyView): boolean {
  const { width, height } = ClientConfig;
  return x < -FAR || x > width + FAR || y < -FAR || y > height + FAR;
}
