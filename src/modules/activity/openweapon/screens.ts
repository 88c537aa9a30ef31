import { popup, registerScreens } from '@/view';
import {
  OpenMineShareFriendCmd,
  OpenWeaponCmd,
  OpenWeaponDailyLoginCmd,
  OpenWeaponExchangeCmd,
  OpenWeaponGiftCmd,
  OpenWeaponMineCmd,
} from '../commands';
import { OpenMineShareFriendView } from './OpenMineShareFriendView';
import { OpenMineShareFriendViewMediator } from './OpenMineShareFriendViewMediator';
import { OpenWeaponDailyLoginView } from './OpenWeaponDailyLoginView';
import { OpenWeaponDailyLoginViewMediator } from './OpenWeaponDailyLoginViewMediator';
import { OpenWeaponExchangeView } from './OpenWeaponExchangeView';
import { OpenWeaponExchangeViewMediator } from './OpenWeaponExchangeViewMediator';
import { OpenWeaponGiftView } from './OpenWeaponGiftView';
import { OpenWeaponGiftViewMediator } from './OpenWeaponGiftViewMediator';
import { OpenWeaponMineView } from './OpenWeaponMineView';
import { OpenWeaponMineViewMediator } from './OpenWeaponMineViewMediator';
import { OpenWeaponView } from './OpenWeaponView';
import { OpenWeaponViewMediator } from './OpenWeaponViewMediator';

registerScreens([
  popup(OpenWeaponCmd, OpenWeaponViewMediator, () => new OpenWeaponView()),
  popup(OpenMineShareFriendCmd, OpenMineShareFriendViewMediator, (mineId) => new OpenMineShareFriendView(mineId)),
  popup(OpenWeaponDailyLoginCmd, OpenWeaponDailyLoginViewMediator, () => new OpenWeaponDailyLoginView()),
  popup(OpenWeaponExchangeCmd, OpenWeaponExchangeViewMediator, () => new OpenWeaponExchangeView()),
  popup(OpenWeaponGiftCmd, OpenWeaponGiftViewMediator, () => new OpenWeaponGiftView()),
  popup(OpenWeaponMineCmd, OpenWeaponMineViewMediator, () => new OpenWeaponMineView()),
]);
