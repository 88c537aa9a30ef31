import { ItemView, SkillView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './ItemGuInfoView.layout';

export interface ItemGuInfoView extends Named<typeof layout> {}

/** All about the card of a gu. */
export class ItemGuInfoView extends AbstractPopup {
  constructor(readonly item: Item) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { item } = this;
    const { template } = item;
    const gu = GameConfig.getGuTemplate(template.target);
    const skill = (gu && GameConfig.getGuStarTemplate(gu.id, gu.initStar)?.getSkillTemplate()) ?? null;
    const name = skill && GameResource.fill('{0} {1}級', skill.name, skill.level);
    this.itemBox.addChild(Object.assign(new ItemView(120, 112), { mouseEnabled: false, showNum: false })).dataSource =
      item;
    this.skillBox.addChild(Object.assign(new SkillView(96, 88), { showType: true })).dataSource = skill;
    writeIn(this.nameBox, template.name, { font: 'title', size: 32, color: template.getHexColorInBright() });
    writeIn(this.skillNameBox, name, { font: 'title', size: 26, color: onPaper.warn });
    writeIn(this.skillTextBox, skill?.getSkillDesc(skill.level), { wraps: true });
    writeIn(this.descBox, template.desc, { size: 22, color: onPaper.number, wraps: true });
    item.onUpdate(this, this.draw);
    this.draw();
  }

  /** The lock as the server has it. */
  draw(): void {
    const { item } = this;
    const gu = GameData.guData.guMap[item.template.target];
    const owned = gu?.activated ? `已啟動　<#g>${gu.star}星<#n>` : '尚未啟動';
    this.showLock(item.lock);
    writeIn(this.stateBox, `${owned}<br>${item.lock ? '<#o>已鎖定<#n>' : '未鎖定'}`, { size: 21, color: onPaper.soft });
  }

  /** The button shows what a tap does. */
  showLock(isLocked: boolean): void {
    this.lockBtn.label = isLocked ? '解鎖' : '鎖定';
  }
}
