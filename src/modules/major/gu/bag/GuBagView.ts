import { BagGrid, FilterRow } from '@/component';
import type { Named } from '@/component/layout';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import { BAG_LIMIT } from '@/model/service/common/gu/GuMotherService';
import { AbstractFullPopup } from '@/view';
import { GuCardView } from '../GuCardView';
import { sortGu } from '../sortGu';
import type layout from './GuBagView.layout';

const QUALITIES = [5, 4, 3];

export interface GuBagView extends Named<typeof layout> {}

/** The cards of the gu. A tap on one raises "ITEM_CLICK". */
export class GuBagView extends AbstractFullPopup {
  private readonly pack = GameData.itemData.getItemPack(Gu.PACK);
  private readonly colors = FilterRow.ofQualities(QUALITIES);
  private readonly grid = new BagGrid({ cell: GuCardView, names: true, emptyText: '蠱囊裡沒有靈蠱' });

  override createChildren(): void {
    super.createChildren();
    this.filterBox.addChild(this.colors).on('E_SELECT', this, () => this.fill(true));
    this.gridBox.addChild(this.grid);
    this.pack.onUpdate(this, () => this.callLater(this, this.fill));
    this.fill(true);
  }

  /** `anew`: from the top, as a wave. */
  private fill(anew = false): void {
    const cards = this.pack.getItemList();
    const shown = cards.filter(({ isGu, template }) => isGu && this.colors.passes(template.color));
    this.grid.setCapacity(cards.length, ConstantTemplate.getIntValue(BAG_LIMIT));
    this.grid.setData(shown.sort(sortGu), anew);
  }
}
