import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { drawPicture, measureTextWidth } from '@/engine';
import { fitName, shorten } from '../list/lines';
import { RecordRow } from '../list/RecordCell';
import { CommonHeadView } from '../warrior/CommonHeadView';
import { medalOf, NOBODY, pictureOf, type Ranked, writeScore } from './Ranked';

const WIDTH = 624;
const HEIGHT = 88;
const MIDDLE = HEIGHT / 2;
const PLACE_X = 48;
const MEDAL = 60;
const HEAD_X = 90;
const HEAD = 80;
const BADGE = 68;
const NAME_X = 184;
const PADDING = 22;
const NAME = { font: 'title', size: 24, valign: 'middle' } as const;
const LINE = { font: 'body', size: 20, color: onPaper.soft, valign: 'middle' } as const;
const SCORE = { font: 'body', size: 22, color: onPaper.number, bold: true, align: 'right', valign: 'middle' } as const;

/** A place in a rank list. A tap on the player's head opens his preview. */
export abstract class RankRow<Source> extends RecordRow<Source, Ranked> {
  readonly head = this.addChild(new CommonHeadView(HEAD, 56)).pos(HEAD_X, (HEIGHT - HEAD) / 2);

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected draw(entry: Ranked): void {
    const { graphics, head, width } = this;
    const { place, name, player, line, isOwn } = entry;
    const picture = pictureOf(entry);
    graphics.clear();
    TextureUtil.drawSkin(graphics, isOwn ? 'rowOwn' : 'row', 0, 0, width, HEIGHT);
    this.drawPlace(place);
    head.visible = !!name && !!player;
    if (!name) {
      graphics.fillText(NOBODY, NAME_X, MIDDLE, { ...NAME, color: onPaper.soft });
      return;
    }
    if (player) {
      head.setData(player.bodyAssets, player.avatar, player.avatarBox);
      head.setPlayer(player.profileId);
    } else if (picture) {
      drawPicture(graphics, picture, HEAD_X + (HEAD - BADGE) / 2, MIDDLE - BADGE / 2, BADGE, BADGE);
    }
    const score = writeScore(entry.score);
    const x = player || picture ? NAME_X : HEAD_X + 10;
    const room = width - x - 2 * PADDING - measureTextWidth(score, SCORE.size, SCORE.font, true);
    const { text, size } = fitName(name, room, NAME.size);
    graphics.fillText(text, x, line ? 28 : MIDDLE, { ...NAME, size, color: onPaper.text });
    if (line) graphics.fillText(shorten(line, room, LINE.size, LINE.font), x, 62, LINE);
    if (score) graphics.fillText(score, width - PADDING, MIDDLE, SCORE);
  }

  private drawPlace(place: number): void {
    const { graphics } = this;
    const medal = medalOf(place);
    const size = place < 1000 ? 30 : 24;
    if (medal) TextureUtil.drawSkin(graphics, medal, PLACE_X - MEDAL / 2, MIDDLE - MEDAL / 2, MEDAL, MEDAL);
    else graphics.fillText(String(place), PLACE_X, MIDDLE, { ...NAME, size, color: onPaper.number, align: 'center' });
  }
}
