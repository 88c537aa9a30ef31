import { popup, registerScreens } from '@/view';
import { WarriorAwakenResetCmd, WarriorResetCmd, WarriorResetLearnCmd } from '../../commands';
import { WarriorResetLearnView } from './WarriorResetLearnView';
import { WarriorResetLearnViewMediator } from './WarriorResetLearnViewMediator';
import { awakenResetOffer, rebirthOffer, WarriorResetView } from './WarriorResetView';
import { WarriorAwakenResetViewMediator, WarriorResetViewMediator } from './WarriorResetViewMediator';

registerScreens([
  popup(WarriorResetCmd, WarriorResetViewMediator, (warrior) => new WarriorResetView(warrior, rebirthOffer(warrior))),
  popup(
    WarriorAwakenResetCmd,
    WarriorAwakenResetViewMediator,
    ({ warrior, awardList }) => new WarriorResetView(warrior, awakenResetOffer(warrior, awardList)),
  ),
  popup(WarriorResetLearnCmd, WarriorResetLearnViewMediator, () => new WarriorResetLearnView(true)),
]);
