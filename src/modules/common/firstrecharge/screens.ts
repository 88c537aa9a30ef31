/*
 * Registers two popups on load, each pairing a command with its mediator and a factory for its
 * view. The second is guarded: open() is called only while GameData.giftData.afterRechargeGift is
 * truthy, otherwise its command shows nothing.
 */
import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import { AfterRechargeCmd, FirstRechargeCmd } from '../commands';
import { AfterRechargeView } from './AfterRechargeView';
import { AfterRechargeViewMediator } from './AfterRechargeViewMediator';
import { FirstRechargeView } from './FirstRechargeView';
import { FirstRechargeViewMediator } from './FirstRechargeViewMediator';

registerScreens([
  popup(FirstRechargeCmd, FirstRechargeViewMediator, () => new FirstRechargeView(true)),
  // The last pack may run out while the script loads.
  guarded(
    (_, open) => GameData.giftData.afterRechargeGift && open(),
    popup(AfterRechargeCmd, AfterRechargeViewMediator, () => new AfterRechargeView(true)),
  ),
]);
