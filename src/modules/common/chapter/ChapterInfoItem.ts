import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { NETWORK_LOST } from '@/core/mvc/scripts';
import { Ease, loader, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './ChapterInfoItem.layout';

const UNROLL_MS = 600;
/** So much shows of the paper while it is rolled up. */
const ROLLED = 86;
/** The picture's height on the lowest stage, and at most. */
const PICTURE = { least: 420, most: 507 };
const GAP = 20;

export interface ChapterInfoItem extends Named<typeof layout> {}

/** A chapter on a scroll of paper, to be read quest by quest. */
export class ChapterInfoItem extends AbstractFullPopup {
  /** The chapter's quests in reading order. The sheet's own neighbours would lead on into the next chapter. */
  private readonly questsList: number[];
  private page: number;
  private txtLoaded = false;

  constructor(readonly chapter: QuestsChapter) {
    super();
    this.questsList = chapter.getChapterTemplateArrById().map(({ questId }) => questId);
    this.page = Math.max(0, this.questsList.indexOf(GameData.profile.simpleData.chapterQuestsId));
  }

  get currentQuestsId(): number {
    return this.questsList[this.page];
  }

  override createChildren(): void {
    super.createChildren();
    const { chapter } = this;
    this.titleView.skin = AssetsUtil.getQuestsChapterInfoUrl(`quests_chapter_${chapter.id}`);
    this.picture.skin = AssetsUtil.getQuestsChapterInfoUrl(`view_${chapter.id}`);
    this.summaryDiv.text = chapter.getTemplate().summary;
    this.lastBtn.on('click', this, this.toLast);
    this.nextBtn.on('click', this, this.toNext);
    this.preLoadTxt();
  }

  override layout(): void {
    super.layout();
    const { paper, clipBox } = this;
    this.pictureBox.height = Math.min(PICTURE.most, PICTURE.least + ClientConfig.height - ClientConfig.designHeightMin);
    paper.height = ClientConfig.height - clipBox.top - clipBox.bottom;
    Tween.clearAll(paper);
    paper.y = ROLLED - paper.height;
    this.stack();
    if (this.txtLoaded) this.letDown();
  }

  override destroy(destroyChildren?: boolean): void {
    for (const url of this.questsList.flatMap(textUrl)) loader.clearRes(url);
    super.destroy(destroyChildren);
  }

  toLast(): void {
    this.turn(-1);
  }

  toNext(): void {
    this.turn(1);
  }

  private turn(step: number): void {
    if (!this.questsList[this.page + step]) return;
    this.page += step;
    this.preLoadTxt();
    loader.load(textUrl(this.questsList[this.page + step]));
  }

  /** Only a quest that is done has a text. */
  private preLoadTxt(): void {
    const id = this.currentQuestsId;
    const [url] = textUrl(id);
    if (!url) this.createPanel('');
    else if (loader.getRes(url)) this.createPanel(loader.getRes(url));
    else {
      loader.load(url, (text: string | null) => {
        if (!this.destroyed && id === this.currentQuestsId) this.createPanel(text ?? NETWORK_LOST);
      });
    }
  }

  private createPanel(text: string): void {
    const { page, questsList, descDiv } = this;
    const name = GameConfig.getQuestsTemplate(this.currentQuestsId)?.name ?? '';
    this.titleDiv.text = `${name}（${page + 1}/${questsList.length}）`;
    this.lastBtn.visible = page > 0;
    this.nextBtn.visible = page < questsList.length - 1;
    descDiv.text = text;
    this.nothingView.visible = !text;
    this.stack();
    if (!this.txtLoaded) this.letDown();
    this.txtLoaded = true;
  }

  private stack(): void {
    let y = 0;
    for (const part of [this.pictureBox, this.summaryDiv, this.pageBar, this.descDiv]) {
      part.y = y;
      y += part.height + GAP;
    }
    this.nothingView.y = this.descDiv.y + GAP;
    this.contentPanel.refresh();
  }

  private letDown(): void {
    Tween.to(this.paper, { y: 0 }, SpeedUtil.transformTime(UNROLL_MS), Ease.linear, null, 0, true);
  }
}

const textUrl = (questId: number) =>
  GameData.questsData.finished[questId] ? [AssetsUtil.getChapterDescUrl(questId)] : [];
