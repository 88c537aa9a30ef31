import { AbstractFullTabPopup } from '@/view';

/** The clan's own record: who is in it, and where it stands among the others. */
export class ClanHallView extends AbstractFullTabPopup {
  readonly featureId = 700101;
}
