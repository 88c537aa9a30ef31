import { OneTouchBoard } from '@/component';
import { ContestOneTouchTemplate } from '@/conf/career/ContestOneTouchTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { ContestBoardInfo } from '@/model/meta/career/contestRounds';
import { GameData } from '@/model/meta/GameData';
import { ContestGameView } from './ContestGameView';

const ITEM = 10300038;

/** The farmers' small game: a figure to draw in one stroke. */
export class ContestOneTouchView extends ContestGameView {
  readonly info = new ContestBoardInfo();
  readonly board = new OneTouchBoard();

  constructor() {
    super({ rules: ['在規定時間內<#g>一筆連接<#n>所有的線', '完成對應圖案'], item: ITEM });
  }

  override createChildren(): void {
    super.createChildren();
    this.infoBg.addChild(this.board);
    this.drawFigure();
  }

  /** Of the next round: the last one that the server has named, or the first of all. */
  drawFigure(): void {
    const id = GameData.globalInfo.farmOneTouchRefreshs.at(-1) ?? 0;
    const figure = GameConfig.getContestOneTouchTemplate(id) ?? ContestOneTouchTemplate.getFirstTemplate();
    if (figure) this.board.setFigure(figure);
    this.board.mouseEnabled = false;
  }
}
