import type { FloatStep } from '@/conf/FightConstants';
import type { Sprite } from '@/engine';
import { AbstractCmd } from './AbstractCmd';

/** A word or a picture floats over a fighter. */
export class AnimationCmd extends AbstractCmd {
  /** How it moves. */
  info: readonly FloatStep[] = [];
  /** The picture or its address, or something drawn ready. */
  child: string | Sprite = '';
  parent: Sprite | null = null;
  relativeWarriorId = 0;
  /** It floats where he stands, even while he dodges. */
  relativeWarriorStandPos = false;
  /** It floats above everybody. */
  relativeWarriorTop = false;
  x = 0;
  y = 0;

  override recover(): void {
    super.recover();
    this.info = [];
    this.child = '';
    this.parent = null;
    this.relativeWarriorId = this.x = this.y = 0;
    this.relativeWarriorStandPos = this.relativeWarriorTop = false;
  }
}
