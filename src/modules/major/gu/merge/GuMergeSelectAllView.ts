import { PickGrid, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { CheckBox } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { Gu } from '@/model/meta/gu/Gu';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopup } from '@/view';
import { GuCardView } from '../GuCardView';
import { sortGu } from '../sortGu';
import type layout from './GuMergeSelectAllView.layout';
import { freeCards } from './GuMergeView';

/** Precious ones are only ticked one by one. */
const COLORS = [3, 4];
const CHECK_STEP = 180;

export interface GuMergeSelectAllView extends Named<typeof layout> {}

/** The player ticks any number of cards, which are melted quality by quality. */
export class GuMergeSelectAllView extends AbstractPopup {
  readonly grid = new PickGrid({ cell: GuCardView, names: true, emptyText: '沒有可融煉的蠱' });
  private readonly checks = new Map<number, CheckBox>();

  constructor() {
    super(true);
  }

  /** In the order in which they were ticked. */
  get mergeItemList(): Item[] {
    return this.grid.pickedItems;
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid).on('PICK_CHANGE', this, this.drawPicked);
    for (const color of COLORS) this.addCheck(color);
    GameData.itemData.getItemPack(Gu.PACK).onUpdate(this, this.setMerged);
    this.fill(true);
  }

  /** Lists what is left and what has come. */
  setMerged(): void {
    this.fill(false);
  }

  private fill(anew: boolean): void {
    this.grid.setData(
      freeCards()
        .sort(sortGu)
        .map((item) => ({ key: item.id, item })),
      anew,
    );
    this.drawPicked();
  }

  private addCheck(color: number): void {
    const check = this.colorBox.addChild(new CheckBox(skinUrl('check'), `全選${ColorTemplate.getName(color)}色`));
    const labelColors = ColorTemplate.getHexColorInBright(color);
    Object.assign(check, { name: `color${color}`, selectedSkin: skinUrl('checkOn'), labelSize: 22, labelColors });
    check.x = this.checks.size * CHECK_STEP;
    this.checks.set(color, check);
    check.on('click', this, () => {
      this.grid.pickAll(ofColor(color), !this.grid.areAllPicked(ofColor(color)));
      this.callLater(this, this.drawPicked);
    });
  }

  private drawPicked(): void {
    for (const [color, check] of this.checks) check.selected = this.grid.areAllPicked(ofColor(color));
    writeIn(this.countBox, `已選 <#c>${this.mergeItemList.length}<#n> 隻`, { size: 25 });
  }
}

const ofColor =
  (color: number) =>
  ({ item }: { item: Item }) =>
    item.template.color === color;
