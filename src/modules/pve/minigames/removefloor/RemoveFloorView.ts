import { writeIn } from '@/component';
import { FloorBoard } from '@/component/game/FloorBoard';
import { FloorBossEffect } from '@/component/game/FloorBossEffect';
import type { Named } from '@/component/layout';
import { ink } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { AbstractFullPopup } from '@/view';
import type layout from './RemoveFloorView.layout';

const ANNOUNCE_MS = 3000;
const DARKNESS = 0.7;
const [FREE_USES, EXTRA_USES] = [10, 1];

export interface RemoveFloorView extends Named<typeof layout> {}

/** Heaps of tiles to clear before the login, each larger than the one before. */
export class RemoveFloorView extends AbstractFullPopup {
  readonly board = new FloorBoard({
    folder: 'ui/removefloor',
    free: FREE_USES,
    extra: EXTRA_USES,
    restsInShuffle: true,
  });

  constructor(private pointId: number) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { board } = this;
    this.boardBox.addChild(board);
    this.resetBtn.on('click', this, this.start);
    board.on('GAME_OVER', this, this.onGameOver);
    // The last use is as good as the others.
    for (const [event, tool, run] of [
      ['PROP_DISRUPT', 'disrupt', board.startDisrupt],
      ['PROP_RETURN', 'return', board.onReturn],
      ['PROP_OUT', 'out', board.onOut],
    ] as const) {
      board.on(event, null, () => {
        board.uses[tool] = { free: 1, extra: board.uses[tool].extra - 1 };
        run.call(board);
      });
    }
    writeIn(this.textSp, '就差一點了，再試試吧', { size: 28, font: 'title', align: 'center' });
  }

  override layout(): void {
    super.layout();
    const { width, height } = this.boardBox;
    this.board.size(width, height);
    const { graphics } = this.maskSp;
    graphics.clear();
    graphics.drawRect(0, 0, ClientConfig.width, ClientConfig.height, ink[900], null, 0, DARKNESS);
  }

  start(): void {
    this.maskBox.visible = false;
    const template = GameConfig.getRemoveFloorTemplate(GameConfig.getSmallGameTemplate(this.pointId)?.gameId ?? 0);
    if (template) this.board.start(template);
    else if (ClientConfig.debug) TipsView.showAlert('模板不存在');
  }

  /** A cleared heap leads to the next one, the last one to itself. */
  private onGameOver(isCleared: boolean): void {
    this.maskBox.visible = !isCleared;
    if (!isCleared) return;
    this.pointId = GameConfig.getSmallGameTemplate(this.pointId)?.nextId || this.pointId;
    this.start();
    this.addChild(new FloorBossEffect(ANNOUNCE_MS)).start();
  }
}
