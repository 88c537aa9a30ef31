// Three days of logging in.
import { festivalLogins } from '@/model/meta/festival/festivalLogins';
import { FestivalLoginView } from './FestivalLoginView';
import { FestivalLoginViewMediator } from './FestivalLoginViewMediator';
import { type Hanging, THREE } from './LanternPage';
import { LoginDayView } from './LoginDayView';

const login = festivalLogins.three;
const RECEIVE = 'E_THREE_LOGIN_RECEIVE';

class FestivalThreeLoginViewItem extends LoginDayView {
  protected override readonly events = { claim: RECEIVE };
  protected readonly login = login;
}

export class FestivalThreeLoginView extends FestivalLoginView {
  constructor() {
    super({ login, day: FestivalThreeLoginViewItem, picture: 'ui/bg/festival/three_login.jpg', title: '三日迎春' });
  }

  protected override hangingOf(): Hanging {
    return THREE;
  }
}

export class FestivalThreeLoginViewMediator extends FestivalLoginViewMediator {
  protected readonly login = login;
  protected readonly receiveEvent = RECEIVE;
}
