import { WarriorUpTabsMediator } from '../WarriorUpTabsMediator';
import { WarriorUpPassView } from './WarriorUpPassView';
import { WarriorUpPassViewMediator } from './WarriorUpPassViewMediator';
import { WarriorUpQuestsInfoView } from './WarriorUpQuestsInfoView';
import { WarriorUpQuestsInfoViewMediator } from './WarriorUpQuestsInfoViewMediator';
import { DAILY, PASS, type WarriorUpQuestsView } from './WarriorUpQuestsView';

export class WarriorUpQuestsViewMediator extends WarriorUpTabsMediator<WarriorUpQuestsView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_WARRIOR_UP_PASS_PATH', this, () => this.select(DAILY));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('QUESTS_DREAM_INFO_UPDATE_LIST', () => this.view.checkRed());
  }

  protected createPage(tab: number) {
    const { upType } = this.view;
    return tab === PASS
      ? new WarriorUpPassViewMediator(new WarriorUpPassView(upType))
      : new WarriorUpQuestsInfoViewMediator(new WarriorUpQuestsInfoView(upType, tab));
  }
}
