import type { Named } from '@/component/layout';
import { ItemPathViewItem } from '@/component/path/ItemPathViewItem';
import { GameConfig } from '@/conf/GameConfig';
import { ItemPath } from '@/model/meta/item/ItemPath';
import { AbstractPopup } from '@/view';
import { GuardView } from '../GuardView';
import type layout from './ClanGuardPathView.layout';

export interface ClanGuardPathView extends Named<typeof layout> {}

/** Where copies of a beast come from. Its lines raise "E_PATH". */
export class ClanGuardPathView extends AbstractPopup {
  constructor(private readonly templateId: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const kind = GameConfig.getClanGuardTemplate(this.templateId)!;
    this.cell.addChild(new GuardView()).dataSource = kind;
    this.pathList.itemRender = ItemPathViewItem;
    this.pathList.array = ItemPath.createList(kind.path);
  }
}
