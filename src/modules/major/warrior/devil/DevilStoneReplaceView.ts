import { attrText, ItemView_104_96, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { type GearOffer, GearRow } from '../GearRow';
import type layout from './DevilStoneReplaceView.layout';

/** Free stones come before those that others wear. */
const PACKS = [9, 10];

export interface DevilStoneReplaceView extends Named<typeof layout> {}

/** All stones that a slot could take. */
export class DevilStoneReplaceView extends AbstractPopup {
  private readonly itemView = new ItemView_104_96();

  constructor(readonly slot: WarriorDevilStone) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.itemBox.addChild(this.itemView).showCell = true;
    this.stoneList.itemRender = GearRow;
    for (const pack of GameData.itemData.getItemPacks(PACKS))
      pack.onUpdate(this, () => this.callLater(this, this.draw));
    this.draw();
  }

  private draw(): void {
    const { pos, warrior, item: worn } = this.slot;
    const offers = GameData.itemData.getItemPacks(PACKS).flatMap((pack) =>
      pack
        .getItemList()
        .filter((item) => item.template.isDevilStone && item !== worn)
        .sort((a, b) => b.getFc() - a.getFc())
        .map((item): GearOffer => ({ item, worn })),
    );
    const place = GameResource.getResource('{0}的第{1}格', warrior.getFormTemplate().name, pos);
    this.itemView.dataSource = worn;
    writeIn(this.nameBox, worn?.template.name ?? place, {
      ...{ font: 'title', size: 28 },
      color: worn?.template.getHexColorInBright(),
    });
    const text = worn ? attrText(worn.getAttributes()) : '這一格還空著';
    writeIn(this.attrBox, text, { size: 21, color: onPaper.soft, wraps: true });
    this.unequipBtn.visible = !!worn;
    this.stoneList.array = offers;
    this.nothingView.visible = !offers.length;
  }
}
