/*
 * Registers the raid's popup and its four pages as a side effect of being imported. The popup
 * belongs to MonsterCmd and passes `first` on to its view, while the pages go by the ids 502201 to
 * 502204.
 */
import { page, popup, registerScreens } from '@/view';
import { MonsterCmd } from '../../../commands';
import { MonsterAttView } from './MonsterAttView';
import { MonsterAttViewMediator } from './MonsterAttViewMediator';
import { MonsterExchangeView } from './MonsterExchangeView';
import { MonsterExchangeViewMediator } from './MonsterExchangeViewMediator';
import { MonsterGiftView } from './MonsterGiftView';
import { MonsterGiftViewMediator } from './MonsterGiftViewMediator';
import { MonsterQuestsView } from './MonsterQuestsView';
import { MonsterQuestsViewMediator } from './MonsterQuestsViewMediator';
import { MonsterView } from './MonsterView';
import { MonsterViewMediator } from './MonsterViewMediator';

// The factories build view and mediator together, so each call gives a new pair and nothing is
// built at import.
registerScreens([
  popup(MonsterCmd, MonsterViewMediator, (first) => new MonsterView(first)),
  page(502201, () => new MonsterAttViewMediator(new MonsterAttView())),
  page(502202, () => new MonsterQuestsViewMediator(new MonsterQuestsView())),
  page(502203, () => new MonsterGiftViewMediator(new MonsterGiftView())),
  page(502204, () => new MonsterExchangeViewMediator(new MonsterExchangeView())),
]);
