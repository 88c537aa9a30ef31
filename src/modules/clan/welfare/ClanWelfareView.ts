import { AbstractFullTabPopup } from '@/view';

/** What a clan gives its members. */
export class ClanWelfareView extends AbstractFullTabPopup {
  readonly featureId = 700103;
}
