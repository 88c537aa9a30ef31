import type { EventNode } from './EventNode';

/** Sends a view's event to the view itself and on to each display ancestor, so that its mediator hears it. */
export class Dispatcher {
  static dispatch(target: EventNode, type: string, ...data: any[]): void {
    let node: any = target;
    while (node) {
      // The way up is read first: a listener may take the target off the stage.
      const parent = node.parent;
      node.event(type, data);
      node = parent;
    }
  }
}
