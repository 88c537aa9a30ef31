/*
 * Lists what can be exchanged for the beast's trophies, under a head with the activity's time and
 * rule. The page follows the trophies in the shared data and fills the list anew on each update,
 * while each row turns its record into the common form that the exchange row draws.
 */
import { ActivityHead, type Exchange, ExchangeRow, ListEntrance, limitText, Sparkles } from '@/component';
import type { Named } from '@/component/layout';
import { ActivityId } from '@/conf/activity/ActivityId';
import { RuleId } from '@/conf/feature/RuleId';
import { JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import type { FestivalCollection } from '@/model/meta/festival/FestivalCollection';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './FestivalMonsterExchangeView.layout';

const STARS = { x: 0, y: 0, width: 420, height: 240, number: 14, seed: ActivityId.FESTIVAL_BEAST };

export class FestivalMonsterExchangeViewItem extends ExchangeRow<FestivalCollection> {
  /**
   * A record without an award gets an empty item, so the row still has one to show. The limit text
   * takes what is left and the whole: with a limit of 5 and 2 bought, it is given 3 and 5.
   */
  protected describe({ award, consumeList, boughtCount, limitBuy, remind }: FestivalCollection): Exchange {
    return {
      award: award ? AwardItem.create(award) : new AwardItem(),
      costs: consumeList.map((cost) => ConsumeItem.newInstance(cost)),
      count: boughtCount,
      limit: limitBuy,
      limitText: limitText('限兌', limitBuy - boughtCount, limitBuy),
      remind,
    };
  }
}

export interface FestivalMonsterExchangeView extends Named<typeof layout> {}

/** What the beast leaves behind is exchanged here. Rows raise "E_EXCHANGE" and "E_CHECKBOX". */
export class FestivalMonsterExchangeView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    const head = this.headBox.addChild(
      new ActivityHead({
        picture: 'ui/bg/festival/beast_exchange.jpg',
        title: '獸鬃兌換',
        mark: '兌',
        rule: RuleId.FESTIVAL_BEAST,
        currency: JADE,
        focus: 1,
        hint: '材料不足時，可使用靈玉抵扣',
      }),
    );
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_BEAST);
    // 0 is passed when the activity is missing or not running.
    head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    head.scene.addChild(Sparkles.shop(STARS, { ...STARS, number: 22, seed: 1 })).pos(260, -330);
    this.collectionList.itemRender = FestivalMonsterExchangeViewItem;
    new ListEntrance(this.collectionList, 'slide');
    follow(this, GameData.festivalData.trophies, this.draw);
    this.draw();
  }

  private draw(): void {
    const { list } = GameData.festivalData.trophies;
    // Sorted as a copy, because sort works in place and would reorder the shared list. Lower
    // `sortStatus` comes first, and equal ones keep their order.
    this.collectionList.array = [...list].sort((a, b) => a.sortStatus - b.sortStatus);
    this.nothingView.visible = !list.length;
  }
}
