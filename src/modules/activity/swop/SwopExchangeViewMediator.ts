import { Channel } from '@/conf/ChannelConstants';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { canSpare } from '@/model/meta/activity/Swop';
import type { SwopHelp } from '@/model/meta/activity/swopRules';
import { GameData } from '@/model/meta/GameData';
import type { SwopExchangeCmd } from '../commands';
import type { SwopExchangeView } from './SwopExchangeView';
import { SwopMediator } from './SwopMediator';

export class SwopExchangeViewMediator extends SwopMediator<SwopExchangeView, SwopExchangeCmd> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('E_CLAN_HELP', this, (useId: number) => this.askHelp(useId, Channel.CLAN));
    view.on('E_WORLD_HELP', this, (useId: number) => this.askHelp(useId, Channel.WORLD));
    view.on('E_TO_EXCHANGE', this, (help: SwopHelp) => this.service.giveHelp(help));
    this.service.getHelps();
  }

  /** Yesterday's requests are over. */
  override onNewDay(): void {
    super.onNewDay();
    this.service.getHelps();
  }

  private askHelp(useId: number, channel: number): void {
    const { currId } = this.view;
    if (!canSpare(useId)) TipsView.showAlert(`您沒有多餘的${GameConfig.getItemTemplate(useId)?.name ?? ''}`);
    else if (channel === Channel.CLAN && GameData.profile.clanId <= 0) TipsView.showAlert('您尚未加入公會！');
    else this.service.askHelp(useId, currId, channel);
  }
}
