/** Small endless movements. They rest while their sprite isn't seen, and end with it. */
import { ClientConfig } from '@/conf/ClientConfig';
import { clock, type Sprite, TICK_MS } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const ROUND = 2 * Math.PI;
const SWING_MS = 2500;
const HOVER_MS = 12_000;
/** The share of a round in which a light comes, and again that in which it goes. */
const PULSE_EDGE = 3 / 8;

/** Turns a halo round and round, `ms` each time; below 0 against the clock. */
export function turnForever(halo: Sprite, ms: number): void {
  keepMoving(halo, 'turn', (passed) => {
    halo.rotation = ((passed / SpeedUtil.transformTime(ms)) % 1) * 360;
  });
}

/** Swings what hangs from its pivot, so many degrees to each side. Coins of one string swing wider downwards: 1.6, 2.4, 3.5. */
export function swing(sprite: Sprite, degrees = 3, ms = SWING_MS): void {
  keepMoving(sprite, 'turn', (passed) => {
    sprite.rotation = degrees * Math.sin((passed / ms) * ROUND);
  });
}

/** Lets a cloud cross to the left, so many pixels a tick; below 0 to the right. Once out of the room it comes back in. */
export function drift(cloud: Sprite, pixels = 1, room = ClientConfig.width): void {
  const start = cloud.x;
  keepMoving(cloud, 'move', (passed) => {
    const width = cloud.width * Math.abs(cloud.scaleX);
    const way = room + width;
    const x = (start + width - (pixels * passed) / TICK_MS) % way;
    cloud.x = (x < 0 ? x + way : x) - width;
  });
}

export interface Hovering {
  /** How far it gets from its place. */
  x?: number;
  y?: number;
  /** How far its alpha gets from the one it has. */
  alpha?: number;
  ms?: number;
  /** The share of a round at which it begins, so that neighbours don't move as one. */
  phase?: number;
}

/** Lets something float about the place where it stands now. */
export function hover(sprite: Sprite, { x = 6, y = 6, alpha = 0, ms = HOVER_MS, phase = 0 }: Hovering = {}): void {
  const home = { x: sprite.x, y: sprite.y, alpha: sprite.alpha };
  keepMoving(sprite, 'move', (passed) => {
    const share = Math.sin((passed / ms + phase) * ROUND);
    sprite.pos(home.x + x * share, home.y + y * share);
    if (alpha) sprite.alpha = Math.min(1, home.alpha + alpha * share);
  });
}

/** Lets a light swell until it is gone, and begin anew. It grows around its pivot. */
export function pulse(light: Sprite, { grows = 0.4, ms = 6400 } = {}): void {
  const { scaleX } = light;
  keepMoving(light, 'move', (passed) => {
    const share = (passed / ms) % 1;
    light.alpha = Math.min(1, share / PULSE_EDGE, (1 - share) / PULSE_EDGE);
    light.scale(scaleX * (1 + share * grows));
  });
}

const motions = {
  turn: new WeakMap<Sprite, (ms: number) => void>(),
  move: new WeakMap<Sprite, (ms: number) => void>(),
};

/** A sprite turns in one way and moves in one way: a second call takes the place of the first. */
function keepMoving(sprite: Sprite, kind: keyof typeof motions, place: (passed: number) => void): void {
  const former = motions[kind].get(sprite);
  if (former) clock.clear(sprite, null, former);
  let passed = 0;
  const step = (ms: number) => {
    if (!sprite.isSeen) return;
    passed += ms;
    place(passed);
  };
  motions[kind].set(sprite, step);
  clock.eachFrame(sprite, null, step);
}
