import {
  AwardStrip,
  describeWeaponItem,
  FilterRow,
  hover,
  PickGrid,
  QualityBanner,
  WeaponItemView_104_96,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { AwardItem } from '@/conf/item/AwardItem';
import { Image, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { splitWeapons } from '@/model/meta/weapon/splitWeapons';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { PACK, QUALITIES } from '../weapons';
import type layout from './WarriorWeaponResolveView.layout';

const PICTURE = 0.74;
const HINT = ['還原神兵至當前品質1星', '同時返還升星消耗的<#r>全部神兵、材料<#n>等資源'].join('<br>');

/** Those of one name lie side by side. */
const byName = (a: Item, b: Item) => b.template.color - a.template.color || a.templateId - b.templateId || a.id - b.id;

export interface WarriorWeaponResolveView extends Named<typeof layout> {}

/** Takes a weapon back to its first star, and gives back all that its stars have cost. */
export class WarriorWeaponResolveView extends View {
  private readonly pack = GameData.itemData.getItemPack(PACK);
  private readonly qualities = FilterRow.ofQualities(QUALITIES);
  private readonly picture = Object.assign(new Image(), { anchorX: 0.5, anchorY: 0.5 });
  private readonly banner = new QualityBanner();
  private readonly awardList = new AwardStrip(88);
  private readonly grid = new PickGrid<Item>({
    cell: WeaponItemView_104_96,
    names: true,
    single: true,
    emptyText: '沒有可還原的神兵',
  });

  override createChildren(): void {
    this.createView('WarriorWeaponResolveView');
    const { grid, awardBox, awardList } = this;
    this.filterBox.addChild(this.qualities).on('E_SELECT', this, () => this.refresh(true));
    this.gridBox.addChild(grid).on('PICK_CHANGE', this, this.draw);
    this.showBox.addChild(this.picture).scale(PICTURE);
    hover(this.picture, { x: 0, y: 16, ms: 4800 });
    this.bannerBox.addChild(this.banner);
    awardBox.addChild(awardList).width = awardBox.width;
    writeIn(this.textView, HINT, { on: 'dark', size: 21, align: 'center' });
    this.pack.onUpdate(this, () => this.callLater(this, this.refresh));
    this.refresh(true);
    this.draw();
  }

  get selectItem(): Item | null {
    return this.grid.pickedInSight;
  }

  refresh(anew = false): void {
    const items = this.pack.getItemList().filter((item) => (item.getInstance(Weapon)?.star ?? 1) > 1);
    const entries = items.sort(byName).map((item) => ({ key: item.id, item }));
    this.grid.setData(entries, anew, ({ item }) => this.qualities.passes(item.template.color));
    this.draw();
  }

  private draw(): void {
    const { selectItem: item, picture } = this;
    const consumed = item?.getInstance(Weapon)?.upgradeStarConsume ?? [];
    const awards = consumed.map(({ templateId, num }) => AwardItem.createBy(templateId, num));
    picture.skin = AssetsUtil.getWeaponUrl(item?.template.icon ?? '');
    this.banner.setData(item && { ...describeWeaponItem(item), stars: undefined });
    this.awardList.setAwards(splitWeapons(awards.filter((award) => award.getTemplate())));
    this.textView.visible = !item;
    this.btnResolve.disabled = !item;
  }
}
