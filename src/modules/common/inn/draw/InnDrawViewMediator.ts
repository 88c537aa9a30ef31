import { InnFeature } from '@/conf/inn/InnConstants';
import { CounterId } from '@/conf/profile/CounterId';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { InnDrawService } from '@/model/service/common/inn/InnDrawService';
import { payInTurn } from '@/model/service/common/pay/payInTurn';
import { AbstractPopupMediator } from '@/view';
import type { InnDrawView } from './InnDrawView';

/** The crown of the tree in the poster. */
const CROWN = new Point(312, 190);

export class InnDrawViewMediator extends AbstractPopupMediator<InnDrawView> {
  override hideWhenShowVip = true;

  override onRegister(): void {
    const { view } = this;
    const draws = this.getService(InnDrawService);
    const open = (feature: number) => () => this.getService(FeatureService).openFeature(feature);
    super.onRegister();
    const draw = (counter: number) => () => payInTurn(GameData.profile.getCd(counter), () => draws.innDraw(counter));
    view.drawBtn.clickHandler = draw(CounterId.INN_JADE_DRAWS);
    view.drawMoneyBtn.clickHandler = draw(CounterId.INN_COPPER_DRAWS);
    view.levelPathBox.on('click', this, open(InnFeature.INCOME));
    view.gradePathBox.on('click', this, open(InnFeature.STARS));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_DRAW', this.onDrawn);
  }

  private onDrawn({ data: awards }: Notice<'INN_DRAW'>): void {
    const from = this.view.localToGlobal(CROWN);
    awards.forEach(({ id, num }, i) => {
      const land = () => {
        TipsView.showItemTip(id, `+${num}`);
        if (!i && !this.removed) this.view.drawBar();
      };
      TipsView.showResFlyEffect(id, from, land);
    });
  }
}
