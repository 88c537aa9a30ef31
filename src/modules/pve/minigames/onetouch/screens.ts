import { popup, registerScreens } from '@/view';
import { OneTouchCmd, PreOneTouchCmd } from '../../commands';
import { OneTouchView } from './OneTouchView';
import { OneTouchViewMediator } from './OneTouchViewMediator';
import { PreOneTouchView } from './PreOneTouchView';
import { PreOneTouchViewMediator } from './PreOneTouchViewMediator';

registerScreens([
  popup(OneTouchCmd, OneTouchViewMediator, (context) => new OneTouchView(context)),
  popup(PreOneTouchCmd, PreOneTouchViewMediator, (pointId) => new PreOneTouchView(pointId)),
]);
