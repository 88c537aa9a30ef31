/*
 * Registers the screens of the permit when the module is imported, so the import alone has an
 * effect and must come before any of them is opened. Popups are tied to a command and pages to a
 * numeric id.
 */
import { page, popup, registerScreens } from '@/view';
import { BuyPermitCmd, PermitCmd } from '../commands';
import { BuyPermitView } from './BuyPermitView';
import { BuyPermitViewMediator } from './BuyPermitViewMediator';
import { ContinuousRechargeView } from './ContinuousRechargeView';
import { ContinuousRechargeViewMediator } from './ContinuousRechargeViewMediator';
import { PermitView } from './PermitView';
import { PermitViewMediator } from './PermitViewMediator';
import { PvePointPermitView } from './PvePointPermitView';
import { PvePointPermitViewMediator } from './PvePointPermitViewMediator';
import { VersionForeshowView } from './VersionForeshowView';
import { VersionForeshowViewMediator } from './VersionForeshowViewMediator';

// A popup's view is built from the argument that its factory receives, with the mediator class
// given apart. A page's factory takes nothing and returns the mediator already holding its view.
registerScreens([
  popup(PermitCmd, PermitViewMediator, (first) => new PermitView(first)),
  popup(BuyPermitCmd, BuyPermitViewMediator, (permit) => new BuyPermitView(permit)),
  page(1010101, () => new PvePointPermitViewMediator(new PvePointPermitView())),
  page(1010104, () => new ContinuousRechargeViewMediator(new ContinuousRechargeView())),
  page(1010105, () => new VersionForeshowViewMediator(new VersionForeshowView())),
]);
