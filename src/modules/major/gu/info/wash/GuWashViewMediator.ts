/*
 * Turns the taps on the wash page into calls to GuService and passes the service's notices back to
 * the view. The gu and the price are read from the view at the moment of each tap. Washing and
 * breaking through are sent only if the price can be paid, while saving and discarding cost
 * nothing here.
 */
import { CounterId } from '@/conf/profile/CounterId';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { GuService } from '@/model/service/common/gu/GuService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import type { GuWashView } from './GuWashView';

const GUIDES = { wash: 25106, save: 25107 };

export class GuWashViewMediator extends AbstractPopupMediator<GuWashView> {
  private readonly service = this.getService(GuService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.on('E_LOCK_ATTR', this, (type: number) => service.lockAttr(view.gu, type));
    view.switchBtn.on('click', view, view.switchShopAttr);
    view.washBtn.on('click', this, this.wash);
    view.saveBtn.on('click', this, () => this.answer(true));
    view.discardBtn.on('click', this, () => this.answer(false));
    view.talentBtn.on('click', this, this.breakThrough);
  }

  override listNotify(): void {
    super.listNotify();
    // Notices about another gu are passed over, as the page shows just one. The test is by
    // identity, so the notice has to carry the same object.
    this.onNotify('GU_WASHED', ({ data }) => data === this.view.gu && this.view.showWash());
    this.onNotify('GU_WASH_SAVED', this.onSaved);
  }

  private get canPay(): boolean {
    // Serves both wash and breakThrough, so view.price has to be that of the button on show.
    return GameUtil.checkItemConsumeList(this.view.price, true, true);
  }

  private wash(): void {
    // The day's count is looked at before the price, and the guide step ends only when both allow
    // the wash.
    if (GameData.profile.getCd(CounterId.GU_WASHES).getValue() <= 0) TipsView.showAlert('今日洗髓次數已用完');
    else if (this.canPay) {
      this.getService(ProfileService).finishGuide(GUIDES.wash);
      this.service.wash(this.view.gu);
    }
  }

  private answer(keep: boolean): void {
    if (keep) this.getService(ProfileService).finishGuide(GUIDES.save);
    this.service.saveWash(this.view.gu, keep);
  }

  private breakThrough(): void {
    if (this.canPay) this.service.upgradeTalent(this.view.gu);
  }

  private onSaved({ data: { gu, reached } }: Notice<'GU_WASH_SAVED'>): void {
    if (reached && gu === this.view.gu) this.view.refreshSaveWash();
  }
}
