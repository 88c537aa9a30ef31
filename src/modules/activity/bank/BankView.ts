import { ActivityHead, ListEntrance, SheetHeight, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { Bank } from '@/model/meta/activity/Bank';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { CLASSIC, HONOUR } from '@/model/service/activity/open/BankService';
import { AbstractFullPopup } from '@/view';
import { BankDayRow } from './BankDayRow';
import { BankTierView } from './BankTierView';
import type layout from './BankView.layout';

const RULE = 4801;
const LIGHTS = { width: 360, height: 240, number: 16, seed: ActivityId.BANK };
const GAP = 16;

export interface BankView extends Named<typeof layout> {}

/** The bank: two tiers, of which one is bought, and then what that pays day by day. Days raise "E_BANK_GIFT_RECEIVE". */
export class BankView extends AbstractFullPopup {
  readonly classic = new BankTierView(CLASSIC);
  readonly honour = new BankTierView(HONOUR);
  private readonly head = new ActivityHead({
    picture: 'ui/bg/head/bank.jpg',
    focus: 1,
    title: '錢莊',
    mark: '莊',
    rule: RULE,
  });

  override createChildren(): void {
    super.createChildren();
    this.headBox.addChild(this.head).scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -290);
    this.tierBox.addChildren(this.classic, this.honour);
    this.honour.x = this.classic.width + GAP;
    this.listView.itemRender = BankDayRow;
    new ListEntrance(this.listView, 'slide');
    this.addChild(new SheetHeight(this.listView));
  }

  setData(record: Bank): void {
    follow(this, record, this.draw);
    this.draw();
  }

  draw(): void {
    const { bank: record } = GameData.profile.activityData;
    const isBought = record.isBuyBankGift();
    const activity = GameData.activityData.getActivity(ActivityId.BANK);
    this.tierBox.visible = !isBought;
    this.listView.visible = isBought;
    this.head.setTime(!isBought && activity?.isRunning() ? activity.stopTime : 0, { pattern: '<#g>{0}<#n>後結束' });
    const note = isBought
      ? `已存入<#o>${record.bankId === CLASSIC ? '經典' : '榮耀'}<#n>錢莊，每日來取`
      : '兩檔任選<#o>一檔<#n>，存入當日便開始返還';
    writeIn(this.noteBox, note, { font: 'title', size: 28, align: 'center' });
    const days = [...record.bankGiftList].sort(
      (a, b) => +a.received - +b.received || +b.available - +a.available || a.templateId - b.templateId,
    );
    if (isBought) this.listView.array = days;
  }
}
