/*
 * Draws one day's award with its sales and its price. describe turns the award into an Offer,
 * placing its day relative to today, and draw dresses the card for a past, present or coming day.
 * A tap is raised as "E_CIRCLE_TEAM_WORK_BUY" whatever the day, and the mediator decides whether
 * it may buy.
 */
import { AwardStrip, dressGround, dressNoPrice, dressPrice, type Price, RecordCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { gold, onDark } from '@/component/layout/tokens';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { CircleTeamWorkAward } from '@/model/meta/circle/CircleTeamWorkAward';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import type layout from './CircleTeamWorkViewItem.layout';
import { SaleBar } from './SaleBar';

interface Offer {
  award: CircleTeamWorkAward;
  /** In days from today: below 0 it is over. */
  ahead: number;
  price: Price;
}

export interface CircleTeamWorkViewItem extends Named<typeof layout> {}

/** What everybody can buy on one day. A tap on its button is the action `buy`. */
export class CircleTeamWorkViewItem extends RecordCell<CircleTeamWorkAward, Offer, 'buy'> {
  protected override readonly events = { buy: 'E_CIRCLE_TEAM_WORK_BUY' };
  private readonly awardList = new AwardStrip(76);
  private readonly sales: SaleBar;

  constructor() {
    super();
    this.createView('CircleTeamWorkViewItem');
    this.awardBox.addChild(this.awardList).width = this.awardBox.width;
    this.sales = this.saleBox.addChild(new SaleBar(this.saleBox.width));
    this.button.clickHandler = () => this.raise('buy');
  }

  /**
   * Without an activity today counts as 0, so an award of day 1 or later is still ahead. The price
   * is the first of the current consumes, the same one the mediator asks for.
   */
  protected describe(award: CircleTeamWorkAward): Offer {
    const today = GameData.areaActivityData.getAreaActivity(AreaActivityId.CIRCLE_TEAM_WORK)?.getPassDay() ?? 0;
    return { award, ahead: award.day - today, price: award.getCurrentConsumes()[0] };
  }

  /**
   * Adds the held item of the first price to what the cell follows, as the price is paid from it.
   * Without a price the id is 0, and if no item is found there is nothing more to follow.
   */
  protected override alsoFollows({ prices }: CircleTeamWorkAward) {
    const held = GameData.itemData.getDefaultItem(prices[0]?.consume.id ?? 0);
    return held ? [held] : [];
  }

  protected draw({ award, ahead, price }: Offer): void {
    const { button, sales } = this;
    const { day, saleCount, boughtCount, limitCount, awardList, prices } = award;
    const isToday = ahead === 0;
    // What this player may still buy, not what he has bought: a limit of 5 with 2 bought reads
    // 3/5.
    const left = limitCount - boughtCount;
    this.name = `award${award.id}`;
    dressGround(this.ground, isToday ? 'wareCardDue' : 'wareCard');
    const name = isToday ? '今日特供' : GameResource.fill('第{0}天', day);
    writeIn(this.dayBox, name, { on: 'dark', font: 'title', size: 26, color: gold[100] });
    const info = isToday
      ? GameResource.fill('全服已購{0}份　限購{1}/{2}', saleCount, left, limitCount)
      : GameResource.fill('全服已購{0}份', saleCount);
    // A coming day has no sales to tell, so its text is emptied rather than left out.
    writeIn(this.infoBox, ahead > 0 ? '' : info, { on: 'dark', size: 21, color: onDark.soft, align: 'right' });
    this.awardList.setAwards(AwardItem.generate(awardList));
    sales.show(saleCount, prices);
    // The day is judged before the limit, so a past award reads as over even when it was bought
    // up. On day 3, day 2 is over, day 4 is on sale tomorrow and day 5 is not yet on sale.
    if (!isToday) dressNoPrice(button, ahead < 0 ? '已結束' : ahead === 1 ? '明日開售' : '未開售');
    else if (left > 0) dressPrice(button, price);
    else dressNoPrice(button, '售罄');
  }
}
