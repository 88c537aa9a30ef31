import { popup, registerScreens } from '@/view';
import { OneTouchCmd } from '../../commands';
import { OneTouchView } from './OneTouchView';
import { OneTouchViewMediator } from './OneTouchViewMediator';

registerScreens([popup(OneTouchCmd, OneTouchViewMediator, (context) => new OneTouchView(context))]);
