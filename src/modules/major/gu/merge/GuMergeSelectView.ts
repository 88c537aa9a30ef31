import { FilterRow, PickGrid, RoundMark } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import type { GuMergeChoice } from '@/model/meta/gu/GuMerge';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopup } from '@/view';
import { GuCardView } from '../GuCardView';
import { sortGu } from '../sortGu';
import { PLACES } from './fastPick';
import type layout from './GuMergeSelectView.layout';

const typeOf = ({ template }: Item) => GameConfig.getGuTemplate(template.target)?.type ?? 0;

export interface GuMergeSelectView extends Named<typeof layout> {}

/** The player picks up to three cards for the furnace. What he has locked stays out. */
export class GuMergeSelectView extends AbstractPopup {
  readonly grid = new PickGrid({
    cell: GuCardView,
    names: true,
    emptyText: '蠱囊裡沒有靈蠱',
    ask: (_, pick) => {
      if (this.grid.picked.length < PLACES) pick();
      else TipsView.showAlert('最多放入三隻靈蠱');
    },
  });
  private readonly types = new FilterRow(
    GameConfig.getSheetList('guType', 'id').map(
      ({ id, name }) => new RoundMark(id, 'featureRound', name, 'elementAll'),
    ),
  );

  constructor(private readonly choice: GuMergeChoice) {
    super(true);
  }

  get itemIds(): number[] {
    return this.grid.pickedItems.map(({ id }) => id);
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid).on('PICK_CHANGE', this, this.drawCount);
    this.filterBox.addChild(this.types).on('E_SELECT', this, () => this.fill(true));
    GameData.itemData.getItemPack(Gu.PACK).onUpdate(this, () => this.fill(false));
    this.fill(true);
    this.grid.pick(this.choice.itemIds);
    this.drawCount();
  }

  private fill(anew: boolean): void {
    const cards = GameData.itemData
      .getItemPack(Gu.PACK)
      .getItemList()
      .filter(({ isGu }) => isGu);
    const entries = cards.sort(sortGu).map((item) => ({ key: item.id, item, barred: item.lock }));
    this.grid.setData(entries, anew, ({ item }) => this.types.passes(typeOf(item)));
  }

  private drawCount(): void {
    this.countLabel.text = `已選 ${this.grid.picked.length}/${PLACES}`;
  }
}
