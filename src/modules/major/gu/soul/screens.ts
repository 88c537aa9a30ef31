import { GuMuSoulLevelUpCmd, GuMuSoulUpgradeCmd } from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { GuMuSoulView } from './GuMuSoulView';
import { GuMuSoulViewMediator } from './GuMuSoulViewMediator';
import { GuMuSoulLevelUpViewMediator, GuMuSoulUpgradeViewMediator } from './resultMediators';
import { GuMuSoulLevelUpView, GuMuSoulUpgradeView } from './results';

registerScreens([
  page(10021705, () => new GuMuSoulViewMediator(new GuMuSoulView())),
  popup(GuMuSoulLevelUpCmd, GuMuSoulLevelUpViewMediator, (context) => new GuMuSoulLevelUpView(context)),
  popup(GuMuSoulUpgradeCmd, GuMuSoulUpgradeViewMediator, () => new GuMuSoulUpgradeView()),
]);
