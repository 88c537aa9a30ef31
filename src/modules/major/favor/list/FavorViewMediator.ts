import { FeatureId } from '@/conf/feature/FeatureId';
import type { Notice } from '@/core/mvc';
import { CommonRuleView } from '@/core/ui';
import { FavorInfoContext } from '@/model/meta/favor/FavorInfoContext';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { AbstractPopupMediator } from '@/view';
import { FavorCreditCmd, FavorInfoCmd, FavorPathCmd } from '../../commands';
import type { FavorView } from './FavorView';

const RULE = 2601;
/** The list comes first, then what was asked for over it. */
const PAUSE_MS = 100;

declare module '@/core/mvc' {
  interface Notifications {
    /** The partner who was shown last. */
    FAVOR_INFO_VIEW_CLOSE: FavorNpc;
  }
}

export class FavorViewMediator extends AbstractPopupMediator<FavorView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('INFO_FAVOR_NPC', this, this.onNpc);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.btnCredit.on('click', null, () => FavorCreditCmd.start());
    view.timerOnce(PAUSE_MS, this, this.openChild);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FAVOR_REFRESH_GIFT', () => this.view.refreshCreditBtn());
    this.onNotify('FAVOR_CHAT_RESULT', () => this.view.refreshTextView());
    this.onNotify('FAVOR_INFO_VIEW_CLOSE', this.onInfoClosed);
  }

  override onReconnected(): void {
    this.view.setData();
  }

  private openChild(): void {
    if (this.view.childFeature === FeatureId.FAVOR_CREDIT) FavorCreditCmd.start();
  }

  private onNpc(npc: FavorNpc): void {
    if (npc.isUnlock) FavorInfoCmd.start(new FavorInfoContext(npc));
    else FavorPathCmd.start(npc.getWarrior().template.card);
  }

  private onInfoClosed({ data: npc }: Notice<'FAVOR_INFO_VIEW_CLOSE'>): void {
    if (!npc.flags) this.view.changeListY();
  }
}
