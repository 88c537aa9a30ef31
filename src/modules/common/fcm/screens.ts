/*
 * Registers on import which mediator and view belong to each command: the form as a top screen,
 * the notice as a popup.
 */
import { popup, registerScreens, top } from '@/view';
import { FcmAuthCmd, FcmTipCmd } from '../commands';
import { FcmAuthView } from './FcmAuthView';
import { FcmAuthViewMediator } from './FcmAuthViewMediator';
import { FcmTipView } from './FcmTipView';
import { FcmTipViewMediator } from './FcmTipViewMediator';

registerScreens([
  top(FcmAuthCmd, FcmAuthViewMediator, () => new FcmAuthView(true)),
  popup(FcmTipCmd, FcmTipViewMediator, () => new FcmTipView(true)),
]);
