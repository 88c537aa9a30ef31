import { ElfAwakenResultCmd, ElfStarUpAlertCmd } from '@/modules/major/commands';
import { PlainMediator, page, popup, registerScreens } from '@/view';
import { ElfAwakenResultView } from './ElfAwakenResultView';

import { ElfStarUpAlertView } from './ElfStarUpAlertView';
import { ElfStarUpAlertViewMediator } from './ElfStarUpAlertViewMediator';
import { ElfStarUpView } from './ElfStarUpView';
import { ElfStarUpViewMediator } from './ElfStarUpViewMediator';

registerScreens([
  page(1900103, () => new ElfStarUpViewMediator(new ElfStarUpView())),
  popup(ElfStarUpAlertCmd, ElfStarUpAlertViewMediator, (c) => new ElfStarUpAlertView(c.itemArray, c.yesHandle)),
  popup(ElfAwakenResultCmd, PlainMediator, (elf) => new ElfAwakenResultView(elf)),
]);
