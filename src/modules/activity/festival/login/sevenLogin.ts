// One week of logging in, or longer.
import { festivalLogins } from '@/model/meta/festival/festivalLogins';
import { FestivalLoginView } from './FestivalLoginView';
import { FestivalLoginViewMediator } from './FestivalLoginViewMediator';
import { LoginDayView } from './LoginDayView';

const login = festivalLogins.seven;
const RECEIVE = 'E_SEVEN_LOGIN_AWARD_CLICK';

class FestivalSevenLoginViewItem extends LoginDayView {
  protected override readonly events = { claim: RECEIVE };
  protected readonly login = login;
}

export class FestivalSevenLoginView extends FestivalLoginView {
  constructor() {
    super({ login, day: FestivalSevenLoginViewItem, picture: 'ui/bg/festival/seven_login.jpg', title: '歲歲有禮' });
  }
}

export class FestivalSevenLoginViewMediator extends FestivalLoginViewMediator {
  protected readonly login = login;
  protected readonly receiveEvent = RECEIVE;
}
