import { answerTabs, type ButtonTabData, type ButtonTabDataList, CdView, TalkView } from '@/component';
import type { Named } from '@/component/layout';
import { paper, seal } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import { CircleFavorInteractAnswerView } from './CircleFavorInteractAnswerView';
import type layout from './CircleFavorInteractView.layout';
import { talksLeft } from './CircleFavorView';

export interface CircleFavorInteractView extends Named<typeof layout> {}

/** A talk with the favoured partner, who asks something in the end. */
export class CircleFavorInteractView extends AbstractPopup {
  override closeAnyWhere = false;
  private readonly talk = new TalkView();
  private tabs: ButtonTabDataList<string> | null = null;

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { talk, talkBox, answerList } = this;
    const { circleFavor: record } = GameData.profile.activityData;
    const form = GameConfig.getWarriorFormTemplate(record.circleFavorWarriorId);
    this.body.skin = AssetsUtil.getBodyUrl(form?.actualAssets ?? 0);
    this.nameLabel.text = form?.name ?? '';
    this.cdBg.addChild(new CdView(talksLeft())).centerY = 0;
    talkBox.addChild(talk).size(talkBox.width, talkBox.height);
    answerList.itemRender = CircleFavorInteractAnswerView;
    follow(this, record, this.drawLevel);
    this.drawLevel();
    this.clearAnswers();
  }

  /** The partner thinks about an answer. */
  get isAsking(): boolean {
    return this.answerList.disabled;
  }

  /** What was said before stands there at once. */
  setData(): void {
    this.talk.setLines(GameData.circleActivityData.favorMsgList);
    this.setAnswerList();
  }

  /** Plays what is new: what leads to a question, or what follows an answer. */
  showContent(beforeAnswer: boolean): void {
    if (beforeAnswer) this.clearAnswers();
    this.talk.play(() => (beforeAnswer ? this.setAnswerList() : this.showResult()));
  }

  select(tab: ButtonTabData<string>): void {
    this.tabs?.select(tab);
    this.answerList.disabled = true;
  }

  /** He hasn't heard the answer. */
  release(): void {
    this.answerList.disabled = false;
  }

  /** Shows what each answer would have brought, and the way on. */
  showResult(): void {
    const hasMore = GameData.profile.getCd(CounterId.CIRCLE_FAVOR_TALKS).getValue() > 0;
    this.answerList.disabled = false;
    for (const tab of this.tabs?.itemList ?? []) tab.update();
    this.nextBtn.visible = hasMore;
    this.returnBtn.visible = !hasMore;
  }

  private setAnswerList(): void {
    const { favorQuestion: question } = GameData.circleActivityData;
    this.clearAnswers();
    this.tabs = answerTabs(question?.answer ?? []);
    this.answerList.array = this.tabs.itemList;
    this.answerList.visible = true;
  }

  private clearAnswers(): void {
    this.nextBtn.visible = this.returnBtn.visible = this.answerList.visible = false;
    this.answerList.disabled = false;
    this.answerList.array = [];
  }

  private drawLevel(): void {
    const { circleFavorWarriorId: formId, circleFavorWarriorLevel: levels } = GameData.profile.activityData.circleFavor;
    const { graphics, width, height } = this.levelBox;
    const style = { font: 'title', size: 26, color: paper[50], align: 'center', valign: 'middle' } as const;
    graphics.clear();
    graphics.drawCircle(width / 2, height / 2, 23, seal[500], paper[100], 2);
    graphics.fillText(String(levels[formId] ?? 1), width / 2, height / 2, style);
  }
}
