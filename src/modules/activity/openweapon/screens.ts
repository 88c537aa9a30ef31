import { page, popup, registerScreens } from '@/view';
import {
  OpenMineShareFriendCmd,
  OpenPassBuyHighCmd,
  OpenPassLevelBuyCmd,
  OpenWeaponCmd,
  OpenWeaponDailyLoginCmd,
  OpenWeaponExchangeCmd,
  OpenWeaponGiftCmd,
  OpenWeaponMineCmd,
  OpenWeaponPassCmd,
} from '../commands';
import { OpenMineShareFriendView } from './OpenMineShareFriendView';
import { OpenMineShareFriendViewMediator } from './OpenMineShareFriendViewMediator';
import { OpenPassBuyHighView } from './OpenPassBuyHighView';
import { OpenPassBuyHighViewMediator } from './OpenPassBuyHighViewMediator';
import { OpenPassLevelBuyView } from './OpenPassLevelBuyView';
import { OpenPassLevelBuyViewMediator } from './OpenPassLevelBuyViewMediator';
import { OpenWeaponDailyLoginView } from './OpenWeaponDailyLoginView';
import { OpenWeaponDailyLoginViewMediator } from './OpenWeaponDailyLoginViewMediator';
import { OpenWeaponExchangeView } from './OpenWeaponExchangeView';
import { OpenWeaponExchangeViewMediator } from './OpenWeaponExchangeViewMediator';
import { OpenWeaponGiftView } from './OpenWeaponGiftView';
import { OpenWeaponGiftViewMediator } from './OpenWeaponGiftViewMediator';
import { OpenWeaponMineView } from './OpenWeaponMineView';
import { OpenWeaponMineViewMediator } from './OpenWeaponMineViewMediator';
import { OpenWeaponPassAwardView } from './OpenWeaponPassAwardView';
import { OpenWeaponPassAwardViewMediator } from './OpenWeaponPassAwardViewMediator';
import { OpenWeaponPassQuestsView } from './OpenWeaponPassQuestsView';
import { OpenWeaponPassQuestsViewMediator } from './OpenWeaponPassQuestsViewMediator';
import { OpenWeaponPassView } from './OpenWeaponPassView';
import { OpenWeaponPassViewMediator } from './OpenWeaponPassViewMediator';
import { OpenWeaponView } from './OpenWeaponView';
import { OpenWeaponViewMediator } from './OpenWeaponViewMediator';

registerScreens([
  popup(OpenWeaponCmd, OpenWeaponViewMediator, () => new OpenWeaponView()),
  popup(OpenMineShareFriendCmd, OpenMineShareFriendViewMediator, (mineId) => new OpenMineShareFriendView(mineId)),
  popup(OpenPassBuyHighCmd, OpenPassBuyHighViewMediator, () => new OpenPassBuyHighView()),
  popup(OpenPassLevelBuyCmd, OpenPassLevelBuyViewMediator, () => new OpenPassLevelBuyView()),
  popup(OpenWeaponDailyLoginCmd, OpenWeaponDailyLoginViewMediator, () => new OpenWeaponDailyLoginView()),
  popup(OpenWeaponExchangeCmd, OpenWeaponExchangeViewMediator, () => new OpenWeaponExchangeView()),
  popup(OpenWeaponGiftCmd, OpenWeaponGiftViewMediator, () => new OpenWeaponGiftView()),
  popup(OpenWeaponMineCmd, OpenWeaponMineViewMediator, () => new OpenWeaponMineView()),
  popup(OpenWeaponPassCmd, OpenWeaponPassViewMediator, (first) => new OpenWeaponPassView(first)),
  page(310050301, () => new OpenWeaponPassAwardViewMediator(new OpenWeaponPassAwardView())),
  page(310050302, () => new OpenWeaponPassQuestsViewMediator(new OpenWeaponPassQuestsView())),
]);
