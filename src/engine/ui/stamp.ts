import type { Sprite } from '../display/Sprite';
import { Ease } from '../time/Ease';
import { Tween } from '../time/Tween';

const FROM = 1.12;
const MS = 140;

/** The answer to a press: what is pressed comes down on the page like a seal. It ends by itself, however the press ends. */
export function stamp(sprite: Sprite): void {
  sprite.zoom = FROM;
  Tween.to(sprite, { zoom: 1 }, MS, Ease.backOut);
}
