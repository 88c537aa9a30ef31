import { ElfResetCmd } from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { ElfResetView } from './ElfResetView';
import { ElfResetViewMediator } from './ElfResetViewMediator';
import { ElfResolveView } from './ElfResolveView';
import { ElfResolveViewMediator } from './ElfResolveViewMediator';

registerScreens([
  page(1900104, () => new ElfResolveViewMediator(new ElfResolveView())),
  popup(ElfResetCmd, ElfResetViewMediator, (elf) => new ElfResetView(elf)),
]);
