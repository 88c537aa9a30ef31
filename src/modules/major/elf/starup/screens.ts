import { ElfAwakenResultCmd, ElfStarUpAlertCmd } from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { ElfAwakenResultView } from './ElfAwakenResultView';
import { ElfAwakenResultViewMediator } from './ElfAwakenResultViewMediator';
import { ElfStarUpAlertView } from './ElfStarUpAlertView';
import { ElfStarUpAlertViewMediator } from './ElfStarUpAlertViewMediator';
import { ElfStarUpView } from './ElfStarUpView';
import { ElfStarUpViewMediator } from './ElfStarUpViewMediator';

registerScreens([
  page(1900103, () => new ElfStarUpViewMediator(new ElfStarUpView())),
  popup(ElfStarUpAlertCmd, ElfStarUpAlertViewMediator, (c) => new ElfStarUpAlertView(c.itemArray, c.yesHandle)),
  popup(ElfAwakenResultCmd, ElfAwakenResultViewMediator, (elf) => new ElfAwakenResultView(elf)),
]);
