/*
 * Ties the turntable's command to its popup, building the view from the command's context.
 */
import { popup, registerScreens } from '@/view';
import { BoxTurntableCmd } from '../commands';
import { BoxTurntableView } from './BoxTurntableView';
import { BoxTurntableViewMediator } from './BoxTurntableViewMediator';

registerScreens([popup(BoxTurntableCmd, BoxTurntableViewMediator, (context) => new BoxTurntableView(context))]);
