import { AbstractFullTabPopup } from '@/component';

/** The clan's own record: who is in it, and where it stands among the others. */
export class ClanHallView extends AbstractFullTabPopup {
  readonly featureId = 700101;
  override readonly ground = {
    70010101: 'clan/bg/hall.jpg',
    70010102: 'clan/bg/rank.jpg',
  };
}
