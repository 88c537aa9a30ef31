/*
 * Shows the bag of soul equipment as a grid that can be narrowed by slot and by set. Both filters
 * and each update of the pack lead to fill, which reads the pack afresh, so no list is kept in
 * between. The first fill is left to the caller, who can ask for the wave. Above the grid a wheel
 * turns, scaled to the height of the stage.
 */
import { BagGrid, FilterRow, RoundMark, Sparkles, turnForever } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { ItemPackTemplate } from '@/conf/item/ItemPackTemplate';
import { drawPicture, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { AbstractFullPopup } from '@/view';
import { SOUL_BAG } from './features';
import type layout from './SoulEquipBagView.layout';
import { SoulItemView } from './SoulItemView';
import { SuitComboBox } from './SuitComboBox';
import { BAG, itemListSort, NOTHING_HERE } from './souls';

/**
 * The categories of the four slots, in the order of the marks in the filter row. An item passes by
 * its template's category.
 */
const SLOT_CATEGORIES = [1501, 1502, 1503, 1504];
/** The wheel over the altar is as large as the stage lets it. */
const WHEEL = { size: 300, least: 0.6, growth: 0.4, turnMs: 60_000 };

export interface SoulEquipBagView extends Named<typeof layout> {}

/** The soul equipment that nobody wears, by slot and by set. */
export class SoulEquipBagView extends AbstractFullPopup {
  readonly featureId = SOUL_BAG;
  private readonly pack = GameData.itemData.getItemPack(BAG);
  private readonly suits = new SuitComboBox(() => this.filter());
  private readonly slots = new FilterRow(
    SLOT_CATEGORIES.map(
      (id) => new RoundMark(id, 'featureRound', GameConfig.getItemCategoryTemplate(id)?.name ?? '', 'elementAll'),
    ),
  );
  private readonly grid = new BagGrid<Item>({
    cell: SoulItemView,
    names: true,
    emptyText: NOTHING_HERE,
    redDot: ({ template }) => template.available,
  });

  private readonly wheel = new Sprite();

  override createChildren(): void {
    super.createChildren();
    this.filterBox.addChild(this.slots).on('E_SELECT', this, this.filter);
    this.comboBox.addChild(this.suits);
    this.gridBox.addChild(this.grid);
    // Put off with callLater and called without an argument, so an update refills the grid without
    // the wave.
    this.pack.onUpdate(this, () => this.callLater(this, this.fill));
    this.lightAltar();
  }

  override layout(): void {
    super.layout();
    const { least, growth } = WHEEL;
    // A heightShare of 0 gives 0.6, one of 0.5 gives 0.8, and one of 1 the full size.
    this.wheel.scale(least + growth * ClientConfig.heightShare);
  }

  /** `anew`: from the top, as a wave. */
  fill(anew = false): void {
    const items = this.pack.getItemList();
    // An item has to pass both filters.
    const shown = items.filter((item) => this.slots.passes(item.template.category) && this.suits.passes(item));
    // Counts the whole pack, not what the filters leave: with 40 pieces of which 5 are shown, 40
    // are still reported.
    this.grid.setCapacity(items.length, ItemPackTemplate.getItemPackSizeLimit(BAG));
    // The filter has made a new array, so sorting in place leaves the pack's own list alone.
    this.grid.setData(shown.sort(itemListSort), anew);
  }

  /** Another slot or set is there at once, from its top. */
  private filter(): void {
    this.fill();
    // Comes after the fill, so that it acts on the new rows. A plain update of the pack does not
    // scroll.
    this.grid.list.scrollTo(0);
  }

  private lightAltar(): void {
    const { size, turnMs } = WHEEL;
    const { wheel } = this;
    this.wheelBox.addChild(wheel);
    // Drawn from -150 to 150 both ways, so the wheel turns and scales about its middle, which lies
    // on the empty wheelBox.
    drawPicture(wheel.graphics, 'ui/bg/soul_wheel.png', -size / 2, -size / 2, size, size);
    turnForever(wheel, turnMs);
    // Added to the box and not to the wheel, so the sparkles neither turn nor scale with it.
    this.wheelBox.addChild(Sparkles.shop({ x: -270, y: -90, width: 540, height: 180, number: 18 }));
  }
}
