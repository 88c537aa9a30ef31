import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { AwardResultView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ClanWelfareService } from '@/model/service/common/clan/ClanWelfareService';
import { payInTurn } from '@/model/service/common/pay/payInTurn';
import { AbstractPopupMediator } from '@/view';
import type { ClanLotteryCardView } from './ClanLotteryCardView';
import type { ClanLotteryView } from './ClanLotteryView';

export class ClanLotteryViewMediator extends AbstractPopupMediator<ClanLotteryView> {
  private readonly service = this.getService(ClanWelfareService);
  private readonly data = GameData.clanLotteryData;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.shuffleBtn.on('click', this, this.shuffle);
    view.on('CARD_CLICK', this, (card: ClanLotteryCardView) => payInTurn(this, () => this.draw(card)));
    view.on('CARD_SELECT', this, this.showAward);
    this.begin();
  }

  override listNotify(): void {
    super.listNotify();
    const { view, data } = this;
    this.onNotify('CLAN_LOTTERY_START', () => view.table.startDeal());
    this.onNotify('CLAN_LOTTERY_TURN', () => view.table.turn());
    this.onNotify('CLAN_LOTTERY_RECORD_LIST', () => view.drawRecord());
    // The line would tell what the card is still hiding.
    this.onNotify('CLAN_LOTTERY_RECORD', () => {
      if (!data.isStatus('STATUS_TURNING')) view.drawRecordAdd();
    });
  }

  override onReconnected(): void {
    if (GameData.clanData.clan) this.begin();
  }

  private begin(): void {
    this.view.table.lay();
    if (this.data.queryRecord) this.view.drawRecord();
    else this.service.getLotteryRecordList();
  }

  private shuffle(): void {
    if (this.view.shuffles.getValue() > 0) this.service.lotteryShuffle();
    else TipsView.showAlert('洗牌次數不足');
  }

  /** A tap on the pile asks for the first deal. */
  private draw({ position, isFaceDown }: ClanLotteryCardView): void {
    const { data } = this;
    if (data.isStatus('STATUS_WAIT_DEAL')) this.shuffle();
    else if (data.isStatus('STATUS_WAIT_TURN') && isFaceDown && GameUtil.checkItem(JADE, data.turnPrice, true, true)) {
      this.service.lotteryTurn(position);
    }
  }

  private showAward(award: number): void {
    const item = GameConfig.getClanLotteryTemplate(award)?.awardItem;
    this.view.drawRecordAdd();
    if (item) AwardResultView.alert({ awardList: AwardItem.generate([item]) });
  }
}
