/*
 * Registers the questionnaire popup on import, with its command, its mediator and its view.
 */
import { popup, registerScreens } from '@/view';
import { QuestionnaireCmd } from '../commands';
import { QuestionnaireView } from './QuestionnaireView';
import { QuestionnaireViewMediator } from './QuestionnaireViewMediator';

registerScreens([popup(QuestionnaireCmd, QuestionnaireViewMediator, () => new QuestionnaireView(true))]);
