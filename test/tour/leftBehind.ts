import { Facade, Mediator, Service } from '@/core/mvc';
import { clock, EventNode, Sprite, Stage, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { HideFlag } from '@/model/meta/UIStatus';
import { DateUtil } from '@/utils/DateUtil';

/** A timer or a listener, as the clock, `DateUtil` and all that raises events keep them. */
interface Call {
  caller: unknown;
  fn: Function;
  owner?: unknown;
  off?: boolean;
}

/** What goes on in the game besides its screens. */
export interface Census {
  /** Each with the name of what it hangs on. */
  calls: Map<Call, string>;
  tweens: number;
  locks: string[];
}

export function takeCensus(): Census {
  const calls = new Map<Call, string>();
  const seen = new Set<unknown>();
  const search = (thing: any, place: string): void => {
    if (!thing || typeof thing !== 'object' || seen.has(thing)) return;
    seen.add(thing);
    if (typeof thing.fn === 'function' && 'caller' in thing) return void (thing.off || calls.set(thing, place));
    if (thing instanceof Mediator || (thing instanceof Sprite && !thing.displayedInStage)) return;
    const own = thing instanceof EventNode ? thing.constructor.name : place;
    for (const part of partsOf(thing)) search(part, own);
  };
  for (const [name, root] of Object.entries({ clock, DateUtil, GameData, Stage })) search({ ...root }, name);
  search(Facade['notices']['listeners'], 'the notifications');
  const tweens = Tween.targets.filter((target) => !(target instanceof Sprite && target.displayedInStage));
  return { calls, tweens: tweens.length, locks: locks() };
}

function partsOf(thing: object): Iterable<unknown> {
  if (thing instanceof Sprite) return [thing['listeners'], thing.children];
  if (thing instanceof Map || thing instanceof Set) return thing.values();
  return thing instanceof EventTarget || ArrayBuffer.isView(thing) ? [] : Object.values(thing);
}

function locks(): string[] {
  const { uiStatus } = GameData;
  const bits = Array.from({ length: 31 }, (_, i) => 2 ** i);
  return [
    ...[...uiStatus['locks'].keys()].map((reason) => `the lock "${reason}"`),
    ...bits.filter((bit) => uiStatus.hasPopupFlag(bit)).map((bit) => `the popup flag ${bit}`),
    ...Object.entries(uiStatus).flatMap(([name, flag]) =>
      flag instanceof HideFlag && !flag.visible ? `the hidden ${name}` : [],
    ),
  ];
}

/** All screens are closed. What has begun since the census and still goes on, without anybody who would ever end it. */
export function leftBehind(before: Census): string[] {
  const now = takeCensus();
  const calls = [...now.calls].filter(([call]) => !before.calls.has(call) && isOrphan(call));
  return [
    ...calls.map(([{ caller, fn }, place]) => `${caller?.constructor.name ?? 'nobody'}'s ${nameOf(fn)} on ${place}`),
    ...(now.tweens > before.tweens ? [`${now.tweens - before.tweens} tweens`] : []),
    ...now.locks.filter((lock) => !before.locks.includes(lock)),
  ];
}

/** Services, records and what stands on the stage live on by right. A helper belongs to the screen that it holds. */
function isOrphan({ owner, caller }: Call): boolean {
  const keeper: any = owner ?? caller;
  if (!keeper) return true;
  // The calls of what was destroyed never run, and go at the next occasion.
  if (keeper.destroyed) return false;
  if (keeper instanceof Sprite) return !keeper.displayedInStage;
  if (keeper instanceof Service || keeper instanceof EventNode || typeof keeper === 'function') return false;
  return Object.values<any>(keeper).some((part) => part?.destroyed);
}

const nameOf = (fn: Function) => fn.name || String(fn).replace(/\s+/g, ' ').slice(0, 70);
