import { Ease, type Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

/** Turns a halo round and round, `ms` each time, for as long as it stands. */
export function turnForever(halo: Sprite, ms: number): void {
  halo.rotation = 0;
  Tween.to(halo, { rotation: 360 }, SpeedUtil.transformTime(ms), Ease.linear, () => turnForever(halo, ms));
}
