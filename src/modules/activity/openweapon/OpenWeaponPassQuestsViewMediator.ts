import { GameData } from '@/model/meta/GameData';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { AbstractPopupMediator } from '@/view';
import type { OpenWeaponPassQuestsView } from './OpenWeaponPassQuestsView';

export class OpenWeaponPassQuestsViewMediator extends AbstractPopupMediator<OpenWeaponPassQuestsView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_HAND', this, this.onHand);
    view.on('E_PATH', this, (templateId: number) => this.getService(QuestsService).followQuests(templateId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('OPEN_WEAPON_PASS_REFRESH_QUESTS_TIP', () => this.view.onUpdate());
  }

  private onHand(templateId: number): void {
    const { openWeaponData: hunt } = GameData;
    hunt.currPassLevel = hunt.openWeaponPassLevel;
    this.getService(QuestsService).hand(templateId);
  }
}
