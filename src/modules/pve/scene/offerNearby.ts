import { TipsView } from '@/core/ui';
import type { PveSceneView } from './PveSceneView';

interface Nearby<Thing> {
  /** What the hero has come to. */
  thing: Thing | undefined;
  show(thing: Thing): void;
  /** Tells that he has gone away from it, until he is back. */
  left: string;
}

/** Offers what can be done where the hero stands, and takes it back when he leaves. */
export function offerNearby<Thing>(
  view: PveSceneView,
  offer: 'circleTreasureView' | 'festivalWalkView',
  { thing, show, left }: Nearby<Thing>,
): void {
  if (thing) {
    TipsView.takeBackBlackAlert(left);
    show(thing);
  } else if (view[offer]) {
    TipsView.showBlackAlert(left);
    view.closeOffer(offer);
  }
}
