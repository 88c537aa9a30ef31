import { page, popup, registerScreens } from '@/view';
import { PermitCmd } from '../commands';
import { ContinuousRechargeView } from './ContinuousRechargeView';
import { ContinuousRechargeViewMediator } from './ContinuousRechargeViewMediator';
import { PermitView } from './PermitView';
import { PermitViewMediator } from './PermitViewMediator';
import { VersionForeshowView } from './VersionForeshowView';
import { VersionForeshowViewMediator } from './VersionForeshowViewMediator';

registerScreens([
  popup(PermitCmd, PermitViewMediator, (first) => new PermitView(first)),
  page(1010104, () => new ContinuousRechargeViewMediator(new ContinuousRechargeView())),
  page(1010105, () => new VersionForeshowViewMediator(new VersionForeshowView())),
]);
