import type { Callback, EventNode } from '@/engine';

/** What the layers below the views know of a display object. */
export type ViewNode = EventNode;

/** Goods with their number, as awards, prices and records have them. */
export interface Goods {
  id: number;
  num: number;
}

export interface Place {
  x: number;
  y: number;
}

export type { Callback };
