import { ChooseAwardView } from '@/component';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';

/** A pack of which the player chooses one award, and with some packs how many he opens. */
export class GiftFreeView extends ChooseAwardView {
  /** The template of the award that was chosen last, in whichever pack. */
  static selectId = 0;

  constructor(private readonly pack: Item) {
    const template = pack.getTemplate();
    const { awards, batch, name } = template;
    super({
      awards,
      title: '自選禮包',
      hint: `<${template.getHexColorInBright()}>${TextUtil.escape(name)}<#n>：可從以下獎勵中任選<#g>1<#n>種`,
      first: awards.findLastIndex(({ id }) => id === GiftFreeView.selectId),
      names: true,
      maxCount: batch ? pack.num : undefined,
      confirmLabel: '使用',
    });
  }

  /** The pack as it lies in the bag now. */
  get item(): Item {
    return GameData.itemData.getItemById(this.pack.id) ?? this.pack;
  }

  /** How many packs may still be opened. */
  get useMax(): number {
    return GameData.itemData.getItemById(this.pack.id)?.num ?? 0;
  }
}
