import { BagGrid, dressTitle, WeaponItemView_104_96, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { WeaponGroupTemplate } from '@/conf/weapon/WeaponGroupTemplate';
import { AbstractPopup } from '@/view';
import { COMMON } from './WarriorWeaponForgeView';
import type layout from './WeaponForgePreviewView.layout';

const TEXTS = {
  common: ['普通打造預覽', '普通打造可獲得<#o>極<#n>、<#p>珍<#n>、<#b>優<#n>品神兵'],
  advanced: ['高級打造預覽', '高級打造必定獲得<#o>極<#n>、<#p>珍<#n>品神兵'],
};

export interface WeaponForgePreviewView extends Named<typeof layout> {}

/** What one way of forging may bring. */
export class WeaponForgePreviewView extends AbstractPopup {
  constructor(private readonly type: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { type } = this;
    const [name, text] = TEXTS[type === COMMON ? 'common' : 'advanced'];
    const weapons = WeaponGroupTemplate.getTemplateList(type).map((entry) => entry.getTemplate()!);
    const grid = this.gridBox.addChild(
      new BagGrid<ItemTemplate>({ cell: WeaponItemView_104_96, names: true, tooltips: 'tap' }),
    );
    dressTitle(this, name);
    writeIn(this.textBox, text, { size: 23, align: 'center' });
    grid.setData(weapons, true);
    this.okBtn.on('click', this, this.onClose);
  }
}
