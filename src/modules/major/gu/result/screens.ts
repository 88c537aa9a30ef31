import { GuActivateCmd, GuMutateCmd, GuStarUpgradeCmd, GuTalentCmd } from '@/modules/major/commands';
import { popup, registerScreens } from '@/view';
import { GuActivateViewMediator, GuResultMediator, GuStarUpgradeViewMediator, GuTalentViewMediator } from './mediators';
import { GuActivateView, GuMutateView, GuStarUpgradeView, GuTalentView } from './results';

registerScreens([
  popup(GuActivateCmd, GuActivateViewMediator, (context) => new GuActivateView(context)),
  popup(GuStarUpgradeCmd, GuStarUpgradeViewMediator, (context) => new GuStarUpgradeView(context)),
  popup(GuMutateCmd, GuResultMediator<GuMutateView>, (gu) => new GuMutateView(gu)),
  popup(GuTalentCmd, GuTalentViewMediator, (gu) => new GuTalentView(gu)),
]);
