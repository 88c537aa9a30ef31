import { GuItemView, ListCell, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Gu } from '@/model/meta/gu/Gu';
import { GameResource } from '@/utils/GameResource';
import type layout from './GuReplaceViewItem.layout';

/** A gu for a slot, and the one that is there now. */
export interface GuOffer {
  gu: Gu;
  equippedGu: Gu | null;
}

export interface GuReplaceViewItem extends Named<typeof layout> {}

/** A gu that could serve a hero. Its button raises "E_EQUIP" with it. */
export class GuReplaceViewItem extends ListCell<GuOffer> {
  private readonly guView = new GuItemView();

  constructor() {
    super();
    this.createView('GuReplaceViewItem');
    this.guBox.addChild(this.guView);
    this.breakBtn.visible = false;
    this.equipBtn.on('click', this, this.onEquip);
  }

  protected onEquip(): void {
    this.raise('E_EQUIP');
  }

  protected draw({ gu, equippedGu }: GuOffer): void {
    const { name, color } = gu.getTemplate();
    this.guView.dataSource = gu;
    writeIn(this.nameBox, name, { font: 'title', size: 26, color: ColorTemplate.getHexColorInBright(color) });
    writeIn(this.powerBox, `戰力 <#c>${gu.getFc()}<#n>`, { size: 21, color: onPaper.soft });
    writeIn(this.linkBox, linksOf(gu), { size: 20 });
    this.equipBtn.label = equippedGu ? '替換' : '連結';
    showRedDot(this.equipBtn, !equippedGu || equippedGu.getFc() < gu.getFc());
  }

  protected raise(event: 'E_EQUIP' | 'E_BREAK' | 'E_UPGRADE'): void {
    if (this.dataSource) Dispatcher.dispatch(this, event, this.dataSource.gu);
  }
}

/** The gu that serves the hero in the slot. Its buttons raise "E_UPGRADE" and "E_BREAK" with it. */
export class GuReplaceViewEquippedItem extends GuReplaceViewItem {
  constructor() {
    super();
    this.equipBtn.y = 4;
    this.breakBtn.visible = true;
    this.breakBtn.on('click', this, () => this.raise('E_BREAK'));
  }

  protected override onEquip(): void {
    this.raise('E_UPGRADE');
  }

  protected override draw(offer: GuOffer): void {
    super.draw(offer);
    this.equipBtn.label = '培養';
  }
}

/** Whom a gu serves, each in the colour of his quality. */
function linksOf(gu: Gu): string {
  const count = gu.getLinkNum();
  if (!count) return `<${onPaper.soft}>暫無夥伴連結<#n>`;
  const names = Object.keys(gu.linkWarriorInfo).flatMap((id) => {
    const form = GameData.warriorData.getWarrior(Number(id))?.getForm();
    return form ? `<${ColorTemplate.getHexColorInBright(form.getColor())}>${form.template.name}<#n>` : [];
  });
  return `${GameResource.fill('蠱連結：<#g>{0}/{1}<#n>', count, gu.getStarTemp().linkNum)}　${names.join(' ')}`;
}
