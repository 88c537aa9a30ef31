import { dressTitle, OneTouchBoard, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { OneTouchTemplate } from '@/conf/mini/mini';
import { AbstractPopup } from '@/view';
import type { OneTouchContext } from '../../commands';
import type layout from './OneTouchView.layout';

const TITLE = '一筆劃';

export interface OneTouchView extends Named<typeof layout> {}

/** A figure to draw in one stroke, without a clock. */
export class OneTouchView extends AbstractPopup {
  readonly board = new OneTouchBoard();
  readonly oneTouchTemplate: OneTouchTemplate | null;

  constructor(private readonly context: OneTouchContext) {
    super(true);
    this.oneTouchTemplate = GameConfig.getOneTouchTemplate(context.oneTouchTemplateId);
    this.closeAnyWhere = false;
  }

  override createChildren(): void {
    super.createChildren();
    dressTitle(this, this.context.title || TITLE);
    this.boardBox.addChild(this.board);
    if (!this.oneTouchTemplate) return;
    writeIn(this.ruleBox, '<#g>一筆連結<#n>所有的線，完成對應圖案！', { size: 26, align: 'center' });
    this.board.setFigure(this.oneTouchTemplate);
  }
}
