import { AwardTile, type Tile } from '@/component';
import type { SevenDayLoginTemplate } from '@/conf/activity/activity';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

/** The gift of one day. */
export class SevenDayLoginViewItem extends AwardTile<SevenDayLoginTemplate> {
  protected override readonly events = { claim: 'RECEIVE_BTN_CLICK' };

  protected describe({ totalDay, awardItem }: SevenDayLoginTemplate): Tile {
    const { sevenDayLoginTotalDay: count, sevenDayLoginReceived: taken } = GameData.profile.activityData.sevenDayLogin;
    const reached = totalDay === count ? 'today' : totalDay < count ? 'due' : 'waiting';
    return {
      state: taken.includes(totalDay) ? 'received' : reached,
      caption: GameResource.fill('第{0}天', GameResource.getCNDigits(totalDay)),
      awards: awardItem ? [awardItem] : [],
    };
  }

  protected override payloadOf({ totalDay }: SevenDayLoginTemplate): number {
    return totalDay;
  }

  protected override alsoFollows() {
    return [GameData.profile.activityData.sevenDayLogin];
  }
}
