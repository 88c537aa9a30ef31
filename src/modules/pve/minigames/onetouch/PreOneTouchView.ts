import { OneTouchBoard, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { OneTouchTemplate } from '@/conf/mini/mini';
import { AbstractFullPopup } from '@/view';
import type layout from './PreOneTouchView.layout';

export interface PreOneTouchView extends Named<typeof layout> {}

/** One figure after the other to draw in one stroke, before the login. */
export class PreOneTouchView extends AbstractFullPopup {
  readonly board = new OneTouchBoard();
  oneTouchTemplate: OneTouchTemplate | null = null;

  constructor(private pointId: number) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.boardBox.addChild(this.board);
    const rule = '<#o>一筆連結<#n>所有的線，完成對應圖案！';
    writeIn(this.ruleBox, rule, { on: 'dark', size: 28, align: 'center' });
    this.start();
  }

  /** To the next figure. After the last one that comes again. */
  onNext(): void {
    const { nextId = 0 } = GameConfig.getSmallGameTemplate(this.pointId) ?? {};
    if (GameConfig.getSmallGameTemplate(nextId)) this.pointId = nextId;
    this.start();
  }

  private start(): void {
    this.oneTouchTemplate = GameConfig.getOneTouchTemplate(GameConfig.getSmallGameTemplate(this.pointId)?.gameId ?? 0);
    if (this.oneTouchTemplate) this.board.setFigure(this.oneTouchTemplate);
  }
}
