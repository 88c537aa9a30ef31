import type { FloatStep } from '@/conf/FightConstants';
import type { Sprite } from '@/engine';
import { EffectContext } from '../EffectContext';
import { FloatView } from '../FloatView';
import { AbstractCmd } from './AbstractCmd';

/** A word or a picture floats over a fighter, also after the command has ended. */
export class AnimationCmd extends AbstractCmd {
  /** How it moves. */
  info: readonly FloatStep[] = [];
  /** The picture's address, or something drawn ready. */
  child: string | Sprite = '';
  parent: Sprite | null = null;
  relativeWarriorId = 0;
  /** It floats where he stands, even while he dodges. */
  relativeWarriorStandPos = false;
  /** It floats above everybody. */
  relativeWarriorTop = false;
  x = 0;
  y = 0;
  private shown = false;

  override run(): void {
    const { view, parent, relativeWarriorId } = this;
    const fighter = view.warriorMap[relativeWarriorId];
    if (this.shown || !parent || !fighter || view.record.quickEndMode) return;
    this.shown = true;
    const float = new FloatView(this.child, this.info);
    const { x, y } = (this.relativeWarriorStandPos && fighter.standPoint) || fighter;
    float.start(x + this.x, y + this.y);
    if (this.relativeWarriorTop) parent.addChild(float);
    else parent.addChildAt(float, 0);
    view.timeline.effectList.push(new EffectContext(float));
  }

  override recover(): void {
    super.recover();
    if (!this.shown && typeof this.child !== 'string') this.child.destroy();
    this.info = [];
    this.child = '';
    this.parent = null;
    this.relativeWarriorId = this.x = this.y = 0;
    this.relativeWarriorStandPos = this.relativeWarriorTop = this.shown = false;
  }
}
