import { CommonGifts } from './CommonGifts';

/** Permits, whose goals bring awards. Its codes begin at 46501. */
export abstract class CommonPermits extends CommonGifts {
  checkPermitTips(): void {}
}
