import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, onDark } from '@/component/layout/tokens';
import { drawPicture, drawRichText, measureRichText, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { RoleData } from '@/model/meta/look/RoleData';
import { RoleView } from './RoleView';

const WIDTH = 180;
const HEIGHT = 250;
const PLATE_HEIGHT = 38;
const SIZE = 20;

/** A player on the stand of his place, with a line below. An empty place has the line alone. */
export class WarriorRoleRankView extends Sprite {
  private readonly figure = this.addChild(new RoleView());

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    this.figure.showName = false;
    this.figure.pos(WIDTH / 2, HEIGHT - PLATE_HEIGHT - 14);
  }

  /** `text` is tagged. */
  setData(role: RoleData | null, rank: number, text: string): void {
    this.figure.setData(role, true);
    this.figure.visible = !!role;
    const { graphics } = this;
    graphics.clear();
    const markup = TextUtil.parse(text);
    const style = {
      font: 'title',
      size: SIZE,
      color: rank === 1 ? onDark.number : gold[100],
      align: 'center',
      valign: 'middle',
    } as const;
    const width = Math.max(WIDTH, measureRichText(markup, style).width + 32);
    const top = HEIGHT - PLATE_HEIGHT;
    const frame = { grid: skinGrid('plate') };
    drawPicture(graphics, skinUrl('plate'), (WIDTH - width) / 2, top, width, PLATE_HEIGHT, frame);
    drawRichText(graphics, markup, WIDTH / 2, top + PLATE_HEIGHT / 2, style);
  }
}
