import { EffectView, RoleView } from '@/component';
import type { AirwarEnemyLineupTemplate, AirwarEnemyTemplate, AirwarPhase } from '@/conf/festival/airwar';
import { TICK_MS } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import { DOWNWARDS } from './flightFiles';

/** An enemy of the air war. It stands with its foot on its own point, as all figures do. */
export class AirWarEnemyView extends RoleView {
  hp: number;
  /** It drops something. */
  lucky = false;
  /** It is on its way, and seen. */
  departed = false;
  /** A boss has come to where it fights. */
  moveEnd = false;
  /** In which direction it walks up and down there: 1 to the right. */
  moveWay = 1;
  /** By the time of the flight, as all of these. */
  startTime = 0;
  createTime = 0;
  enemyCreateAttTimeMap: Record<number, number> = {};
  nextHurtEffectFrame = 0;

  /** How far from its middle it can be hit, and where its middle is, from its foot. */
  readonly reach: number;
  readonly middleY: number;
  private hurtView: EffectView | null = null;
  private phase: AirwarPhase | null = null;

  constructor(
    readonly enemyTemplate: AirwarEnemyTemplate,
    readonly lineupTemplate: AirwarEnemyLineupTemplate,
  ) {
    super();
    const role = Object.assign(new RoleData(), { bodyAssets: enemyTemplate.assets, action: 'run', dir: DOWNWARDS });
    role.checkAssetsTemplateScale(enemyTemplate.scale);
    this.hasShadow = this.showName = false;
    this.setData(role);
    this.hp = lineupTemplate.hp;
    this.alpha = 0;
    this.reach = (this.body?.rf ?? 0) * role.scale;
    this.middleY = ((this.body?.ry ?? 0) + (this.body?.rh ?? 0) / 2) * role.scale;
  }

  isBoss(): boolean {
    return this.lineupTemplate.isBoss();
  }

  /** When it has fired last, by the type of the effect. What it takes up again has no volleys to make up for. */
  timesOf(phase: AirwarPhase): Record<number, number> {
    if (phase !== this.phase) this.enemyCreateAttTimeMap = {};
    this.phase = phase;
    return this.enemyCreateAttTimeMap;
  }

  depart(): void {
    this.departed = true;
    this.alpha = 1;
  }

  /** Shows a wound from the foot's point on. Gives how long that takes. */
  playHurt(key: string, x: number, y: number): number {
    this.hurtView ??= EffectView.create();
    this.addChild(this.hurtView).pos(x, y);
    const { total, speed } = this.hurtView.setData(key).effect!;
    return total * speed * TICK_MS;
  }
}
