import type { ButtonTabData } from '@/component';
import { WarriorUpPopupMediator } from '../WarriorUpPopupMediator';
import type { WarriorUpBossRankView } from './WarriorUpBossRankView';

export class WarriorUpBossRankViewMediator extends WarriorUpPopupMediator<WarriorUpBossRankView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData<number>) => view.onTabSelected(data));
  }
}
