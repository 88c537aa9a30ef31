/*
 * Registers the popup for WarriorInfoCmd, whose view is built from the context that the command
 * carries.
 */
import { popup, registerScreens } from '@/view';
import { WarriorInfoCmd } from '../commands';
import { WarriorInfoView } from './WarriorInfoView';
import { WarriorInfoViewMediator } from './WarriorInfoViewMediator';

registerScreens([popup(WarriorInfoCmd, WarriorInfoViewMediator, (context) => new WarriorInfoView(context))]);
