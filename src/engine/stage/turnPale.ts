import type { Sprite } from '../display/Sprite';
import { Ease } from '../time/Ease';
import { Tween } from '../time/Tween';

const PALE = 0.35;

let last: Tween | null = null;

/** The answer to a tap that doesn't count yet: what it hits is pale, and back at full strength after `ms`, when one does. */
export function turnPale(sprite: Sprite, ms: number): void {
  last?.complete();
  // A move of its own: the sprite's may all be ended while it is pale.
  const look = { strength: PALE };
  sprite.strength = PALE;
  last = Tween.to(look, { strength: 1 }, ms, Ease.cubicIn);
  last.update = () => {
    sprite.strength = look.strength;
  };
}
