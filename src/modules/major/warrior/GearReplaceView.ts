import { attrText, fitToRows, ItemView_104_96, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopup } from '@/view';
import { GearRow, offersFor } from './GearRow';
import type { gearReplacePopup } from './layoutParts';

const FULL_HEIGHT = 960;

export interface GearReplaceView extends Named<ReturnType<typeof gearReplacePopup>> {}

/** What is worn in a place, and all that could be worn there instead. */
export abstract class GearReplaceView extends AbstractPopup {
  private readonly itemView = new ItemView_104_96();

  /** `packs`: free pieces come before those that others wear. */
  constructor(private readonly packs: readonly number[]) {
    super(true);
  }

  abstract get worn(): Item | null;
  /** What stands in place of the name while nothing is worn. */
  protected abstract get place(): string;
  protected abstract get emptyText(): string;
  protected abstract fits(item: Item): boolean;

  override createChildren(): void {
    super.createChildren();
    this.itemBox.addChild(this.itemView).showCell = true;
    this.pieceList.itemRender = GearRow;
    for (const pack of GameData.itemData.getItemPacks(this.packs))
      pack.onUpdate(this, () => this.callLater(this, this.draw));
    this.draw();
  }

  private draw(): void {
    const { worn } = this;
    const fitting = GameData.itemData.getItemPacks(this.packs).flatMap((pack) =>
      pack
        .getItemList()
        .filter((item) => this.fits(item))
        .sort((a, b) => b.getFc() - a.getFc()),
    );
    const offers = offersFor(worn, fitting);
    this.itemView.dataSource = worn;
    writeIn(this.nameBox, worn?.template.name ?? this.place, {
      font: 'title',
      size: 28,
      color: worn?.template.getHexColorInBright(),
    });
    const text = worn ? attrText(worn.getAttributes()) : this.emptyText;
    writeIn(this.attrBox, text, { size: 21, color: onPaper.soft, wraps: true });
    this.unequipBtn.visible = !!worn;
    this.pieceList.array = offers;
    fitToRows(this, this.pieceList, FULL_HEIGHT);
    this.nothingView.visible = !offers.length;
  }
}
