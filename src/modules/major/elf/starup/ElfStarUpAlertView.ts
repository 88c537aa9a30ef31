import { AlertView } from '@/component/dialog/AlertView';
import type { AwardItem } from '@/conf/item/AwardItem';
import { AlertContext } from '@/core/ui';
import type { Callback } from '@/engine';

/** Asks before raised spirits go into another, and shows what they give back. */
export class ElfStarUpAlertView extends AlertView {
  constructor(itemArray: AwardItem[], yesHandle: Callback) {
    const question = new AlertContext('存在已升級禦靈，100%返還材料', yesHandle, null, 'center');
    super(Object.assign(question, { itemList: itemArray, contentFontSize: 26 }), true);
  }
}
