import type { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import { PackViewMediator } from '../../PackViewMediator';

export class FestivalMonsterGiftViewMediator extends PackViewMediator {
  protected readonly listNotice = 'FESTIVAL_MONSTER_GET_GIFT';

  protected get gifts() {
    return GameData.profile.festivalData.monsterGiftList;
  }

  protected checkTip() {
    this.festival.checkMonsterGift();
  }

  protected askForPacks() {
    this.festival.getMonsterGift();
  }

  protected buy(gift: FestivalGift) {
    this.festival.buyMonsterGift(gift);
  }
}
