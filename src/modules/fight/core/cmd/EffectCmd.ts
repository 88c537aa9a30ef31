import { EffectView } from '@/component';
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import type { EffectTemplate } from '@/conf/template/EffectTemplate';
import { Point, type Sprite } from '@/engine';
import { EffectContext, ORDER_USUAL } from '../EffectContext';
import { placeOver, placeUpon } from '../effectPlace';
import { AbstractCmd } from './AbstractCmd';

/** A clip plays over a fighter, with him, or at a place of the field. */
export class EffectCmd extends AbstractCmd {
  static readonly ENEMY_ROW = 1;
  static readonly ENEMY_COLUMN = 2;

  template: EffectTemplate | null = null;
  /** The battlefield, or the fighter whom it follows. */
  parent: Sprite | null = null;
  /** The fighter who casts it, and the clone in his place. */
  source = 0;
  cloneId = 0;
  /** Its place is counted from that fighter. */
  relativeWarriorId = 0;
  mainWarriorId = 0;
  /** The cell it plays on; -1: none. */
  pos = -1;
  flip = false;
  /** It plays on as long as a team skill. */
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
    const effect = EffectView.create().setData(template.id, false, this.isHeji);
    const fighter = view.warriorMap[this.relativeWarriorId || this.mainWarriorId || this.source] ?? null;
    const isRelative = parent === view.container && (this.relativeWarriorId || this.mainWarriorId) > 0;
    const at = isRelative ? (fighter?.standPoint ?? fighter) : null;
    const { x, y } = at ?? new Point();
    effect.pos(x + this.x, y + this.y);
    if (this.flip) effect.scaleX = -1;
    if (isRelative) parent.addChildAt(effect, this.placeIn(parent, fighter));
    else parent.addChild(effect);
    view.effectList.push(new EffectContext(effect, this.rangeType || ORDER_USUAL, fighter));
  }

  /** One that sweeps a line passes over it and under the next one. */
  private placeIn(parent: Sprite, fighter: FightWarriorView | null): number {
    if (!fighter || fighter.parent !== parent) return parent.numChildren;
    if (!this.rangeType) return placeUpon(parent, fighter, null);
    const line = this.rangeType === EffectCmd.ENEMY_ROW ? 'row' : 'col';
    return placeOver(parent, this.view.warriorMap, fighter, line);
  }

  override recover(): void {
    super.recover();
    this.template = this.parent = null;
    this.source = this.cloneId = this.relativeWarriorId = this.mainWarriorId = this.rangeType = this.x = this.y = 0;
    this.pos = -1;
    this.flip = this.isHeji = this.shown = false;
  }
}
