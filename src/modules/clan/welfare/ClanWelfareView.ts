import { AbstractFullTabPopup } from '@/component';

/** What a clan gives its members. */
export class ClanWelfareView extends AbstractFullTabPopup {
  readonly featureId = 700103;
}
