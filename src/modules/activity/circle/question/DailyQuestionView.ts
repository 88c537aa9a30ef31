import {
  ActivityHead,
  AwardBoxBar,
  answerTabs,
  type BoxStop,
  type ButtonTabData,
  type ButtonTabDataList,
  CommonHeadView,
  Sparkles,
} from '@/component';
import type { Named } from '@/component/layout';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Dispatcher, drawPicture, drawRichText, measureRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { DailyQuestion } from '@/model/meta/circle/DailyQuestion';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { DailyQuestionAnswerItem } from './DailyQuestionAnswerItem';
import type layout from './DailyQuestionView.layout';

const RULE = 8003;
/** Who asks. */
const TEACHER = 110105;
const PADDING = 22;
const LIGHTS = { width: 360, height: 220, number: 14, seed: ActivityId.DAILY_QUESTION };

interface GiftStop extends BoxStop {
  id: number;
}

export interface DailyQuestionView extends Named<typeof layout> {}

/** A question with its options, and gifts for right answers. Raises "E_ANSWER" with an option's number, and "E_RECEIVE" with a gift's id. */
export class DailyQuestionView extends AbstractFullPopup {
  private readonly gifts = new AwardBoxBar<GiftStop>({ length: 636, badge: '答對' });
  private question: DailyQuestion | null = null;
  private tabs: ButtonTabDataList<string> | null = null;
  /** Which question the tabs belong to. */
  private shown = '';

  override createChildren(): void {
    super.createChildren();
    const head = this.headBox.addChild(
      new ActivityHead({ picture: 'ui/bg/circle/question.jpg', title: '每日一問', mark: '時', rule: RULE }),
    );
    const activity = GameData.activityData.getActivity(ActivityId.DAILY_QUESTION);
    head.setTime(activity?.isRunning() ? activity.stopTime : 0);
    head.scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -280);
    this.headBoxLeft.addChild(new CommonHeadView(96, 80)).setData(TEACHER);
    this.answerList.itemRender = DailyQuestionAnswerItem;
    this.giftBox.addChild(this.gifts).on('E_CLICK', this, this.onGift);
    this.on('TAB_SELECTED', this, this.onAnswer);
    follow(this, GameData.profile.getCd(CounterId.DAILY_QUESTIONS), this.drawRest);
  }

  setData(question: DailyQuestion | null): void {
    this.question = question;
    follow(this, question, this.draw);
    if (question) this.draw();
  }

  private draw(): void {
    const { question } = this;
    if (!question) return;
    const { id, desc, answers, selectIndex } = question;
    const shown = `${id} ${answers}`;
    if (shown !== this.shown) {
      this.shown = shown;
      this.tabs = answerTabs(answers);
      this.answerList.array = this.tabs.itemList;
      this.writeDesc(desc);
    }
    const chosen = this.tabs?.itemList[selectIndex - 1];
    if (chosen) this.tabs!.select(chosen);
    for (const tab of this.tabs?.itemList ?? []) tab.update();
    this.drawGifts();
    this.drawRest();
  }

  private drawGifts(): void {
    const { dailyQuestionNum: right, dailyQuestionReceives: taken } = GameData.profile.activityData.dailyQuestions;
    const stops = GameConfig.getSheetList('dailyQuestionGift', 'needQuestion').map(
      ({ id, needQuestion: need, awardList: [award] }): GiftStop => ({
        id,
        need,
        award,
        state: taken.includes(id) ? 'taken' : right >= need ? 'due' : 'closed',
      }),
    );
    this.gifts.setData(right, stops);
  }

  private drawRest(): void {
    const left = GameData.profile.getCd(CounterId.DAILY_QUESTIONS).getValue();
    const isOpen = !!this.question?.isOpen();
    this.restLabel.text = left || isOpen ? GameResource.fill('今日還可回答{0}題', left) : '今日的問題已答完，明日再來';
    this.nextBtn.visible = !isOpen && left > 0;
  }

  private writeDesc(desc: string): void {
    const { graphics, width, height } = this.descBox;
    const markup = TextUtil.parse(desc, null, TextUtil.colorBrightMap);
    const style = {
      ...({ font: 'body', size: 26, color: onPaper.text, leading: 6 } as const),
      width: width - 2 * PADDING,
      wordWrap: true,
    };
    const text = measureRichText(markup, style);
    graphics.clear();
    drawPicture(graphics, skinUrl('bubble'), 0, 0, width, height, { grid: skinGrid('bubble') });
    drawRichText(graphics, markup, PADDING, (height - text.height) / 2, style);
  }

  private onAnswer(tab: ButtonTabData<string>): void {
    if (this.question?.isOpen()) Dispatcher.dispatch(this, 'E_ANSWER', Number(tab.label));
  }

  private onGift({ id, state }: GiftStop): void {
    if (state === 'due') Dispatcher.dispatch(this, 'E_RECEIVE', id);
  }
}
