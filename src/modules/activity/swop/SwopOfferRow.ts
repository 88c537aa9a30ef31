import { ItemView, RecordRow } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import type layout from './SwopOfferRow.layout';

interface Offer {
  item: AwardItem;
  held: number;
}

export interface SwopOfferRow extends Named<typeof layout> {}

/** A blessing that the player may offer. Raises "E_CLAN_HELP" and "E_WORLD_HELP" with its id, also when he can't spare it. */
export class SwopOfferRow extends RecordRow<number, Offer, 'clan' | 'world'> {
  protected override readonly events = { clan: 'E_CLAN_HELP', world: 'E_WORLD_HELP' };
  private readonly itemView = new ItemView(76, 68);

  constructor() {
    super();
    this.createView('SwopOfferRow');
    this.itemBox.addChild(this.itemView).showNum = false;
    this.clanBtn.on('click', null, () => this.raise('clan'));
    this.worldBtn.on('click', null, () => this.raise('world'));
  }

  protected describe(id: number): Offer {
    return { item: AwardItem.createBy(id, 1), held: GameData.itemData.getItemNum(id) };
  }

  protected override alsoFollows(id: number) {
    return [GameData.itemData.getDefaultItem(id)];
  }

  protected draw({ item, held }: Offer): void {
    const canSpare = held > 1;
    this.itemView.dataSource = item;
    this.itemView.alpha = canSpare ? 1 : 0.5;
    this.nameLabel.text = item.getTemplate().name;
    this.noteLabel.text = canSpare ? `持有${held}個` : '您沒有多餘的';
    this.clanBtn.skin = skinUrl(canSpare ? 'buttonSmallSecondary' : 'buttonSmallDisabled');
    this.worldBtn.skin = skinUrl(canSpare ? 'buttonSmall' : 'buttonSmallDisabled');
  }
}
