import { popup, registerScreens } from '@/view';
import {
  XuyuMirageCmd,
  XuyuMirageDoubleAwardCmd,
  XuyuMirageResetCmd,
  XuyuMirageShopCmd,
  XuyuMirageWarriorCmd,
} from '../../commands';
import { XuyuMirageDoubleAwardView } from './XuyuMirageDoubleAwardView';
import { XuyuMirageDoubleAwardViewMediator } from './XuyuMirageDoubleAwardViewMediator';
import { XuyuMirageResetView } from './XuyuMirageResetView';
import { XuyuMirageResetViewMediator } from './XuyuMirageResetViewMediator';
import { XuyuMirageShopView } from './XuyuMirageShopView';
import { XuyuMirageShopViewMediator } from './XuyuMirageShopViewMediator';
import { XuyuMirageView } from './XuyuMirageView';
import { XuyuMirageViewMediator } from './XuyuMirageViewMediator';
import { XuyuMirageWarriorView } from './XuyuMirageWarriorView';
import { XuyuMirageWarriorViewMediator } from './XuyuMirageWarriorViewMediator';

registerScreens([
  popup(XuyuMirageCmd, XuyuMirageViewMediator, () => new XuyuMirageView()),
  popup(XuyuMirageDoubleAwardCmd, XuyuMirageDoubleAwardViewMediator, () => new XuyuMirageDoubleAwardView(true)),
  popup(XuyuMirageResetCmd, XuyuMirageResetViewMediator, () => new XuyuMirageResetView(true)),
  popup(XuyuMirageShopCmd, XuyuMirageShopViewMediator, (event) => new XuyuMirageShopView(event)),
  popup(XuyuMirageWarriorCmd, XuyuMirageWarriorViewMediator, () => new XuyuMirageWarriorView(true)),
]);
