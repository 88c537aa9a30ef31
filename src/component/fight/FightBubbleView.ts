import { FightConstants } from '@/conf/FightConstants';
import { Ease, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { BubbleView } from '../role/BubbleView';
import type { FightWarriorView } from './FightWarriorView';

const HEAD = 1;
/** Narrow, since fighters stand close together and near the edges. */
const WIDEST = 152;
const TEXT_SIZE = 20;
const SHOWN_MS = 2000;
const FADE_MS = 320;

/** What a fighter says in the middle of a fight. */
export class FightBubbleView extends BubbleView {
  constructor(
    text: string,
    private readonly fighter: FightWarriorView,
    private readonly ox = 0,
    private readonly oy = 0,
  ) {
    super(WIDEST, TEXT_SIZE);
    this.mouseEnabled = false;
    fighter.addChild(this);
    this.draw(text);
    this.timerOnce(SpeedUtil.transformTime(SHOWN_MS), this, this.fade);
  }

  /** Follows the fighter, whose size may change. */
  show(): void {
    this.follow();
    this.frameLoop(1, this, this.follow);
  }

  onHide(): void {
    if (this.fighter.fightBubble === this) this.fighter.fightBubble = null;
    this.destroy();
  }

  private fade(): void {
    Tween.to(this, { alpha: 0 }, SpeedUtil.transformTime(FADE_MS), Ease.sineInOut, () => this.onHide());
  }

  private follow(): void {
    const { warrior } = this.fighter;
    if (warrior) this.pos(this.ox, FightConstants.getAlignPosY(warrior.bodyAssets, HEAD) * warrior.scale + this.oy);
  }
}
