import { RecordCell, showRedDot } from '@/component';
import { hover } from '@/component/decoration/motions';
import { Dispatcher, Image, stamp } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { OpenTreasureFragment } from '@/model/meta/activity/OpenTreasureFragment';

export const CELL = 192;
const MARK = 116;

interface Place {
  pos: number;
  isLit: boolean;
  /** A lit piece is still on its way. */
  isFlying: boolean;
  hasClue: boolean;
}

/** A place on the treasure map: a piece of it, an open clue that can be followed, or nothing yet. */
export class OpenTreasureViewItem extends RecordCell<OpenTreasureFragment, Place> {
  private readonly piece = this.addChild(new Image());
  private readonly clue = this.addChild(new Image('ui/opentreasure/accepted.png'));

  constructor() {
    super();
    this.size(CELL, CELL);
    this.piece.size(CELL, CELL);
    this.clue.size(MARK, MARK).pos((CELL - MARK) / 2, (CELL - MARK) / 2);
    hover(this.clue, { x: 0, y: 5, ms: 2600 });
    this.on('mousedown', this, () => this.data?.hasClue && stamp(this));
    this.on('click', this, this.openClue);
  }

  protected describe(fragment: OpenTreasureFragment): Place {
    const { pos, showFragment } = fragment;
    const isLit = fragment.isFinished();
    return { pos, isLit, isFlying: isLit && !showFragment, hasClue: fragment.isAccepted() };
  }

  protected draw({ pos, isLit, isFlying, hasClue }: Place): void {
    const { piece, clue } = this;
    piece.visible = isLit;
    if (isLit) piece.skin = AssetsUtil.getOpenTreasureFragment(pos);
    piece.alpha = isFlying ? 0 : 1;
    clue.visible = hasClue;
    this.name = hasClue ? 'clue' : '';
    showRedDot(this, hasClue, CELL - 34, 34);
  }

  private openClue(): void {
    if (this.data?.hasClue) Dispatcher.dispatch(this, 'OPEN_THREAD', this.dataSource);
  }
}
