import { SwordTrainFightResultCmd } from '@/modules/fight/commands';
import { page, popup, registerScreens } from '@/view';
import { SwordTrainCmd } from '../../commands';
import { SwordCopperTrainView } from './SwordCopperTrainView';
import { SwordCopperTrainViewMediator } from './SwordCopperTrainViewMediator';
import { SwordTrainFightResultView } from './SwordTrainFightResultView';
import { SwordTrainFightResultViewMediator } from './SwordTrainFightResultViewMediator';
import { SwordTrainView } from './SwordTrainView';
import { SwordTrainViewMediator } from './SwordTrainViewMediator';

registerScreens([
  popup(SwordTrainCmd, SwordTrainViewMediator, (feature) => new SwordTrainView(feature)),
  page(1005010701, () => new SwordCopperTrainViewMediator(new SwordCopperTrainView(1))),
  page(1005010702, () => new SwordCopperTrainViewMediator(new SwordCopperTrainView(2))),
  popup(
    SwordTrainFightResultCmd,
    SwordTrainFightResultViewMediator,
    (context) => new SwordTrainFightResultView(context),
  ),
]);
