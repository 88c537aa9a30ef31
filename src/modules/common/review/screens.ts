import { popup, registerScreens } from '@/view';
import { QuestsSeeInfoCmd } from '../commands';
import { QuestsSeeInfoView } from './QuestsSeeInfoView';
import { QuestsSeeInfoViewMediator } from './QuestsSeeInfoViewMediator';

registerScreens([popup(QuestsSeeInfoCmd, QuestsSeeInfoViewMediator, () => new QuestsSeeInfoView())]);
