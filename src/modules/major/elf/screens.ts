import { popup, registerScreens } from '@/view';
import { ElfCmd } from '../commands';
import { ElfView } from './ElfView';
import { ElfViewMediator } from './ElfViewMediator';

registerScreens([popup(ElfCmd, ElfViewMediator, (context) => new ElfView(context))]);
