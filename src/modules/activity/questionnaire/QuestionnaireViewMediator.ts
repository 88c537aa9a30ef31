/*
 * Links the questionnaire popup with its service. Taps become service calls, and the view redraws
 * from the shared record rather than from anything returned here.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { QuestionnaireService } from '@/model/service/activity/welfare/QuestionnaireService';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { QuestionnaireView } from './QuestionnaireView';

export class QuestionnaireViewMediator extends ActivityScreenMediator<QuestionnaireView> {
  protected override readonly activityId = ActivityId.QUESTIONNAIRE;
  private readonly service = this.getService(QuestionnaireService);

  override onRegister(): void {
    const { view } = this;
    view.setData(GameData.profile.activityData.questionnaire);
    view.startBtn.on('click', this, () => this.service.startQuestionnaire());
    view.nextBtn.on('click', this, this.getNextQuestion);
    view.receiveBtn.on('click', this, () => this.service.receiveQuestionnaireAward());
    // Looks up currQuestion at the time of the tap, because the question changes while the popup
    // stays open.
    view.on('E_QUESTIONNAIRE_OPTION_SELECTED', this, (id: number) => view.currQuestion?.refreshOptionsStatus(id));
    super.onRegister();
    // They may have been refused at the login.
    if (!GameData.profile.activityData.questionnaire.questionnaireList.length) this.service.getQuestionnaire();
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  private getNextQuestion(): void {
    const { currQuestion: question, answerArea } = this.view;
    // A choice question needs at least one ticked option before it is sent. Free text has no such
    // condition, and goes out as it stands in answerArea.
    if (!question || (!question.isFreeText && !question.getSelectOptions().length)) return;
    this.service.questionnaire(question.templateId, question.isFreeText ? answerArea.text : question.getAnswer());
  }
}
