import { AwardStrip, CdContext, CdView, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark, onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { MazeDecayRatioTemplate } from '@/conf/maze/MazeDecayRatioTemplate';
import { MazeRatioTemplate } from '@/conf/maze/MazeRatioTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import { Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { UIUtil } from '@/media/UIUtil';
import { GameData } from '@/model/meta/GameData';
import { type InnNpc, NpcType } from '@/model/meta/inn/InnNpc';
import type { Maze } from '@/model/meta/maze/Maze';
import { ENTRY_GUIDE } from '@/model/service/pve/maze/MazeService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './MazeEntryView.layout';

const CHALLENGE_ITEM = 10300017;
const SHOWN_RANKS = 3;
const RANK_HEIGHT = 40;
/** Where it is told what is explored: above the buttons, or in place of the right one. */
const STATE = { y: 752, below: 829, right: 130 };
const FIRST = '<#g>【{0}】<#n>率先通關，為全體玩家難度降低<#g>{1}%<#n>';
const LATER = '<#g>【{0}】<#n>第{1}名通關，難度降低<#g>{2}%<#n>';

export interface MazeEntryView extends Named<typeof layout> {}

/** The way into a maze: its difficulties, who was there first, and the run that may be under way. */
export class MazeEntryView extends AbstractPopup {
  static readonly LEFT_BTN = -1;
  static readonly RIGHT_BTN = 1;

  /** The difficulty that is chosen. */
  selectType = 0;
  private awardStrip!: AwardStrip;

  constructor(readonly maze: Maze) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { maze, cdBox, awardBox } = this;
    const { mazeData, profile } = GameData;
    this.titleLabel.text = maze.getTemplate().name;
    this.picture.skin = AssetsUtil.getMazeEntryUrl(maze.templateId);
    this.awardStrip = awardBox.addChild(new AwardStrip(88, 'center'));
    this.awardStrip.width = awardBox.width;
    const item = { itemTemplateId: CHALLENGE_ITEM, iconTex: UIUtil.getMiddleItemUrl(CHALLENGE_ITEM) };
    const colors = { fontColor: onPaper.text, cdFontColor: onPaper.good };
    const cdView = new CdView(
      new CdContext({ cd: profile.getCd(CounterId.MAZE), desc: '挑戰次數：', ...item, ...colors }),
    );
    cdBox.addChild(cdView).centerX = 0;
    mazeData.onUpdate(this, this.draw);
    maze.onUpdate(this, this.draw);
    this.selectType = maze.openType || maze.getNextType();
    this.leftBtn.on('click', this, this.changeType, [MazeEntryView.LEFT_BTN]);
    this.rightBtn.on('click', this, this.changeType, [MazeEntryView.RIGHT_BTN]);
    this.draw();
  }

  /** The power that the chosen difficulty asks now. */
  get proposedFc(): number {
    const { maze, selectType } = this;
    return Math.floor((maze.getMazeRatioTemplateByType(selectType)?.fc ?? 0) * maze.getMazeRatio(selectType));
  }

  changeType(step = 0): void {
    this.selectType = Math.max(
      1,
      Math.min(MazeRatioTemplate.getMazeRatioMax(this.maze.templateId), this.selectType + step),
    );
    this.draw();
  }

  draw(): void {
    const { maze, selectType } = this;
    const { novice } = maze.getTemplate();
    const ratio = maze.getMazeRatioTemplateByType(selectType);
    const score = maze.typeScoreMap?.[selectType] ?? 0;
    const isRunning = maze.initTime > 0;
    const open = GameData.mazeData.getOpenMaze();
    const isElsewhere = !isRunning && !!open;
    this.typeLabel.text = ratio?.name ?? '';
    this.gradeImg.visible = score > 0;
    if (score) this.gradeImg.skin = AssetsUtil.getMazeResultUrl(`score_${score}`);
    const isHard = this.proposedFc > GameData.profile.fc;
    const power = GameResource.fill(
      '推薦戰力：<{0}>{1}<#n>',
      isHard ? onDark.bad : onDark.good,
      GameResource.getLongNumber(this.proposedFc),
    );
    writeIn(this.powerView, power, { on: 'dark', size: 24, align: 'center' });
    this.leftBtn.disabled = selectType <= 1;
    this.rightBtn.disabled = selectType >= MazeRatioTemplate.getMazeRatioMax(maze.templateId);
    this.drawRank();
    this.awardStrip.setAwards(AwardItem.generate(ratio?.awards ?? []));

    this.infoBtn.visible = this.moreBtn.visible = !novice;
    this.okBtn.visible = this.finishBtn.visible = isRunning;
    this.openBtn.visible = !isRunning && !isElsewhere;
    showRedDot(this.openBtn, GameData.mazeData.invites(maze));
    this.oneKeyBtn.visible = !isRunning && maze.getTemplate().checkShowOneKeyBtn();
    this.openBtn.x = this.oneKeyBtn.visible ? 356 : 226;
    this.cdBox.visible = !isRunning;
    const explored = isRunning ? maze.getMazeRatioTemplateByType(maze.openType) : open?.getTemplate();
    this.stateLabel.text = explored ? GameResource.fill('正在探索：{0}', explored.name) : '';
    // One maze at a time: that other one stands where this could be opened.
    this.stateLabel.y = isElsewhere ? STATE.below : STATE.y;
    this.stateLabel.centerX = isElsewhere && this.oneKeyBtn.visible ? STATE.right : 0;
  }

  /** Who has made it easier for all; a tutorial has a few words instead. */
  drawRank(): void {
    const { maze, selectType, rankView, ratioView } = this;
    for (const line of [...rankView.children]) line.destroy();
    ratioView.graphics.clear();
    const { novice } = maze.getTemplate();
    this.ratioBg.visible = !novice;
    if (novice) {
      writeIn(rankView, GameConfig.getMazeEntryTemplate(maze.templateId)?.desc, { size: 24 });
      return;
    }
    rankView.graphics.clear();
    const ranks = maze.rankMap?.[maze.getMazeRatioTemplateByType(selectType)?.rankType ?? 0] ?? [];
    const ratio = Math.round(maze.getMazeRatio(selectType) * 100);
    const text = GameResource.fill('當前迷宮難度：<#{0}>{1}%<#n>', ranks.length ? 'g' : 'r', ratio);
    writeIn(ratioView, text, { on: 'dark', size: 24 });
    const lines = ranks.slice(0, SHOWN_RANKS).flatMap(({ rank, name }) => {
      const decay = MazeDecayRatioTemplate.getTemplateByRank(rank)?.clientRatio;
      if (!decay) return [];
      const percent = Math.round(decay * 100);
      const safe = TextUtil.escape(name);
      return rank === 1 ? GameResource.fill(FIRST, safe, percent) : GameResource.fill(LATER, safe, rank, percent);
    });
    if (maze.rankMap && !ranks.length) writeIn(rankView, '<#r>暫無通關排名<#n>', { size: 24, align: 'center' });
    lines.forEach((line, i) => {
      const box = rankView
        .addChild(new Sprite())
        .pos(0, 4 + i * RANK_HEIGHT)
        .size(rankView.width, RANK_HEIGHT);
      writeIn(box, line, { size: 24 });
    });
  }

  getGuideList(): number[] {
    return [ENTRY_GUIDE];
  }

  /** The inn's first visitor has told of the maze. */
  getGuideTarget(id: number): Sprite | null {
    const isTold = GameData.innData.innNpcList.some((npc: InnNpc) => npc.npcType === NpcType.MAZE && npc.openNum <= 1);
    return id === ENTRY_GUIDE && isTold && this.okBtn.visible ? this.okBtn : null;
  }

  getGuideRect(): null {
    return null;
  }
}
