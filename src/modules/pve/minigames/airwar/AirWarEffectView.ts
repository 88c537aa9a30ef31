import { EffectView } from '@/component';
import type { AirwarEffectTemplate } from '@/conf/festival/AirwarEffectTemplate';
import { Sprite } from '@/engine';
import type { AirWarEnemyView } from './AirWarEnemyView';

/** A skill at work, or one of its waves. */
export class AirWarEffectView extends Sprite {
  effectTemplate!: AirwarEffectTemplate;
  /** It rises through the sky, and begins again and again until it has left. */
  isWave = false;
  /** It acts from this time of the flight on. */
  startTime = 0;
  /** Null once it has played out. */
  effectView: EffectView | null = null;
  /** Whom it has hurt already. */
  readonly enemyList: AirWarEnemyView[] = [];

  play(): void {
    const { skill, scale } = this.effectTemplate;
    this.scale(scale);
    this.effectView = this.addChild(EffectView.create());
    this.effectView.setData(skill, true, this.isWave, null, null, () => (this.effectView = null));
  }
}
