/*
 * Registers one popup for quests of different types; the command's context supplies the type for
 * the view.
 */
import { popup, registerScreens } from '@/view';
import { ActivityQuestsCmd } from '../commands';
import { ActivityQuestsView } from './ActivityQuestsView';
import { ActivityQuestsViewMediator } from './ActivityQuestsViewMediator';

registerScreens([
  popup(ActivityQuestsCmd, ActivityQuestsViewMediator, ({ questsType }) => new ActivityQuestsView(questsType)),
]);
