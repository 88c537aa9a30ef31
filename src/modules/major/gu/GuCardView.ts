import { ItemView_104_96 } from '@/component';

/** The card of a gu. There is never more than one in a cell. */
export class GuCardView extends ItemView_104_96 {
  override showNum = false;
}
