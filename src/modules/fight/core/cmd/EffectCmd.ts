import { EffectView } from '@/component';
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import type { EffectTemplate } from '@/conf/look/EffectTemplate';
import type { Sprite } from '@/engine';
import { actorId } from '../clones';
import { EffectContext } from '../EffectContext';
import {
  getWarriorDownIndex,
  getWarriorLineUponIndex,
  getWarriorMaxIndex,
  getWarriorMinIndex,
  getWarriorUponIndex,
} from '../effectPlace';
import { AbstractCmd } from './AbstractCmd';

const FEET = 0;

/** A clip plays over a fighter, with him, or at a place of the field. */
export class EffectCmd extends AbstractCmd {
  static readonly ENEMY_ROW = 1;

  template: EffectTemplate | null = null;
  /** The battlefield, or the fighter whom it follows. */
  parent: Sprite | null = null;
  /** The fighter who casts it, and the clone in his place. */
  source = 0;
  cloneId = 0;
  /** Its place is counted from that fighter. */
  relativeWarriorId = 0;
  /** In his place: the one at whom a blow against his whole side is aimed. */
  mainWarriorId = 0;
  /** The cell it plays on; -1: none. */
  pos = -1;
  flip = false;
  /** It stays on who casts it until the team skill ends. */
  isHeji = false;
  /** It covers a whole row or column of enemies. */
  rangeType = 0;
  x = 0;
  y = 0;
  private shown = false;

  override run(): void {
    const { view, template, parent } = this;
    if (this.shown || !template || !parent || parent.destroyed || view.record.quickEndMode) return;
    this.shown = true;
    const targetId = parent === view.container ? this.relativeWarriorId || this.mainWarriorId : 0;
    const target = view.warriorMap[targetId];
    if (targetId && !target) return;
    const source = view.warriorMap[actorId(this.source, this.cloneId)];

    const effect = EffectView.create().setData(template.id, false, this.isHeji);
    const { x = 0, y = 0 } = target?.standPoint ?? target ?? {};
    effect.pos(x + this.x, y + this.y).scaleX = this.flip ? -1 : 1;
    parent.addChildAt(effect, this.placeIn(parent, template.align === FEET, target, source));
    if (this.isHeji && source) {
      source.removeHejiEffect();
      source.hejiEffect = effect;
    } else view.timeline.effectList.push(new EffectContext(effect, this.rangeType));
  }

  override recover(): void {
    super.recover();
    this.template = this.parent = null;
    this.source = this.cloneId = this.relativeWarriorId = this.mainWarriorId = this.rangeType = this.x = this.y = 0;
    this.pos = -1;
    this.flip = this.isHeji = this.shown = false;
  }

  /** What lies on the ground is drawn under the fighters. One that sweeps a line passes over it and under the next one. */
  private placeIn(parent: Sprite, onGround: boolean, target?: FightWarriorView, source?: FightWarriorView): number {
    const { view, rangeType, pos } = this;
    if (parent !== view.container) return onGround ? 0 : parent.numChildren;
    if (target && rangeType) {
      const line = rangeType === EffectCmd.ENEMY_ROW ? 'row' : 'col';
      return (onGround ? getWarriorDownIndex : getWarriorLineUponIndex)(view.warriorMap, target, line, pos);
    }
    if (onGround) return getWarriorMinIndex(parent);
    if (!target) return parent.numChildren;
    if (!this.relativeWarriorId) return getWarriorMaxIndex(parent, target.warrior!.side);
    return getWarriorUponIndex(parent, target, source);
  }
}
