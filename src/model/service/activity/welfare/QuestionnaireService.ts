import { ActivityId } from '@/conf/activity/ActivityId';
import { AwardItem } from '@/conf/item/AwardItem';
import { AwardResultView, type Goods } from '@/core/ui';
import { Question, type QuestionRecord } from '@/model/meta/activity/Question';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';

const FEATURE = 31002;

declare module '@/core/mvc' {
  interface Answers {
    46303: { questions: QuestionRecord[]; awards: Goods[] };
    46304: number; // when the player has begun, ms
    46305: { templateId: number; answer: string } | null; // the answer that was taken down
    46306: Goods[] | null; // the award
  }
}

/** The questionnaire: a question at a time, and an award after the last. */
export class QuestionnaireService extends DailyService {
  private readonly record = GameData.profile.activityData.questionnaire;

  override onRegister() {
    super.onRegister();
    this.onRpc(46303, this.setQuestionnaireList);
    this.onRpc(46304, this.setStartQuestionnaire);
    this.onRpc(46305, this.setQuestionnaire);
    this.onRpc(46306, this.setQuestionnaireReceived);
    this.onActivity(ActivityId.QUESTIONNAIRE, { start: this.resetQuestionnaire });
  }

  override onInitialize() {
    super.onInitialize();
    this.getQuestionnaire();
  }

  /** Asks for the questions, with the answers that were given. */
  getQuestionnaire(): void {
    if (GameData.activityData.isActivityRunning(ActivityId.QUESTIONNAIRE)) this.rpc(REMOTE, 'getQuestionnaire');
  }

  startQuestionnaire(): void {
    this.rpcOnce(REMOTE, 'startQuestionnaire');
  }

  questionnaire(templateId: number, answer: string): void {
    this.rpcOnce(REMOTE, 'questionnaire', [templateId, answer]);
  }

  receiveQuestionnaireAward(): void {
    const { finishQuestionnaire, questionnaireReceived } = this.record;
    if (
      !finishQuestionnaire ||
      questionnaireReceived ||
      !GameData.activityData.isActivityRunning(ActivityId.QUESTIONNAIRE)
    )
      return;
    this.rpcOnce(REMOTE, 'receiveQuestionnaireAward');
  }

  /** Another run begins with questions of its own. */
  private resetQuestionnaire() {
    this.record.setData({
      startQuestionnaireTime: 0,
      currQuestionId: 0,
      finishQuestionnaire: false,
      questionnaireReceived: false,
      questionnaireList: [],
      questionnaireMap: {},
      questionnaireAward: null,
    });
    this.questionnaireChanged();
    GameData.featureData.openFeatureList(FEATURE);
    this.getQuestionnaire();
  }

  private questionnaireChanged() {
    this.record.update();
    this.checkTip();
  }

  private setQuestionnaireList({ questions = [], awards }: { questions: QuestionRecord[]; awards: Goods[] }) {
    this.record.questionnaireList = questions.map((question) => new Question(question));
    this.record.questionnaireMap = Object.fromEntries(
      this.record.questionnaireList.map((one) => [one.templateId, one]),
    );
    this.record.questionnaireAward = AwardItem.generate(awards);
    this.questionnaireChanged();
  }

  private setStartQuestionnaire(time: number) {
    this.answered('startQuestionnaire');
    if (!time) return;
    this.record.setData({
      startQuestionnaireTime: time,
      currQuestionId: 0,
      finishQuestionnaire: false,
      questionnaireReceived: false,
    });
    this.questionnaireChanged();
  }

  private setQuestionnaire(answered: { templateId: number; answer: string } | null) {
    this.answered('questionnaire', answered?.templateId);
    if (!answered) return;
    const { templateId, answer } = answered;
    const question = this.record.questionnaireMap[templateId];
    this.record.currQuestionId = templateId;
    if (question) question.answer = answer;
    this.record.finishQuestionnaire = !this.record.getNextQuestion(templateId, answer);
    this.questionnaireChanged();
  }

  private setQuestionnaireReceived(awards: Goods[] | null) {
    this.answered('receiveQuestionnaireAward');
    if (awards) AwardResultView.alert({ awardList: awards });
    this.record.questionnaireReceived = true;
    this.questionnaireChanged();
    GameData.featureData.openFeatureList(FEATURE);
  }

  protected countTip() {
    if (!GameData.activityData.isActivityRunning(ActivityId.QUESTIONNAIRE)) return;
    GameData.featureData.getFeature(FEATURE).setTipNum(Number(!this.record.questionnaireReceived));
  }
}
