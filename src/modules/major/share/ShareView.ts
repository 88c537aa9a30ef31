import { AbstractFullTabPopup } from '@/view';
import { SHARE } from './features';

/** The frame around the pages about sharing the game. */
export class ShareView extends AbstractFullTabPopup {
  get featureId(): number {
    return SHARE;
  }
}
