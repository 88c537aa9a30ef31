/*
 * Ties each platform popup to the command that opens it. An entry pairs the command with the
 * mediator that drives the popup and a function that builds its view, so no view is made while the
 * table is being set up. Nothing is exported: importing the module is what registers the entries.
 */
import { Gift } from '@/model/meta/shop/Gift';
import { popup, registerScreens } from '@/view';
import {
  AlipayAddHomeCmd,
  AlipayAddHomeInfoCmd,
  AlipayQrCodeCmd,
  DySideBarCmd,
  GameClubSignCmd,
  HwCollectCmd,
  WeChatCmd,
  WmMiniGamePayCmd,
  WxCollectCmd,
} from '../commands';
import { AlipayAddHomeInfoView } from './AlipayAddHomeInfoView';
import { AlipayAddHomeInfoViewMediator } from './AlipayAddHomeInfoViewMediator';
import { AlipayAddHomeView } from './AlipayAddHomeView';
import { AlipayAddHomeViewMediator } from './AlipayAddHomeViewMediator';
import { AlipayQrCodeView } from './AlipayQrCodeView';
import { AlipayQrCodeViewMediator } from './AlipayQrCodeViewMediator';
import { CollectView } from './CollectView';
import { DySideBarView } from './DySideBarView';
import { DySideBarViewMediator } from './DySideBarViewMediator';
import { GameClubSignView } from './GameClubSignView';
import { GameClubSignViewMediator } from './GameClubSignViewMediator';
import { HwCollectViewMediator } from './HwCollectViewMediator';
import { WeChatView } from './WeChatView';
import { WeChatViewMediator } from './WeChatViewMediator';
import { WmMiniGamePayView } from './WmMiniGamePayView';
import { WmMiniGamePayViewMediator } from './WmMiniGamePayViewMediator';
import { WxCollectViewMediator } from './WxCollectViewMediator';

// What a command carries reaches the function as its argument: AlipayQrCodeCmd hands over the
// address itself, WmMiniGamePayCmd an object with a `url`. HwCollectCmd and WxCollectCmd share
// CollectView and differ in their gift and their mediator, so a change to that view shows in both.
registerScreens([
  popup(AlipayAddHomeCmd, AlipayAddHomeViewMediator, () => new AlipayAddHomeView(true)),
  popup(AlipayAddHomeInfoCmd, AlipayAddHomeInfoViewMediator, () => new AlipayAddHomeInfoView()),
  popup(AlipayQrCodeCmd, AlipayQrCodeViewMediator, (url) => new AlipayQrCodeView(url)),
  popup(DySideBarCmd, DySideBarViewMediator, () => new DySideBarView()),
  popup(GameClubSignCmd, GameClubSignViewMediator, () => new GameClubSignView(true)),
  popup(HwCollectCmd, HwCollectViewMediator, () => new CollectView(Gift.COLLECT_HW)),
  popup(WeChatCmd, WeChatViewMediator, () => new WeChatView(true)),
  popup(WmMiniGamePayCmd, WmMiniGamePayViewMediator, ({ url }) => new WmMiniGamePayView(url)),
  popup(WxCollectCmd, WxCollectViewMediator, () => new CollectView(Gift.COLLECT_WX)),
]);
