import { RoleView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { GuestTemplate } from '@/conf/inn/GuestTemplate';
import { RoleData } from '@/model/meta/look/RoleData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './InnInfoGuestDetailView.layout';

const FIGURE = { dir: 4, scale: 1.35 };

export interface InnInfoGuestDetailView extends Named<typeof layout> {}

/** Who a guest is, what he likes to eat, and what his meal brings. */
export class InnInfoGuestDetailView extends AbstractPopup {
  constructor(private readonly guest: GuestTemplate) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { guest } = this;
    const figure = this.roleBox.addChild(new RoleView());
    figure.setData(Object.assign(new RoleData(), { dir: FIGURE.dir, bodyAssets: guest.assets }), true);
    figure.scale(FIGURE.scale);
    this.nameLabel.text = guest.name;
    const write = GameResource.fill;
    writeIn(this.descBox, write('簡介：{0}', guest.desc), { size: 22, wraps: true });
    writeIn(this.likesBox, write('偏好：<#o>{0}<#n>', guest.getRecipeTexts()), { size: 22 });
    writeIn(this.gainBox, write('品評：就餐後評價值增加<#g>{0}<#n>', guest.expAward), { size: 22 });
    this.confirmBtn.on('click', this, this.onClose);
  }
}
