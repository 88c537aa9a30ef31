import type { RoleView } from '@/component';
import type { AirwarEffectTemplate } from '@/conf/festival/AirwarEffectTemplate';
import type { AirwarPhase } from '@/conf/festival/airwar';
import { GameConfig } from '@/conf/GameConfig';
import { AIM, AirWarAttView, FAN, type FindTarget, RING, ROW, SEEK, TWINE } from './AirWarAttView';
import type { AirWarEnemyView } from './AirWarEnemyView';
import type { AirWarView } from './AirWarView';

/** The volleys of both sides, and their bullets. */
export class AirWarFire {
  attGroup = 0;
  attLevel = 1;
  /** Steps in which the hero has fired: every other row begins at its other end. */
  createAttCount = 0;
  /** When he has fired last, by the type of the effect. */
  roleCreateAttTimeMap: Record<number, number> = {};
  attList: AirWarAttView[] = [];

  private readonly spareAtts: AirWarAttView[] = [];

  constructor(private readonly view: AirWarView) {}

  destroy(): void {
    for (const att of this.spareAtts.splice(0)) att.destroy();
  }

  /** Begins with this weapon. */
  begin(attGroup: number): void {
    this.attGroup = attGroup;
    this.attLevel = 1;
    this.roleCreateAttTimeMap = {};
  }

  createRoleAtt(): void {
    const { roleCreateAttTimeMap: last, attLevel } = this;
    const { gameTime } = this.view;
    let hasFired = false;
    for (const effect of effectsOf(this.attGroup, (type) => GameConfig.getAirwarEffectTemplate(type, attLevel))) {
      // The first volley comes one gap after the weapon.
      const isNew = !last[effect.type];
      if (isNew) last[effect.type] = gameTime;
      const volleys = takeVolleys(last, effect, gameTime);
      for (const time of volleys) this.createAtt(effect, this.view.field.role, time);
      hasFired ||= isNew || volleys.length > 0;
    }
    if (hasFired) this.createAttCount++;
  }

  /** What they hold back for any reason is lost, not late. */
  createEnemyAtt(): void {
    const { gameTime } = this.view;
    for (const enemy of this.getAttEnemyView()) {
      const phase = phaseOf(enemy);
      if (!phase) continue;
      const last = enemy.timesOf(phase);
      const holdsFire = !enemy.departed || this.view.spoils.skilling || !!this.view.waves.airWarBossEffect;
      for (const effect of effectsOf(phase.attEffGroup, (type) =>
        GameConfig.getAirwarEffectTemplate(type, phase.effLevel),
      )) {
        last[effect.type] ??= gameTime - effect.attGap;
        const volleys = takeVolleys(last, effect, gameTime);
        if (!holdsFire) for (const time of volleys) this.createAtt(effect, enemy, time);
      }
    }
  }

  createAtt(effect: AirwarEffectTemplate, role: RoleView, time: number): void {
    const [p0, p1, p2] = effect.getParams();
    const count = effect.type === TWINE ? 2 : p0;
    const isOfEnemy = role !== this.view.field.role;
    for (let i = 0; i < count; i++) {
      const att = this.spareAtts.pop() ?? new AirWarAttView();
      att.begin(role, effect, time, i);
      att.setCallback(this.hideAttView, this.findTarget);
      if (effect.type === FAN) att.rotation = (i - (p0 - 1) / 2) * p1 * (isOfEnemy ? -1 : 1);
      if (effect.type === RING) att.rotation = i * p1;
      att.launchDelay = this.delayOf(effect.type, i, p0, p2);
      (isOfEnemy ? this.view.field.enemyAttLayer : this.view.field.attLayer).addChild(att);
      this.attList.push(att);
      if (!att.launchDelay) att.onLaunch(time);
    }
  }

  checkAttMove(): void {
    const { attList } = this;
    const { gameTime } = this.view;
    for (let i = attList.length - 1; i >= 0; i--) attList[i].checkMove(gameTime);
  }

  readonly hideAttView = (att: AirWarAttView): void => {
    const i = this.attList.lastIndexOf(att);
    if (i < 0) return;
    // Nobody asks for their order: the last one takes the free place.
    const last = this.attList.pop()!;
    if (last !== att) this.attList[i] = last;
    att.removeSelf();
    this.spareAtts.push(att);
  };

  /** All of them, or those that a test picks. */
  clearAttList(isMeant: (att: AirWarAttView) => boolean = () => true): void {
    for (const att of this.attList.filter(isMeant)) this.hideAttView(att);
  }

  /** Bosses fire where they have come to rest, and some enemies let a moment pass. */
  getAttEnemyView(): AirWarEnemyView[] {
    const { gameTime, waves } = this.view;
    return waves.enemyList.filter(({ createTime, lineupTemplate, moveEnd }) => {
      if (lineupTemplate.isBoss() && !moveEnd) return false;
      return lineupTemplate.attDelay <= 0 || gameTime >= createTime + lineupTemplate.attDelay;
    });
  }

  /** The nearest one on the other side. */
  private readonly findTarget: FindTarget = (att) => {
    if (att.isOfEnemy) return this.view.field.heart;
    let nearest: { x: number; y: number } | null = null;
    let shortest = Number.POSITIVE_INFINITY;
    for (const { departed, x, y, middleY } of this.view.waves.enemyList) {
      const distance = (x - att.x) ** 2 + (y + middleY - att.y) ** 2;
      if (!departed || distance >= shortest) continue;
      shortest = distance;
      nearest = { x, y: y + middleY };
    }
    return nearest;
  };

  private delayOf(type: number, order: number, count: number, gap: number): number {
    if (type === ROW && this.createAttCount % 2) return (count - order) * gap;
    if (type === SEEK) return (gap / count) * order;
    return type === TWINE || type === AIM ? 0 : order * gap;
  }
}

function effectsOf(group: number, find: (type: number) => AirwarEffectTemplate | null): AirwarEffectTemplate[] {
  const types = GameConfig.getAirwarEffectGroupTemplate(group)?.effects ?? [];
  return types.flatMap((type) => find(type) ?? []);
}

/** The times of all volleys that are due, each a gap after the one before. */
function takeVolleys(last: Record<number, number>, { type, attGap }: AirwarEffectTemplate, now: number): number[] {
  const first = last[type];
  const count = attGap > 0 ? Math.floor((now - first) / attGap) : 0;
  last[type] += count * attGap;
  return Array.from({ length: count }, (_, i) => first + (i + 1) * attGap);
}

/** An enemy that is badly hurt fights in another way. */
function phaseOf({ hp, lineupTemplate }: AirWarEnemyView): AirwarPhase | null {
  const left = (hp / lineupTemplate.hp) * 100;
  const phases = lineupTemplate.attEff.filter((phase) => phase.hp >= left);
  return phases.length ? phases.reduce((a, b) => (b.hp < a.hp ? b : a)) : null;
}
