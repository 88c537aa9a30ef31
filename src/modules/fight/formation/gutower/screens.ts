import { popup, registerScreens } from '@/view';
import { GuTowerConditionCmd, GuTowerFightFormationCmd } from '../../commands';
import { GuTowerConditionView } from './GuTowerConditionView';
import { GuTowerConditionViewMediator } from './GuTowerConditionViewMediator';
import { GuTowerFightFormationView } from './GuTowerFightFormationView';
import { GuTowerFightFormationViewMediator } from './GuTowerFightFormationViewMediator';

registerScreens([
  popup(GuTowerFightFormationCmd, GuTowerFightFormationViewMediator, (record) => new GuTowerFightFormationView(record)),
  popup(GuTowerConditionCmd, GuTowerConditionViewMediator, (pointId) => new GuTowerConditionView(pointId)),
]);
