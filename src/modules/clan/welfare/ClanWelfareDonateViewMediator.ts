import type { ClanDonateTemplate } from '@/conf/clan/clan';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ClanWelfareService } from '@/model/service/common/clan/ClanWelfareService';
import { AbstractPopupMediator } from '@/view';
import type { ClanWelfareDonateView, ScoreStop } from './ClanWelfareDonateView';

export class ClanWelfareDonateViewMediator extends AbstractPopupMediator<ClanWelfareDonateView> {
  private readonly service = this.getService(ClanWelfareService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('DONATE', this, this.donate);
    view.on('E_CLICK', this, this.takeBox);
    if (view.clan.donateList?.length) view.drawRecord();
    else this.service.getDonateList();
  }

  override listNotify(): void {
    super.listNotify();
    const { view } = this;
    this.onNotify('CLAN_DONATE', () => view.addSacrificeText());
    this.onNotify('CLAN_DONATE_LIST', () => view.drawRecord());
    this.onNotify('CLAN_DONATE_REFRESH', () => view.drawRecord());
  }

  override onReconnected(): void {
    if (GameData.clanData.clan) this.service.getDonateList();
  }

  private donate(level: ClanDonateTemplate): void {
    if (GameData.clanData.hasDonated(level)) TipsView.showAlert('已捐獻');
    else if (!level.consume || GameUtil.checkItemConsume(level.consume, true, true)) this.service.donate(level.id);
  }

  private takeBox({ box }: ScoreStop): void {
    const state = GameData.clanData.getBoxState(box);
    if (state === 'reached') TipsView.showAlert('今日尚未捐獻，不可領取');
    if (state === 'due') this.service.donateAward();
  }
}
