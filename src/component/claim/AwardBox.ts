import { skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark, onPaper, paper } from '@/component/layout/tokens';
import { Ease, Image, measureTextWidth, Sprite, stamp, Tween, View } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { showRedDot } from '../control/showRedDot';
import type { ItemLike } from '../item/shown';
import { AwardCell, CLAIM_TOOLTIP_DELAY } from './AwardCell';

export interface BoxStop {
  need: number;
  state: 'closed' | 'due' | 'taken';
  /** Without one it is a chest. */
  award?: ItemLike | null;
  /** In place of the chest. */
  picture?: string;
  /** Above it. */
  title?: string;
  /** In place of the need. */
  label?: string;
  /** On a seal in its upper left corner. */
  mark?: string;
  /** A tap does something though it isn't due. */
  answers?: boolean;
}

export const BOX_SIZE = skins.chest.width;
export const BOX_HEIGHT = BOX_SIZE + 26;
const CELL = 70;
const TAG = 26;
const SEAL = 32;
/** A chest that is due jumps now and then. */
const HOP_EVERY_MS = 1800;
const HOP_MS = 520;

/** One stop of an `AwardBoxBar`: an award or a chest, over what it needs. */
export class AwardBox<Stop extends BoxStop = BoxStop> extends View {
  private readonly chest = this.addChild(new Image());
  private readonly cell = this.addChild(new AwardCell(CELL));
  private readonly tag = this.addChild(new Sprite());
  stop: Stop | null = null;

  constructor() {
    super();
    this.size(BOX_SIZE, BOX_HEIGHT);
    this.cell.pos((BOX_SIZE - CELL) / 2, (BOX_SIZE - CELL) / 2);
    this.chest.pivot(BOX_SIZE / 2, BOX_SIZE - 8).pos(BOX_SIZE / 2, BOX_SIZE - 8);
    this.on('mousedown', this, () => stamp(this.chest));
  }

  show(stop: Stop | null): void {
    const { cell, chest } = this;
    this.stop = stop;
    this.visible = !!stop;
    if (!stop) return;
    const { state, award = null } = stop;
    this.name = `stop${stop.need}`;
    cell.visible = !!award;
    cell.dataSource = award;
    cell.mark = state === 'due' ? 'due' : state === 'taken' ? 'received' : 'none';
    // In all other states a tap asks what the award is.
    cell.tooltipDelay = state === 'due' || stop.answers ? CLAIM_TOOLTIP_DELAY : 0;
    chest.visible = !award;
    chest.skin = stop.picture ?? skinUrl(state === 'taken' ? 'chestOpen' : 'chest');
    const isChestDue = !award && state === 'due';
    showRedDot(this, isChestDue, BOX_SIZE - 10, 18);
    if (isChestDue) this.timerLoop(HOP_EVERY_MS, this, this.hop);
    else this.clearTimer(this, this.hop);
    this.drawTag(stop.label ?? GameResource.getLongNumber(stop.need, 10_000), state === 'closed');
    if (stop.title) this.drawTitle(stop.title);
    if (stop.mark) this.drawMark(stop.mark);
  }

  private drawTag(text: string, isClosed: boolean): void {
    const { graphics } = this.tag;
    const width = Math.max(52, measureTextWidth(text, 20, 'body', true) + 20);
    const y = BOX_HEIGHT - TAG - 1;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'levelTag', (BOX_SIZE - width) / 2, y, width, TAG);
    const style = { font: 'body', size: 20, bold: true, color: isClosed ? onDark.soft : gold[100] };
    graphics.fillText(text, BOX_SIZE / 2, y + TAG / 2, { ...style, align: 'center', valign: 'middle' });
  }

  private drawTitle(text: string): void {
    this.tag.graphics.fillText(text, BOX_SIZE / 2, -8, {
      font: 'title',
      size: 19,
      color: onPaper.number,
      align: 'center',
      valign: 'middle',
    });
  }

  private drawMark(mark: string): void {
    const { graphics } = this.tag;
    const style = { font: 'title', size: 19, color: paper[50], align: 'center', valign: 'middle' } as const;
    TextureUtil.drawSkin(graphics, 'sealMark', 0, 0, SEAL, SEAL);
    graphics.fillText(mark, SEAL / 2, SEAL / 2, style);
  }

  private hop(): void {
    if (!this.isSeen) return;
    const shake = { turn: 0 };
    const tween = Tween.to(shake, { turn: 1 }, SpeedUtil.transformTime(HOP_MS), Ease.linear);
    tween.update = () => {
      this.chest.rotation = Math.sin(shake.turn * 5 * Math.PI) * 9 * (1 - shake.turn);
    };
  }
}
