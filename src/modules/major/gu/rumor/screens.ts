import { GuRumorAlertCmd, GuRumorCmd } from '@/modules/major/commands';
import { popup, registerScreens } from '@/view';
import { GuRumorAlertView } from './GuRumorAlertView';
import { GuRumorAlertViewMediator } from './GuRumorAlertViewMediator';
import { GuRumorView } from './GuRumorView';
import { GuRumorViewMediator } from './GuRumorViewMediator';

registerScreens([
  popup(GuRumorCmd, GuRumorViewMediator, () => new GuRumorView()),
  popup(GuRumorAlertCmd, GuRumorAlertViewMediator, (rumor) => new GuRumorAlertView(rumor)),
]);
