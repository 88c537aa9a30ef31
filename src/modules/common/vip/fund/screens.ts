import type { TabContext } from '@/model/meta/TabContext';
import { page, popup, registerScreens } from '@/view';
import { FundGiftChooseCmd, FundGiftShowAllCmd, type VipOpening } from '../../commands';
import { FundGiftChooseView } from './FundGiftChooseView';
import { FundGiftChooseViewMediator } from './FundGiftChooseViewMediator';
import { FundGiftEnterView } from './FundGiftEnterView';
import { FundGiftEnterViewMediator } from './FundGiftEnterViewMediator';
import { FundGiftShowAllView } from './FundGiftShowAllView';
import { FundGiftShowAllViewMediator } from './FundGiftShowAllViewMediator';
import { FundGiftView } from './FundGiftView';
import { FundGiftViewMediator } from './FundGiftViewMediator';

registerScreens([
  page(910108, (tab?: TabContext<VipOpening>) => new FundGiftEnterViewMediator(new FundGiftEnterView(tab))),
  page([91010801, 91010802], (_, feature) => new FundGiftViewMediator(new FundGiftView(feature), feature.id)),
  popup(FundGiftChooseCmd, FundGiftChooseViewMediator, (day) => new FundGiftChooseView(day)),
  popup(FundGiftShowAllCmd, FundGiftShowAllViewMediator, (group) => new FundGiftShowAllView(group)),
]);
