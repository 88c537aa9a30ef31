import { ListEntrance, ListProxy, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import { View } from '@/engine';
import { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { CreditGauge } from '../CreditGauge';
import type layout from './FavorView.layout';
import { FavorViewItem } from './FavorViewItem';

const COLUMNS = 4;
/** Further cards are simply there. */
const ENTERING = 12;
const SLIDE_MS = 300;

export interface FavorView extends Named<typeof layout> {}

/** The cards of all partners: who has something for the player first, then whom he has met. */
export class FavorView extends View {
  private readonly gauge: CreditGauge;

  /** `childFeature`: what the player has asked for. */
  constructor(readonly childFeature: number) {
    super();
    this.createView('FavorView');
    this.gauge = this.gaugeBox.addChild(new CreditGauge());
    const { listView } = this;
    listView.itemRender = FavorViewItem;
    new ListProxy(listView);
    new ListEntrance(listView, 'slide', { cycle: COLUMNS, limit: ENTERING });
    const { featureData, creditData } = GameData;
    follow(this, [featureData.getFeature(FeatureId.FAVOR_CREDIT), creditData.item], this.refreshCreditBtn);
    DateUtil.onDaily(this, this.refreshTextView);
    this.setData();
  }

  setData(): void {
    this.listView.array = GameData.favorData.getFavorNpcList().sort(sortNpcs);
    this.refreshTextView();
    this.refreshCreditBtn();
  }

  refreshCreditBtn(): void {
    const { creditData, featureData } = GameData;
    const next = creditData.getNextLevelTemplate();
    this.gauge.refresh();
    this.creditLabel.text = next ? `${creditData.getCreditNum()}/${next.creditNum}` : '已滿級';
    showRedDot(
      this.btnCredit,
      featureData.getFeature(FeatureId.FAVOR_CREDIT).displayTipNum > 0,
      this.btnCredit.width - 8,
      18,
    );
  }

  refreshTextView(): void {
    const count = GameData.favorData.getRestChatCount();
    const text = GameResource.fill('今日可閒聊得好感：<{0}>{1}位<#n>', count ? '#71FF45' : '#FF6A5A', count);
    writeIn(this.textBox, text, { on: 'dark', align: 'right' });
  }

  /** The player comes back from somebody who has nothing left for him: the next ones who have stand first. */
  changeListY(): void {
    const { listView } = this;
    this.setData();
    listView.vScrollBar?.tweenTo(0, SpeedUtil.transformTime(SLIDE_MS));
  }
}

const rankOf = (npc: FavorNpc) =>
  Number(npc.hasFlag(FavorNpc.FLAG_AWARD)) * 4 + Number(npc.hasFlag(FavorNpc.FLAG_TALK)) * 2 + Number(npc.isUnlock);

const sortNpcs = (a: FavorNpc, b: FavorNpc) =>
  rankOf(b) - rankOf(a) || b.favorLevel - a.favorLevel || a.templateId - b.templateId;
