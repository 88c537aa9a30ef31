import { showRedDot } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { GuideView } from '@/core/ui';
import { drawPicture, drawRichText, Ease, Sprite, type TextStyle, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { MazeTarget } from '@/model/meta/maze/MazeTarget';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';

const [WIDTH, HEIGHT] = [286, 55];
const ICON = 38;
export const TARGET_ICONS: Record<number, string> = {
  [MazeTarget.BOXES]: 'ui/maze/quests_type_1.png',
  [MazeTarget.MONSTERS]: 'ui/maze/quests_type_2.png',
  [MazeTarget.TRADERS]: 'ui/maze/quests_type_4.png',
};
const TEXT: TextStyle = { font: 'body', size: 19, color: onDark.text, valign: 'middle' };
/** What counts towards it flies here first. */
const CATCH_UP_MS = 900;
const RUN_MS = 300;

/** "開啟寶箱(1/2)": green when the goal is reached. */
export function targetText(target: MazeTarget, good: string, bad: string): string {
  const { num, needNum, available } = target;
  const done = Math.min(num, needNum);
  return GameResource.fill(target.getTemplate().desc, `<${available ? good : bad}>(${done}/${needNum})<#n>`);
}

/** One target of the level, with how far the player has come. */
export class MazeTargetRenderer extends Sprite {
  /** The bar's end is where things fly to. */
  readonly barSp = this.addChild(new Sprite());
  readonly barW = 200;
  /** The progress that shows; it runs after the real one. */
  currExp: number;
  /** The player knows that the goal is reached. */
  isTold: boolean;

  constructor(readonly target: MazeTarget) {
    super();
    this.currExp = target.num;
    this.isTold = target.available;
    this.size(WIDTH, HEIGHT);
    this.barSp.pos(60, 37);
    follow(this, target, this.onTarget);
    this.draw();
  }

  drawLine(): void {
    this.graphics.drawRect(14, HEIGHT, WIDTH - 28, 1, ink[500]);
  }

  private onTarget(): void {
    const { target, currExp } = this;
    this.draw();
    if (target.num === currExp) return;
    Tween.clearAll(this);
    const [ms, wait] = [RUN_MS, CATCH_UP_MS].map((time) => SpeedUtil.transformTime(time));
    Tween.to(this, { currExp: target.num }, ms, Ease.sineOut, () => this.onCaughtUp(), wait).update = () =>
      this.drawBar();
  }

  /** Only now a guide points at an award that waits. */
  private onCaughtUp(): void {
    this.draw();
    GuideView.check(false);
  }

  private draw(): void {
    const { target, graphics } = this;
    const { type } = target.getTemplate();
    graphics.clear();
    drawPicture(graphics, TARGET_ICONS[type], 12, (HEIGHT - ICON) / 2, ICON, ICON);
    drawRichText(graphics, TextUtil.parse(targetText(target, onDark.good, onDark.warn)), 60, 20, TEXT);
    showRedDot(this, target.available && !target.received, WIDTH - 30, 8);
    this.alpha = target.received ? 0.6 : 1;
    this.drawBar();
  }

  private drawBar(): void {
    const { barSp, barW, target, currExp } = this;
    const { graphics } = barSp;
    graphics.clear();
    drawPicture(graphics, skinUrl('barBgSmall'), 0, 0, barW, 12, { grid: skinGrid('barBgSmall') });
    const width = Math.min(1, currExp / target.needNum) * (barW - 4);
    const fill = target.available ? 'barFillSmallGreen' : 'barFillSmall';
    if (width >= 10) drawPicture(graphics, skinUrl(fill), 2, 2, width, 8, { grid: skinGrid(fill) });
  }
}
