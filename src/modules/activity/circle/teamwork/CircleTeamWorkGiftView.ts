/*
 * Fills the shared gift shop with the packs of the team work activity. The constructor fixes card,
 * picture and currency, setData keeps the data, and draw passes the activity and the sorted packs
 * to GiftShopView.
 */
import { AreaActivityId } from '@/conf/activity/ActivityId';
import type { CircleActivityData } from '@/model/meta/circle/CircleActivityData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { FestivalGiftCard } from '../../shared/FestivalGiftCard';
import { GiftShopView } from '../../shared/GiftShopView';

/** The packs beside the common purchases. Raises "E_BUY_CLICK" with the pack. */
export class CircleTeamWorkGiftView extends GiftShopView {
  private data: CircleActivityData | null = null;

  constructor() {
    const picture = 'ui/bg/circle/team_work.jpg';
    super({ card: FestivalGiftCard, picture, title: '同心禮包', mark: '時', currency: 36400001 });
  }

  setData(data: CircleActivityData | null): void {
    this.data = data;
    follow(this, data, this.draw);
    if (data) this.draw();
  }

  private draw(): void {
    this.setActivity(GameData.areaActivityData.getAreaActivity(AreaActivityId.CIRCLE_TEAM_WORK));
    // Packs of equal order go by id: (order 2, id 5), (1, 9), (1, 7) become 7, 9, 5.
    this.setGifts(this.data?.circleTeamWorkGiftList ?? [], (a, b) => a.order - b.order || a.id - b.id);
  }
}
