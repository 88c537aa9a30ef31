import { AttrRows, attrLines, ItemViewWithNameV_104_96, ResultPopup } from '@/component';
import { Facade } from '@/core/mvc';
import { Item } from '@/model/meta/item/Item';
import { GameApp } from '@/view';
import { beforeAndAfter } from '../beforeAndAfter';
import { ResultMediator } from '../ResultMediator';

declare module '@/core/mvc' {
  interface Notifications {
    EQUIP_FORGE_RESULT_CLOSE: undefined;
  }
}

/** A piece before and after its forging. */
export class EquipForgeResultView extends ResultPopup {
  static get instance(): EquipForgeResultView | null {
    return Facade.getMediator(EquipForgeResultViewMediator)?.view ?? null;
  }

  /** Takes the templates of the two pieces. */
  static alert(from: number, to: number): void {
    EquipForgeResultView.clear();
    const view = new EquipForgeResultView(Item.createBy(from, 1), Item.createBy(to, 1));
    Facade.registerMediator(new EquipForgeResultViewMediator(GameApp.getInstance().popupLayer.addChild(view)));
  }

  static clear(): void {
    Facade.removeMediatorByType(EquipForgeResultViewMediator);
  }

  private constructor(
    private readonly before: Item,
    private readonly after: Item,
  ) {
    super({ title: '鍛造成功', handler: () => Facade.notify('EQUIP_FORGE_RESULT_CLOSE') });
  }

  override createChildren(): void {
    super.createChildren();
    const { before, after } = this;
    const [from, to] = [before, after].map(({ template }) =>
      Object.assign(new ItemViewWithNameV_104_96(), { dataSource: template }),
    );
    const rows = new AttrRows();
    rows.setData([
      { name: '戰力', value: before.getFc(), next: after.getFc() },
      ...attrLines(before.getAttributes(), after.getAttributes()),
      {
        name: '強化上限',
        value: before.getEquipTemplate().strengthenMax,
        next: after.getEquipTemplate().strengthenMax,
      },
    ]);
    this.stack(beforeAndAfter(from, to), rows);
  }
}

class EquipForgeResultViewMediator extends ResultMediator<EquipForgeResultView> {}
