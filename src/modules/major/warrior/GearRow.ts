import { attrText, dressButton, ItemView, RecordRow, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import type layout from './GearRow.layout';

/** A piece that could take the place of the worn one. */
export interface GearOffer {
  item: Item;
  worn: Item | null;
}

/** What else could be worn there. Until a choice has its answer, what is worn can be chosen again. */
export function offersFor(worn: Item | null, fitting: readonly Item[]): GearOffer[] {
  const offers = fitting.filter((item) => item !== worn);
  if (worn && Service.isChoosing) {
    // Among the free ones, where it will lie once the other is worn: then no row moves with the answer.
    const next = offers.findIndex((item) => item.pos > 0 || item.getFc() < worn.getFc());
    offers.splice(next < 0 ? offers.length : next, 0, worn);
  }
  return offers.map((item) => ({ item, worn }));
}

export interface GearRow extends Named<typeof layout> {}

/** A piece compared with the one that is worn. Its button raises "EQUIP" with the piece. */
export class GearRow extends RecordRow<GearOffer, GearOffer, 'wear'> {
  protected override readonly events = { wear: 'EQUIP' };

  constructor(private readonly cell = new ItemView(92, 84)) {
    super();
    this.createView('GearRow');
    cell.showNum = false;
    this.itemBox.addChild(cell);
    this.wearBtn.on('click', this, () => this.raise('wear'));
  }

  protected describe(offer: GearOffer): GearOffer {
    return offer;
  }

  protected override payloadOf({ item }: GearOffer): Item {
    return item;
  }

  protected draw({ item, worn }: GearOffer): void {
    const { template } = item;
    const change = item.getFc() - (worn?.getFc() ?? 0);
    const trend = change > 0 ? `　<#g>▲ ${change}<#n>` : change < 0 ? `　<#r>▼ ${-change}<#n>` : '';
    const wearer = item.pos ? GameData.warriorData.getWarrior(item.pos)?.getFormTemplate().name : '';
    this.cell.dataSource = item;
    writeIn(this.nameBox, template.name, { font: 'title', size: 26, color: template.getHexColorInBright() });
    writeIn(this.attrBox, wearer ? `<#o>${wearer}<#n> 穿戴中` : attrText(this.attributesOf(item)), { size: 21 });
    writeIn(this.powerBox, `戰力 <#c>${item.getFc()}<#n>${trend}`, { size: 21, color: onPaper.soft });
    dressButton(this.wearBtn, { label: worn ? '替換' : '穿戴', kind: change > 0 ? 'primary' : 'secondary' });
  }

  protected attributesOf(item: Item): object {
    return item.getAttributes();
  }
}
