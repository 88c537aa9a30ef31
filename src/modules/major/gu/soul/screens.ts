import { GuMuSoulLevelUpCmd, GuMuSoulUpgradeCmd } from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { GuMuSoulView } from './GuMuSoulView';
import { GuMuSoulViewMediator } from './GuMuSoulViewMediator';
import { SoulResultMediator } from './resultMediators';
import { GuMuSoulLevelUpView, GuMuSoulUpgradeView } from './results';

registerScreens([
  page(10021705, () => new GuMuSoulViewMediator(new GuMuSoulView())),
  popup(GuMuSoulLevelUpCmd, SoulResultMediator<GuMuSoulLevelUpView>, (context) => new GuMuSoulLevelUpView(context)),
  popup(GuMuSoulUpgradeCmd, SoulResultMediator<GuMuSoulUpgradeView>, () => new GuMuSoulUpgradeView()),
]);
