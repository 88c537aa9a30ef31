import { answerTabs, type ButtonTabData, type ButtonTabDataList, CommonHeadView } from '@/component';
import type { Named } from '@/component/layout';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { CounterId } from '@/conf/profile/CounterId';
import { Dispatcher, drawPicture, drawRichText, measureRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FavorInteractGuessView.layout';
import { FavorInteractGuessViewItem } from './FavorInteractGuessViewItem';

const PADDING = 20;

export interface FavorInteractGuessView extends Named<typeof layout> {}

/** A partner's question. `nextBtn` raises "RANDOM_QUESTION". */
export class FavorInteractGuessView extends AbstractPopup {
  private tabs: ButtonTabDataList<string> | null = null;

  constructor(readonly favorNpc: FavorNpc) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.headBox.addChild(new CommonHeadView(96, 80)).setData(this.favorNpc.getWarrior().getBodyAssets());
    this.answerList.itemRender = FavorInteractGuessViewItem;
    this.nextBtn.on('click', this, () => Dispatcher.dispatch(this, 'RANDOM_QUESTION'));
    follow(this, GameData.profile.getCd(CounterId.FAVOR_GAMES), this.drawRest);
    this.drawRest();
  }

  get isJudged(): boolean {
    return !!FavorInteractGuessViewItem.question?.rightAnswer;
  }

  /** Shows what he asks; nothing while he thinks. */
  showQuestion(): void {
    const { question } = this.favorNpc;
    FavorInteractGuessViewItem.question = question;
    this.tabs = answerTabs(question?.answer ?? []);
    this.answerList.array = this.tabs.itemList;
    this.writeDesc(question?.desc ?? '……');
    this.drawRest();
  }

  select(tab: ButtonTabData<string>): void {
    this.tabs?.select(tab);
  }

  /** The right answer is known. */
  refreshAnswers(): void {
    this.answerList.refresh();
    for (const tab of this.tabs?.itemList ?? []) tab.update();
    this.drawRest();
  }

  private writeDesc(desc: string): void {
    const { graphics, width, height } = this.descBox;
    const markup = TextUtil.parse(desc, null, TextUtil.colorBrightMap);
    const style = {
      font: 'body',
      size: 24,
      color: onPaper.text,
      leading: 6,
      width: width - 2 * PADDING,
      wordWrap: true,
    } as const;
    const text = measureRichText(markup, style);
    graphics.clear();
    drawPicture(graphics, skinUrl('bubble'), 0, 0, width, height, { grid: skinGrid('bubble') });
    drawRichText(graphics, markup, PADDING, (height - text.height) / 2, style);
  }

  private drawRest(): void {
    const left = GameData.profile.getCd(CounterId.FAVOR_GAMES).getValue();
    this.restLabel.text = GameResource.fill('今日剩餘互動{0}次', left);
    this.nextBtn.visible = this.isJudged && left > 0;
    this.hintLabel.visible = !this.isJudged;
  }
}
