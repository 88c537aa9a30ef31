/*
 * Registers the resonance popup, its info page and the upgrade popup. The popups build their views
 * from what their commands carry, a feature or a level, whereas the page takes nothing and makes
 * its view and mediator together.
 */
import { page, popup, registerScreens } from '@/view';
import { ResonateCmd, ResonateUpgradeCmd } from '../../commands';
import { ResonateInfoView } from './ResonateInfoView';
import { ResonateInfoViewMediator } from './ResonateInfoViewMediator';
import { ResonateUpgradeView } from './ResonateUpgradeView';
import { ResonateUpgradeViewMediator } from './ResonateUpgradeViewMediator';
import { ResonateView } from './ResonateView';
import { ResonateViewMediator } from './ResonateViewMediator';

registerScreens([
  popup(ResonateCmd, ResonateViewMediator, (feature) => new ResonateView(feature)),
  page(10030701, () => new ResonateInfoViewMediator(new ResonateInfoView())),
  popup(ResonateUpgradeCmd, ResonateUpgradeViewMediator, (level) => new ResonateUpgradeView(level)),
]);
