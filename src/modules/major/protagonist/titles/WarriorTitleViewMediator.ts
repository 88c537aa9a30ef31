import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { TitleService } from '@/model/service/common/profile/TitleService';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { WarriorTitleBoxCmd } from '../../commands';
import type { WarriorTitleView } from './WarriorTitleView';

const RULE = 2501;

export class WarriorTitleViewMediator extends AbstractFullPopupMediator<WarriorTitleView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(TitleService);
    view.on('TAB_SELECTED', view, view.onSelectGroup);
    view.on('TAB_SELECT', view, view.onSelectType);
    view.on('E_ACTIVE', this, (id: number) => service.activeWarriorTitle(id));
    view.on('E_EQUIP', this, (id: number) => service.equipWarriorTitle(id));
    view.on('E_UNEQUIP', this, (id: number) => service.unequipWarriorTitle(id));
    view.on('E_PATH', this, this.openPath);
    view.colorBtn.on('click', this, () => WarriorTitleBoxCmd.start());
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_TITLE_CHANGE', () => this.view.onUpdate());
  }

  /** A title comes from where its item does. */
  private openPath(titleId: number): void {
    const [itemId = titleId] = GameData.profile.simpleData.warriorTitleMap[titleId].getItemIds();
    ItemPathCmd.start(itemId);
  }
}
