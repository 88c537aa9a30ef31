import { popup, registerScreens } from '@/view';
import { XuyuMirageCmd, XuyuMirageResetCmd } from '../../commands';
import { XuyuMirageResetView } from './XuyuMirageResetView';
import { XuyuMirageResetViewMediator } from './XuyuMirageResetViewMediator';
import { XuyuMirageView } from './XuyuMirageView';
import { XuyuMirageViewMediator } from './XuyuMirageViewMediator';

registerScreens([
  popup(XuyuMirageCmd, XuyuMirageViewMediator, () => new XuyuMirageView()),
  popup(XuyuMirageResetCmd, XuyuMirageResetViewMediator, () => new XuyuMirageResetView(true)),
]);
