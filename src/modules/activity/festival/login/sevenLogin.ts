// One week of logging in, or longer.
import { GameData } from '@/model/meta/GameData';
import { FestivalLoginView } from './FestivalLoginView';
import { FestivalLoginViewMediator } from './FestivalLoginViewMediator';
import { LoginDayView } from './LoginDayView';

const RECEIVE = 'E_SEVEN_LOGIN_AWARD_CLICK';

class FestivalSevenLoginViewItem extends LoginDayView {
  protected override readonly events = { claim: RECEIVE };
  protected get login() {
    return GameData.festivalData.sevenLogin;
  }
}

export class FestivalSevenLoginView extends FestivalLoginView {
  constructor() {
    super(GameData.festivalData.sevenLogin, {
      day: FestivalSevenLoginViewItem,
      picture: 'ui/bg/festival/seven_login.jpg',
      title: '歲歲有禮',
    });
  }
}

export class FestivalSevenLoginViewMediator extends FestivalLoginViewMediator {
  protected readonly receiveEvent = RECEIVE;
}
