/*
 * Shows a questionnaire at the stage its record has reached: the invitation, a question, the
 * finished state with its award, or the award received. setData ties the view to a record, and
 * draw works out the whole stage from that record. The view sends nothing itself; the mediator
 * reads currQuestion and the typed answer from it.
 */
import { AwardStrip, lightButton, lightPoster, Stamp, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { Question } from '@/model/meta/activity/Question';
import type { Questionnaire } from '@/model/meta/activity/Questionnaire';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './QuestionnaireView.layout';
import { QuestionOptionView } from './QuestionOptionView';

const GAP = 11;

export interface QuestionnaireView extends Named<typeof layout> {}

/** Asks one question after the other, and pays for the answers. */
export class QuestionnaireView extends AbstractPopup {
  /** The tap that puts the keyboard away must not take the answer with it. */
  override closeAnyWhere = false;

  currQuestion: Question | null = null;
  private readonly awards = new AwardStrip(104, 'center');
  private readonly stamp = new Stamp();
  private itemViewList: QuestionOptionView[] = [];
  private record: Questionnaire | null = null;

  override createChildren(): void {
    super.createChildren();
    const { awardBox, awards } = this;
    lightPoster(this, 470, 170);
    lightButton(this.startBtn);
    showRedDot(this.receiveBtn, true);
    awardBox.addChild(awards).width = awardBox.width;
    this.stampBox.addChild(this.stamp);
  }

  setData(record: Questionnaire | null): void {
    this.record = record;
    follow(this, record, this.draw);
    this.draw();
  }

  private draw(): void {
    const { record, awards } = this;
    if (!record) return;
    const { finishQuestionnaire: isOver, questionnaireReceived: isPaid } = record;
    const question = this.findQuestion(record);
    // Compared as objects, so an update that leaves the question alone keeps the rows and the
    // scroll position, while a fresh object for the same question has its rows rebuilt.
    if (question !== this.currQuestion) this.showQuestion(question);
    const thanks = isOver ? '問卷已完成，多謝俠士指點！' : '花上片刻說說你的江湖見聞，便有好禮相贈。';
    writeIn(this.descBox, question?.desc ?? thanks, { size: 28, align: 'center', wraps: true });
    this.optionPanel.visible = !!question && !question.isFreeText;
    this.answerBox.visible = !!question?.isFreeText;
    this.awardBox.visible = !question;
    // Paid is tested first, because a paid questionnaire may be finished as well and must not show
    // its award as due.
    awards.setAwards(record.questionnaireAward ?? [], isPaid ? 'received' : isOver ? 'due' : 'none');
    this.startBtn.visible = !record.startQuestionnaireTime;
    this.nextBtn.visible = !!question;
    this.receiveBtn.visible = isOver && !isPaid;
    this.stamp.show(isPaid ? '已領取' : '');
  }

  /** The one that follows the last answer. */
  private findQuestion(record: Questionnaire): Question | null {
    const { currQuestionId: last, questionnaireMap, questionnaireList } = record;
    if (!record.startQuestionnaireTime || record.finishQuestionnaire) return null;
    // Nothing answered yet: the first question is due, or none while the list is empty.
    if (!last) return questionnaireList[0] ?? null;
    return record.getNextQuestion(last, questionnaireMap[last]?.answer ?? '');
  }

  private showQuestion(question: Question | null): void {
    // The old question is needed until its ticks are copied to the new object, so currQuestion
    // changes only afterwards. The rows come last and are built from options already ticked.
    const { optionPanel, currQuestion: last } = this;
    // After a new login it is the same question, whose answer may be half given.
    if (question?.templateId !== last?.templateId) this.answerArea.text = '';
    else for (const { templateId } of last?.getSelectOptions() ?? []) question?.refreshOptionsStatus(templateId);
    this.currQuestion = question;
    for (const view of this.itemViewList) view.destroy();
    let y = 0;
    this.itemViewList = (question?.options ?? []).map((option) => {
      const view = optionPanel.addChild(new QuestionOptionView());
      // The data goes in before the height is read, since a row sizes itself by its text. Rows 64
      // and 92 high put the next ones at 75 and 178.
      view.dataSource = option;
      view.pos(2, y);
      y += view.height + GAP;
      return view;
    });
    optionPanel.scrollTo(0, 0);
  }
}
