import { GameData } from '@/model/meta/GameData';
import { page, popup, registerScreens } from '@/view';
import { OpenSwopCmd, SwopExchangeCmd } from '../commands';
import { OpenSwopView } from './OpenSwopView';
import { OpenSwopViewMediator } from './OpenSwopViewMediator';
import { SwopBoxView } from './SwopBoxView';
import { SwopBoxViewMediator } from './SwopBoxViewMediator';
import { SwopBuyView } from './SwopBuyView';
import { SwopBuyViewMediator } from './SwopBuyViewMediator';
import { SwopExchangeView } from './SwopExchangeView';
import { SwopExchangeViewMediator } from './SwopExchangeViewMediator';

registerScreens([
  popup(OpenSwopCmd, OpenSwopViewMediator, (first) => new OpenSwopView(first)),
  popup(SwopExchangeCmd, SwopExchangeViewMediator, ({ swop, needId }) => new SwopExchangeView(swop, needId)),
  page(502402, () => new SwopBoxViewMediator(new SwopBoxView(GameData.profile.activityData.mergeSwop))),
  page(502403, () => new SwopBuyViewMediator(new SwopBuyView(GameData.profile.activityData.mergeSwop))),
  page(3100301, () => new SwopBoxViewMediator(new SwopBoxView(GameData.profile.activityData.openSwop))),
  page(3100302, () => new SwopBuyViewMediator(new SwopBuyView(GameData.profile.activityData.openSwop))),
]);
