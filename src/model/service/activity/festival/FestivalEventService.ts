import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';

/** The server's object for all events of the festival. */
export const REMOTE = 'festivalRO';

const [PROPS, PROP_KIND, FESTIVAL_GOODS] = [2, 3, 362];

/** An event of the festival hall. */
export abstract class FestivalEventService extends Service {
  override onRegister() {
    super.onRegister();
    this.onNotify('FESTIVAL_HALL_OPEN', this.renew);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getItemPack(PROPS).onCategoryUpdate(this, this.onGoodsChange, PROP_KIND, [FESTIVAL_GOODS]);
    DateUtil.onDaily(this, this.onDaily);
    this.renew();
  }

  /** Brings the event up to date: at the login, and when the hall opens to the player. */
  protected abstract renew(): void;

  /** Another day has begun. */
  protected onDaily(): void {}

  /** Festival goods have come or gone. */
  protected onGoodsChange(): void {}
}
