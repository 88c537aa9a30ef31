import { popup, registerScreens } from '@/view';
import {
  ContestCmd,
  ContestDailyLoginCmd,
  ContestExchangeCmd,
  ContestExchangeItemCmd,
  ContestInfoCmd,
  ContestQuestsCmd,
  ContestRankCmd,
} from '../commands';
import { ContestDailyLoginView } from './ContestDailyLoginView';
import { ContestDailyLoginViewMediator } from './ContestDailyLoginViewMediator';
import { ContestExchangeItemView } from './ContestExchangeItemView';
import { ContestExchangeItemViewMediator } from './ContestExchangeItemViewMediator';
import { ContestExchangeView } from './ContestExchangeView';
import { ContestExchangeViewMediator } from './ContestExchangeViewMediator';
import { ContestInfoView } from './ContestInfoView';
import { ContestInfoViewMediator } from './ContestInfoViewMediator';
import { ContestQuestsView } from './ContestQuestsView';
import { ContestQuestsViewMediator } from './ContestQuestsViewMediator';
import { ContestRankView } from './ContestRankView';
import { ContestRankViewMediator } from './ContestRankViewMediator';
import { ContestView } from './ContestView';
import { ContestViewMediator } from './ContestViewMediator';

registerScreens([
  popup(ContestCmd, ContestViewMediator, () => new ContestView()),
  popup(ContestDailyLoginCmd, ContestDailyLoginViewMediator, () => new ContestDailyLoginView()),
  popup(ContestExchangeCmd, ContestExchangeViewMediator, () => new ContestExchangeView()),
  popup(ContestExchangeItemCmd, ContestExchangeItemViewMediator, (context) => new ContestExchangeItemView(context)),
  popup(ContestInfoCmd, ContestInfoViewMediator, (featureId) => new ContestInfoView(featureId)),
  popup(ContestQuestsCmd, ContestQuestsViewMediator, () => new ContestQuestsView(true)),
  popup(ContestRankCmd, ContestRankViewMediator, () => new ContestRankView(true)),
]);
