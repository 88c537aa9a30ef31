import { popup, registerScreens } from '@/view';
import { WarriorFormCmd } from '../../commands';
import { WarriorFormView } from './WarriorFormView';
import { WarriorFormViewMediator } from './WarriorFormViewMediator';

registerScreens([popup(WarriorFormCmd, WarriorFormViewMediator, (form) => new WarriorFormView(form))]);
