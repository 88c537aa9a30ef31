import { GameData } from '@/model/meta/GameData';
import { CARRY_SWORD } from '@/model/meta/summon/CarrySword';
import { guarded, popup, registerScreens } from '@/view';
import { CarrySwordCmd } from '../../commands';
import { CarrySwordView } from './CarrySwordView';
import { CarrySwordViewMediator } from './CarrySwordViewMediator';

registerScreens([
  guarded(
    (_, open) => GameData.activityData.isActivityRunning(CARRY_SWORD) && open(),
    popup(CarrySwordCmd, CarrySwordViewMediator, () => new CarrySwordView()),
  ),
]);
