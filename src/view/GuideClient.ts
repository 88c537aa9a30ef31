import type { Rect, Sprite } from '@/engine';

/** A view that can show where to tap in some steps of the guides. */
export interface GuideClient {
  /** Ids of the steps that it may have a target for. */
  getGuideList(): number[];
  /** What to tap, or null while that would lead nowhere. What lies over it may go at any time, and doesn't count. */
  getGuideTarget(id: number): Sprite | null;
  /** The place of a target that is no sprite of its own, on the stage. */
  getGuideRect(id: number): Rect | null;
}
