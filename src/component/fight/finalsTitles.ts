import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { Sprite, type TextStyle } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { fitName } from '../list/lines';

/** Who meets whom in the finals of a tournament. */
export interface FinalsTitle {
  leftName: string;
  rightName: string;
  leftFc: number;
  rightFc: number;
  leftId: number;
  /** The game within the match, from 1. */
  round: number;
  /** They still take their places. */
  wait: boolean;
  leftIsSelf(): boolean;
}

const WIDTH = 600;
const HEIGHT = 84;
const MARGIN = 26;
const NAME_Y = 28;
const NAME_ROOM = 210;
const FC_Y = 60;

/** The title of a fight in the finals of the apex tournament: both names with their power, and the game between them. */
export class ApexFightTitleView extends Sprite {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  setData(title: FinalsTitle): void {
    const { graphics } = this;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', 0, 0, WIDTH, HEIGHT);
    this.drawSide(title.leftName, title.leftFc, MARGIN, 'left', title.leftIsSelf());
    this.drawSide(title.rightName, title.rightFc, WIDTH - MARGIN, 'right', false);
    const middle: TextStyle = { font: 'title', size: 28, color: gold[100], align: 'center', valign: 'middle' };
    graphics.fillText(GameResource.fill('第{0}局', title.round), WIDTH / 2, NAME_Y, middle);
    const state = title.wait ? '佈陣中' : '對決';
    graphics.fillText(state, WIDTH / 2, FC_Y, { ...middle, font: 'body', size: 20, color: onDark.soft });
  }

  private drawSide(name: string, fc: number, x: number, align: 'left' | 'right', isOwn: boolean): void {
    if (!name) return;
    const style: TextStyle = {
      font: 'title',
      size: 26,
      color: isOwn ? onDark.good : onDark.text,
      align,
      valign: 'middle',
    };
    const { text, size } = fitName(name, NAME_ROOM, 26);
    this.graphics.fillText(text, x, NAME_Y, { ...style, size });
    const power = `戰力 ${GameResource.getLongNumber(fc)}`;
    this.graphics.fillText(power, x, FC_Y, { ...style, font: 'body', size: 20, color: onDark.number });
  }
}
