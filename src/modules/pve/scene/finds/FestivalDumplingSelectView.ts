import { PickGrid } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Item } from '@/model/meta/item/Item';
import type { ItemPack } from '@/model/meta/item/ItemPack';
import { DUMPLING_KIND } from '@/model/service/activity/festival/FestivalDumplingService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FestivalDumplingSelectView.layout';

export interface FestivalDumplingSelectView extends Named<typeof layout> {}

/** The dumplings of the bag, of which a guest gets one. */
export class FestivalDumplingSelectView extends AbstractPopup {
  private readonly grid = new PickGrid({ single: true, names: true, emptyText: '還沒有包好的餃子' });

  constructor(readonly pointId: number) {
    super(true);
  }

  get selectItem(): Item | null {
    return this.grid.pickedItems[0] ?? null;
  }

  override createChildren(): void {
    super.createChildren();
    const { name, assets, scene } = GameConfig.getPvePointTemplate(this.pointId)!;
    this.place.skin = `map/view/${scene}_wide.jpg`;
    this.guest.skin = AssetsUtil.getBigHeadUrl(assets);
    this.guestLabel.text = GameResource.fill('挑一份餃子，送給{0}', name);
    this.gridBox.addChild(this.grid);
  }

  setData(pack: ItemPack): void {
    pack.onUpdate(this, () => this.draw(pack));
    this.draw(pack);
  }

  private draw(pack: ItemPack): void {
    const dumplings = pack.getItemListByCategory(DUMPLING_KIND);
    this.grid.setData(dumplings.map((item) => ({ key: item.templateId, item })));
    this.okBtn.skin = skinUrl(dumplings.length ? 'buttonPrimary' : 'buttonDisabled');
    if (!this.selectItem && dumplings.length) this.grid.pick([dumplings[0].templateId]);
  }
}
