import { popup, registerScreens } from '@/view';
import { XuyuMirageCmd, XuyuMirageDoubleAwardCmd, XuyuMirageResetCmd } from '../../commands';
import { XuyuMirageDoubleAwardView } from './XuyuMirageDoubleAwardView';
import { XuyuMirageDoubleAwardViewMediator } from './XuyuMirageDoubleAwardViewMediator';
import { XuyuMirageResetView } from './XuyuMirageResetView';
import { XuyuMirageResetViewMediator } from './XuyuMirageResetViewMediator';
import { XuyuMirageView } from './XuyuMirageView';
import { XuyuMirageViewMediator } from './XuyuMirageViewMediator';

registerScreens([
  popup(XuyuMirageCmd, XuyuMirageViewMediator, () => new XuyuMirageView()),
  popup(XuyuMirageDoubleAwardCmd, XuyuMirageDoubleAwardViewMediator, () => new XuyuMirageDoubleAwardView(true)),
  popup(XuyuMirageResetCmd, XuyuMirageResetViewMediator, () => new XuyuMirageResetView(true)),
]);
