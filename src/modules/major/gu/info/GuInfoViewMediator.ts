import { AbstractFullTabPopupMediator } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Gu } from '@/model/meta/gu/Gu';
import type { GuInfoContext } from '@/model/meta/gu/GuInfoContext';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import type { GuInfoCmd } from '../../commands';
import type { GuInfoView } from './GuInfoView';

export class GuInfoViewMediator extends AbstractFullTabPopupMediator<GuInfoView, GuInfoCmd> {
  override closeWhenFullPopup = false;

  override onRegister(): void {
    const { view } = this;
    view.on('E_SWITCH_GU', this, this.switchGu);
    view.on('GU_PATH_WARRIOR', this, this.openHero);
    super.onRegister();
  }

  /** It may have lain under the screen that asks for it. */
  override onStartAgain({ gu }: GuInfoContext): void {
    this.switchGu(gu);
    this.createTabView();
  }

  protected override get pageContext(): Gu {
    return this.view.currentGu;
  }

  /** The page has gone over to another gu. The tabs follow. */
  private switchGu(gu: Gu): void {
    this.view.currentGu = gu;
    this.view.updateFeatureList();
  }

  /** Leads to the place where gu are linked. */
  private openHero(warrior: Warrior): void {
    this.getService(FeatureService).openFeature(FeatureId.GU_EQUIP, new WarriorInfoContext(warrior));
  }
}
