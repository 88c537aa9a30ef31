import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { SoulEquipService } from '@/model/service/common/gear/SoulEquipService';
import { AbstractPopupMediator } from '@/view';
import { NOTHING_HERE } from '../souls';
import type { SoulEquipStrengthenView } from './SoulEquipStrengthenView';
import type { SoulEquipConsume } from './SoulFeed';

const AT_TOP = '已達到最高等級';

export class SoulEquipStrengthenViewMediator extends AbstractPopupMediator<SoulEquipStrengthenView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('CONSUME_CHANGE', this, this.choose);
    view.spareBox.on('click', this, this.toggleSparing);
    view.fillBtn.on('click', this, this.onFill);
    view.strengthenBtn.on('click', this, this.strengthen);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SOUL_EQUIP_STRENGTHEN_SUCC', this.dropChoice);
  }

  /** What was chosen may have been fed while the line was down. */
  override onReconnected(): void {
    this.dropChoice();
  }

  private dropChoice(): void {
    this.view.feed.clear();
    this.view.onUpdate();
  }

  private choose(consume: SoulEquipConsume, by: number): void {
    if (by > 0 && this.view.feed.isAtTop) TipsView.showAlert(AT_TOP);
    else consume.choose(consume.num + by);
    this.view.drawCountBar();
  }

  private toggleSparing(): void {
    const { simpleData } = GameData.profile;
    simpleData.soulSelect = !simpleData.soulSelect;
    this.view.draw();
  }

  private onFill(): void {
    const { feed } = this.view;
    if (!feed.consumeArr.length) TipsView.showAlert(NOTHING_HERE);
    else if (feed.isAtTop) TipsView.showAlert(AT_TOP);
    else feed.fill();
    this.view.drawCountBar();
  }

  private strengthen(): void {
    const { feed, equip } = this.view;
    if (feed.chosen.length) this.getService(SoulEquipService).soulEquipStrengthen(equip.id, feed.chosen);
    else TipsView.showAlert('請選擇強化材料');
  }
}
