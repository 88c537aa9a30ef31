/*
 * Offers the partners who can go into a slot as a grid with a single pick, narrowed by an element
 * filter. `draw` reads them from the game data when the children are made, at each change of the
 * filter and when the mediator asks for it. The view sends nothing itself: `grid` and `trough` are
 * readable from outside for the mediator, which acts on the pick.
 */
import { FilterRow, PickGrid, WarriorView } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { ResonateTrough } from '@/model/meta/warrior/ResonateTrough';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { AbstractPopup } from '@/view';
import type layout from './ResonateTroughSelectView.layout';

export interface ResonateTroughSelectView extends Named<typeof layout> {}

/** The partners of whom one goes into a free slot. */
export class ResonateTroughSelectView extends AbstractPopup {
  readonly grid = new PickGrid<Warrior>({
    single: true,
    names: true,
    notes: true,
    columns: 4,
    cell: WarriorView,
    emptyText: '沒有可以上陣的夥伴',
  });
  private readonly filter = FilterRow.ofElements();

  constructor(readonly trough: ResonateTrough) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.filterBox.addChild(this.filter).centerX = 0;
    this.gridBox.addChild(this.grid);
    this.filter.on('E_SELECT', this, this.draw);
    this.draw();
  }

  draw(): void {
    // In the note, a hero with cultivation level 0 reads 修煉1.
    const entries = GameData.resonateTroughData.getNotFormWarriorList().map((item) => ({
      key: item.templateId,
      item,
      note: `天賦${item.getTalentLevel()} 修煉${item.getFosterLevel() + 1}`,
    }));
    this.grid.setData(entries, true, ({ item }) => this.filter.passes(item.getElementType()));
  }
}
