import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { CareerLevelAwardView } from './CareerLevelAwardView';

export class CareerLevelAwardViewMediator extends AbstractPopupMediator<CareerLevelAwardView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('RECEIVED_AWARD', this, this.receive);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.view.look.levelAwards.refresh, () => this.view.draw());
  }

  private receive(level: number): void {
    const { look } = this.view;
    const { level: own } = GameData.careerData.getCareerByType(look.exp().type)!;
    if (own < level || look.info().levelAwardReceiveds.includes(level)) return;
    look.levelAwards.receive(this.getService(look.service), level);
  }
}
