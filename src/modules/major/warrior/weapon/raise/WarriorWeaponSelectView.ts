import { dressTitle, PickGrid, WeaponItemView_104_96, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { TipsView } from '@/core/ui';
import type { Item } from '@/model/meta/item/Item';
import { Weapon } from '@/model/meta/weapon/Weapon';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './WarriorWeaponSelectView.layout';

interface Request {
  /** Only weapons of one name fit. */
  sameName: boolean;
  color: number;
  chosen: number[];
  select: (ids: number[]) => void;
}

export interface WarriorWeaponSelectView extends Named<typeof layout> {}

/** Which weapons go into another. */
export class WarriorWeaponSelectView extends AbstractPopup {
  private readonly grid = new PickGrid<Item>({
    cell: WeaponItemView_104_96,
    names: true,
    emptyText: '沒有可消耗的神兵',
    ask: ({ item }, pick) => this.ask(item, pick),
  });

  constructor(
    private readonly weaponArr: readonly Item[],
    private readonly maxNum: number,
    readonly request: Request,
  ) {
    super(true);
  }

  get chosen(): number[] {
    return this.grid.pickedItems.map(({ id }) => id);
  }

  override createChildren(): void {
    super.createChildren();
    const { request, weaponArr, grid } = this;
    const name = request.sameName ? '同名' : '';
    dressTitle(this, GameResource.fill('選擇消耗{0}神兵', name));
    const color = ColorTemplate.getHexColorInBright(request.color);
    writeIn(this.hintBox, GameResource.fill('僅可消耗{0}同品<{1}>1星神兵<#n>', name, color), { size: 24 });
    this.gridBox.addChild(grid).on('PICK_CHANGE', this, this.update);
    grid.setData(
      weaponArr.map((item) => ({ key: item.id, item })),
      true,
    );
    grid.pick(request.chosen);
    this.update();
  }

  /** Takes all back, or fills up with what may go: of the others no legendary ones. */
  pickAll(): void {
    const { grid, weaponArr, maxNum, request } = this;
    if (this.chosen.length) {
      grid.pick([]);
      return;
    }
    const spare = weaponArr.filter((item) => !item.lock && (request.sameName || !Weapon.isLegend(item.templateId)));
    grid.pick(spare.slice(0, maxNum).map(({ id }) => id));
    if (!request.sameName && spare.length < maxNum) TipsView.showAlert('當前非傳說神兵不足');
  }

  private ask(item: Item, pick: () => void): void {
    if (this.chosen.length >= this.maxNum) TipsView.showAlert('已達消耗上限');
    else if (item.lock) TipsView.showAlert('該神兵已鎖定，請先解鎖神兵');
    else pick();
  }

  private update(): void {
    const { length } = this.chosen;
    const color = length >= this.maxNum ? onPaper.good : onPaper.bad;
    this.oneKeyBtn.gray = !this.weaponArr.length;
    this.oneKeyBtn.label = length ? '一鍵取消' : '一鍵選擇';
    writeIn(this.countBox, `已選中<${color}>${length}/${this.maxNum}<#n>`, { align: 'center' });
  }
}
