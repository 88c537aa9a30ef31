import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { isSettled } from '@/core/mvc';
import type { Apparel } from '@/model/meta/artifact/Apparel';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './ApparelChangeLightView.layout';
import { LookPicture } from './LookPicture';

const WORN = { size: 24, align: 'center', color: onPaper.good } as const;

export interface ApparelChangeLightView extends Named<typeof layout> {}

/** A weapon in its first light and in its second. The player wears it in either. */
export class ApparelChangeLightView extends AbstractPopup {
  private readonly firstLook = new LookPicture();
  private readonly secondLook = new LookPicture();

  constructor(readonly apparel: Apparel) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.leftBox.addChild(this.firstLook);
    this.rightBox.addChild(this.secondLook);
    this.apparel.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { apparel } = this;
    const { isLightOpen } = apparel;
    const worn = isSettled(apparel.worn) ? GameData.profile.weaponLight : 0;
    this.firstLook.show(apparel, 1, '第一光效', true);
    this.secondLook.show(apparel, 2, '第二光效', isLightOpen);
    this.leftChangeBtn.visible = worn !== 1;
    this.rightChangeBtn.visible = isLightOpen && worn !== 2;
    writeIn(this.leftStateBox, worn === 1 ? '使用中' : '', WORN);
    writeIn(this.rightStateBox, worn === 2 ? '使用中' : isLightOpen ? '' : '<#o>滿階開啟<#n>', WORN);
  }
}
