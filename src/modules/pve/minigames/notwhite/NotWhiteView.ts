import { gameSounds } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark, seal } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import type { NotWhiteTemplate, SmallGameTemplate } from '@/conf/mini/mini';
import { clock, Dispatcher, measureTextWidth } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type { NotWhiteBlock } from './NotWhiteBlock';
import type layout from './NotWhiteView.layout';
import { NotWhiteViewLineItem } from './NotWhiteViewLineItem';

/** Rows are so much higher than their blocks are wide. */
const TALL = 1.618;
/** Above what the tallest stage shows. */
const SPARE_ROWS = 2;
/** The board moves by its speed in each of these, and one pixel more for every so many points. */
const STEP_MS = 10;
const FASTER_EACH = 20;
/** Of one row, where the player sets the pace. */
const MOVE_MS = 100;
/** A phone that has paused leaps no further. */
const MOST_MS = 50;
const DARKNESS = 0.7;
const RANK = { size: 40, step: 50, title: 50 };

export interface NotWhiteView extends Named<typeof layout> {}

/** Rows of blocks: the black one of each is to be tapped in turn, and never a white one. Raises "E_OVER" when it is lost. */
export class NotWhiteView extends AbstractFullPopup {
  readonly notWhiteTemplate: NotWhiteTemplate | null;
  /** Also the number of the row that is due. */
  score = 0;
  blockList: NotWhiteViewLineItem[] = [];
  private isRunning = false;
  private isOver = false;
  /** How far the board has moved. */
  private way = 0;

  constructor(smallGame: SmallGameTemplate | null) {
    super();
    this.notWhiteTemplate = GameConfig.getNotWhiteTemplate(smallGame?.gameId ?? 0);
    // Nothing shows through the rows.
    this.coversStage = true;
  }

  override createChildren(): void {
    super.createChildren();
    this.boardSp.takesEachTap = true;
    this.on('E_DOWN', this, this.checkClick);
    this.replayBtn.on('click', this, this.initBlock);
  }

  override layout(): void {
    super.layout();
    this.boardSp.y = this.height + this.way;
    const { graphics } = this.replaySp;
    graphics.clear();
    graphics.drawRect(0, 0, ClientConfig.width, ClientConfig.height, ink[900], null, 0, DARKNESS);
  }

  /** The phone's back key ends a round first. */
  override onEscape(): boolean {
    if (this.endBox.visible) this.onClose();
    else if (!this.isOver) Dispatcher.dispatch(this, 'E_OVER');
    return true;
  }

  /** Waits for the first tap. */
  initBlock(): void {
    const { lineNum } = this.notWhiteTemplate ?? {};
    if (!lineNum) return;
    const rowHeight = Math.floor((this.width / lineNum) * TALL);
    for (const row of this.blockList) row.destroy();
    this.blockList = Array.from(
      { length: Math.ceil(ClientConfig.designHeightMax / rowHeight) + SPARE_ROWS },
      (_, i) => {
        const row = this.boardSp.addChild(new NotWhiteViewLineItem(lineNum, this.width, rowHeight));
        row.refreshBlock(i);
        return row;
      },
    );
    this.score = this.way = 0;
    this.isRunning = this.isOver = this.endBox.visible = false;
    this.scoreBox.visible = true;
    this.boardSp.y = this.height;
    this.showScore();
  }

  /** Only the row that is due counts. */
  private checkClick(block: NotWhiteBlock): void {
    if (this.isOver || block.lineIndex !== this.score || (block.isStart && !block.isBlack)) return;
    this.blockList.find(({ index }) => index === block.lineIndex)?.showClick(block);
    SoundUtil.playTemplate(block.isBlack ? gameSounds.pick : gameSounds.miss);
    if (!block.isBlack) {
      Dispatcher.dispatch(this, 'E_OVER');
      return;
    }
    if (block.isStart) this.gameStart();
    this.score++;
    this.showScore();
  }

  private gameStart(): void {
    const music = this.notWhiteTemplate!.getSoundTemplate();
    if (music) SoundUtil.playMusic(music.url, false);
    this.isRunning = true;
    clock.eachFrame(this, this, this.onTimer);
  }

  private readonly onTimer = (ms: number) => {
    if (!this.isRunning || !this.isSeen) return;
    const { isAuto, initSpeed } = this.notWhiteTemplate!;
    const [{ height }] = this.blockList;
    const time = Math.min(ms, MOST_MS);
    const speed = initSpeed + Math.floor(this.score / FASTER_EACH);
    this.way = isAuto
      ? this.way + (speed * time) / STEP_MS
      : Math.min(this.score * height, this.way + (height * time) / MOVE_MS);
    this.boardSp.y = this.height + this.way;
    /** Rows below it have left the stage. */
    const lowest = Math.floor(this.way / height);
    if (lowest > this.score) Dispatcher.dispatch(this, 'E_OVER');
    else for (const row of this.blockList) if (row.index < lowest) row.refreshBlock(row.index + this.blockList.length);
  };

  gameOver(): void {
    this.isRunning = false;
    this.isOver = true;
    clock.clear(this, this, this.onTimer);
    SoundUtil.stopMusic();
  }

  /** The end, with the best players if the server has told them. */
  showRank(ranks: readonly { account: string; score: number }[] | null): void {
    const { graphics, width } = this.rankBox;
    this.scoreBox.visible = false;
    this.endBox.visible = true;
    this.resultLabel.text = GameResource.fill('得分：{0}', this.score);
    graphics.clear();
    if (!ranks?.length) return;
    const lines = ranks.map(({ account, score }, i) => GameResource.fill('{0}、{1}：{2}分', i + 1, account, score));
    const longest = Math.max(...lines.map((line) => measureTextWidth(line, RANK.size)));
    const left = Math.max(0, (width - longest) / 2);
    const style = { font: 'body', stroke: ink[900] } as const;
    TextureUtil.drawSkin(graphics, 'board', 60, -24, width - 120, 128 + lines.length * RANK.step);
    graphics.fillText('排行榜', width / 2, 0, {
      ...style,
      font: 'title',
      size: RANK.title,
      color: onDark.text,
      align: 'center',
    });
    for (const [i, line] of lines.entries()) {
      const color = ranks[i].account === GameData.profile.account ? seal[300] : onDark.text;
      graphics.fillText(line, left, 76 + i * RANK.step, { ...style, size: RANK.size, color });
    }
  }

  private showScore(): void {
    this.scoreLabel.text = GameResource.fill('得分：{0}', this.score);
  }
}
