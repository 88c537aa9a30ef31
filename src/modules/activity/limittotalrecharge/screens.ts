import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import { LimitTotalRechargeCmd } from '../commands';
import { LimitTotalRechargeView } from './LimitTotalRechargeView';
import { LimitTotalRechargeViewMediator } from './LimitTotalRechargeViewMediator';

registerScreens([
  // The activity may end while the script loads.
  guarded(
    (_, open) => GameData.giftData.limitTotalRecharge && open(),
    popup(LimitTotalRechargeCmd, LimitTotalRechargeViewMediator, () => new LimitTotalRechargeView(true)),
  ),
]);
