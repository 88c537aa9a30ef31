import { NamePopup } from '@/component';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { JADE } from '@/conf/goods';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import type { Clan } from '@/model/meta/clan/Clan';

/** The constant that tells the price in jade. */
const PRICE = 1805;

/** A new name for the clan. */
export class ClanRenameView extends NamePopup {
  constructor(readonly clan: Clan) {
    super({
      caption: '舊仙盟名',
      oldName: clan.name,
      prompt: '請輸入新的仙盟名稱',
      free: '本次免費',
      price: clan.changeNameCount > 0 ? null : ConsumeItem.createBy(JADE, ConstantTemplate.getIntValue(PRICE)),
    });
  }
}
