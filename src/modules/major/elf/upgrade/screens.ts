import { page, registerScreens } from '@/view';
import { ElfUpgradeView } from './ElfUpgradeView';
import { ElfUpgradeViewMediator } from './ElfUpgradeViewMediator';

registerScreens([page(1900102, () => new ElfUpgradeViewMediator(new ElfUpgradeView()))]);
