import { page, popup, registerScreens } from '@/view';
import { VipCmd, VipLevelGiftCmd } from '../commands';
import { VipLevelGiftView } from './VipLevelGiftView';
import { VipLevelGiftViewMediator } from './VipLevelGiftViewMediator';
import { VipPowerView } from './VipPowerView';
import { VipPowerViewMediator } from './VipPowerViewMediator';
import { VipRechargeView } from './VipRechargeView';
import { VipRechargeViewMediator } from './VipRechargeViewMediator';
import { VipView } from './VipView';
import { VipViewMediator } from './VipViewMediator';

registerScreens([
  popup(VipCmd, VipViewMediator, (context) => new VipView(context)),
  page(910101, () => new VipRechargeViewMediator(new VipRechargeView())),
  page(910102, () => new VipPowerViewMediator(new VipPowerView())),
  popup(VipLevelGiftCmd, VipLevelGiftViewMediator, () => new VipLevelGiftView(true)),
]);
