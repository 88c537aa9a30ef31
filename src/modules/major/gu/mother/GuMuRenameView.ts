import { NamePopup } from '@/component';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { JADE } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import type { GuMu } from '@/model/meta/gu/GuMu';

const PRICE = 7004;

/** A new name for the gu mother. Her first one is free. */
export class GuMuRenameView extends NamePopup {
  constructor(readonly guMu: GuMu) {
    super({
      caption: '舊名稱',
      oldName: guMu.name,
      prompt: '請輸入新的名稱',
      free: '首次免費',
      price: guMu.changeNameCount > 0 ? ConsumeItem.createBy(JADE, ConstantTemplate.getIntValue(PRICE)) : null,
    });
  }
}
