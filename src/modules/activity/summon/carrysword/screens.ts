/*
 * Registers the milestone screen behind a guard: the command opens it only while the activity is
 * running, and otherwise does nothing.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { guarded, popup, registerScreens } from '@/view';
import { CarrySwordCmd } from '../../commands';
import { CarrySwordView } from './CarrySwordView';
import { CarrySwordViewMediator } from './CarrySwordViewMediator';

registerScreens([
  guarded(
    (_, open) => GameData.activityData.isActivityRunning(ActivityId.CARRY_SWORD) && open(),
    popup(CarrySwordCmd, CarrySwordViewMediator, () => new CarrySwordView()),
  ),
]);
