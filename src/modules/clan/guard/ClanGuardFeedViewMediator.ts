import { GUARD_FODDER } from '@/conf/goods';
import { CommonRuleView, TipsView } from '@/core/ui';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { ClanGuardService } from '@/model/service/common/clan/ClanGuardService';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import { ownClan } from '../members';
import type { ClanGuardFeedView } from './ClanGuardFeedView';

const RULE = 1310;
const FEED_MS = 160;

export class ClanGuardFeedViewMediator extends AbstractPopupMediator<ClanGuardFeedView> {
  private readonly service = this.getService(ClanGuardService);
  private isAuto = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.feedBtn.on('click', this, this.onGuardFeed);
    view.autoBtn.on('click', this, this.onAutoRefine);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    this.askRecords();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_GUARD_GET_FEED_LIST', () => this.view.drawRecord());
    this.onNotify('CLAN_GUARD_FEED_SUCC', () => this.view.addFeedText());
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'clanGuardFeed' && this.stop());
    this.onNotify('SOCKET_CLOSE', this.stop);
  }

  override onReconnected(): void {
    this.stop();
    this.askRecords();
  }

  override onRemove(): void {
    this.stop();
    super.onRemove();
  }

  private askRecords(): void {
    if (!guardsOf(ownClan()).feedList) this.service.getGuardFeedList();
  }

  private onGuardFeed(): void {
    const { view } = this;
    if (!view.getFood().length) {
      this.stop();
      ItemPathCmd.start(GUARD_FODDER);
    } else if (!guardsOf(ownClan()).hasFeedGuard()) {
      this.stop();
      TipsView.showAlert('沒有可餵養守護獸');
    } else if (view.selected) this.service.clanGuardFeed(view.selected, this.isAuto);
  }

  private onAutoRefine(): void {
    if (this.isAuto) {
      this.stop();
      return;
    }
    this.isAuto = true;
    this.view.upAutoBtn(true);
    this.view.timerLoop(FEED_MS, this, this.onGuardFeed);
    this.onGuardFeed();
  }

  private stop(): void {
    this.isAuto = false;
    this.view.clearTimer(this, this.onGuardFeed);
    if (!this.view.destroyed) this.view.upAutoBtn(false);
  }
}
