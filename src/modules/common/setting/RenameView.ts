import { NamePopup } from '@/component';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { GameResource } from '@/utils/GameResource';

const RENAME_CARD = 31800001;
const FREE_UP_TO = 1201;

/** Another name for the role: once for nothing, later for a card. */
export class RenameView extends NamePopup {
  constructor() {
    const { name, level, simpleData } = GameData.profile;
    const freeLevel = ConstantTemplate.getIntValue(FREE_UP_TO);
    // At exactly that level it is still free.
    const isFree = !simpleData.renamed && level <= freeLevel;
    super({
      title: '改名',
      caption: '舊暱稱',
      oldName: name,
      prompt: '輸入新名字',
      label: isFree ? '免費改名' : '改名',
      price: isFree ? null : ConsumeItem.createBy(RENAME_CARD, 1),
      free: GameResource.fill('{0}前可免費改名1次', GameUtil.getShowLevel(freeLevel)),
    });
  }
}
