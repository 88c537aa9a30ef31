// Three days of logging in.
import { GameData } from '@/model/meta/GameData';
import { FestivalLoginView } from './FestivalLoginView';
import { FestivalLoginViewMediator } from './FestivalLoginViewMediator';
import { type Hanging, THREE } from './LanternPage';
import { LoginDayView } from './LoginDayView';

const RECEIVE = 'E_THREE_LOGIN_RECEIVE';

class FestivalThreeLoginViewItem extends LoginDayView {
  protected override readonly events = { claim: RECEIVE };
  protected get login() {
    return GameData.festivalData.threeLogin;
  }
}

export class FestivalThreeLoginView extends FestivalLoginView {
  constructor() {
    super(GameData.festivalData.threeLogin, {
      day: FestivalThreeLoginViewItem,
      picture: 'ui/bg/festival/three_login.jpg',
      title: '三日迎春',
    });
  }

  protected override hangingOf(): Hanging {
    return THREE;
  }
}

export class FestivalThreeLoginViewMediator extends FestivalLoginViewMediator {
  protected readonly receiveEvent = RECEIVE;
}
