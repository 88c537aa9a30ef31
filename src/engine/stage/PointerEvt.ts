import type { Sprite } from '../display/Sprite';

const TYPES = new Set([
  'mousedown',
  'mouseup',
  'mousemove',
  'mouseover',
  'mouseout',
  'mousewheel',
  'click',
  'dragstart',
  'dragmove',
  'dragend',
]);

/** Whoever listens to one of these wants to be found under the pointer. */
export function isPointerEvent(type: string): boolean {
  return TYPES.has(type);
}

/** What a listener for the pointer gets. The event goes on to the parents until someone stops it. */
export class PointerEvt {
  currentTarget: Sprite;
  stopped = false;

  constructor(
    readonly type: string,
    /** The topmost sprite that the event is for. */
    readonly target: Sprite,
    readonly stageX: number,
    readonly stageY: number,
    /** Of the wheel: pixels to scroll by. */
    readonly delta = 0,
  ) {
    this.currentTarget = target;
  }

  stopPropagation(): void {
    this.stopped = true;
  }
}
