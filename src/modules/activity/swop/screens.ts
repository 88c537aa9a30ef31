import { mergeSwop, openSwop } from '@/model/meta/activity/Swop';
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
  page(502402, () => new SwopBoxViewMediator(new SwopBoxView(mergeSwop))),
  page(502403, () => new SwopBuyViewMediator(new SwopBuyView(mergeSwop))),
  page(3100301, () => new SwopBoxViewMediator(new SwopBoxView(openSwop))),
  page(3100302, () => new SwopBuyViewMediator(new SwopBuyView(openSwop))),
]);
