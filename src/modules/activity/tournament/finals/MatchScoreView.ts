import { CommonHeadView } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { measureTextWidth, Sprite } from '@/engine';

const HEIGHT = 212;
const HEAD = { x: 112, y: 22, size: 100, face: 76 };
const NAME = { y: 162, room: 210, size: 24, line: 32 };
/** Beside the head, towards the score. */
const MARK = { beside: 46, y: 74, size: 44 };
const SCORE_Y = 74;
const STATE_Y = 126;

interface MatchSide {
  name: string;
  /** Whose head shows above the name, when he is known. */
  player: { bodyAssets: number; avatar: number; avatarBox: number } | null | undefined;
  hasWon: boolean;
}

export interface MatchScore {
  /** The name of the round. */
  round: string;
  /** The games that either side has won; nothing where nobody counts them. */
  score: readonly number[];
  isDecided: boolean;
  sides: MatchSide[];
}

/** The longest names take two lines. */
function linesOf(name: string): string[] {
  if (measureTextWidth(name, NAME.size, 'title') <= NAME.room) return [name];
  const characters = [...name];
  const half = Math.ceil(characters.length / 2);
  return [characters.slice(0, half).join(''), characters.slice(half).join('')];
}

/** How a match stands: both sides with their heads, and the games that each has won. */
export class MatchScoreView extends Sprite {
  private readonly heads = [0, 1].map(() => this.addChild(new CommonHeadView(HEAD.size, HEAD.face)));

  constructor(width: number) {
    super();
    this.size(width, HEIGHT);
  }

  setData({ round, score, isDecided, sides }: MatchScore): void {
    const { graphics, width } = this;
    const middle = { font: 'title', align: 'center', valign: 'middle' } as const;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', 0, 0, width, HEIGHT);
    for (const [i, head] of this.heads.entries()) {
      const side = sides[i];
      const x = i ? width - HEAD.x : HEAD.x;
      head.visible = !!side?.player;
      if (!side) continue;
      head.pos(x - HEAD.size / 2, HEAD.y);
      if (side.player) head.setData(side.player.bodyAssets, side.player.avatar, side.player.avatarBox);
      const lines = linesOf(side.name);
      for (const [line, text] of lines.entries()) {
        const y = NAME.y + (line - (lines.length - 1) / 2) * NAME.line;
        graphics.fillText(text, x, y, { ...middle, size: NAME.size, color: onDark.number });
      }
      const mark = side.hasWon ? 'markWon' : 'markLost';
      const markX = i ? x - MARK.beside - MARK.size : x + MARK.beside;
      if (isDecided) TextureUtil.drawSkin(graphics, mark, markX, MARK.y, MARK.size, MARK.size);
    }
    graphics.fillText(round, width / 2, 26, { ...middle, size: 24, color: onDark.text });
    graphics.fillText(score.join(' : '), width / 2, SCORE_Y, { ...middle, size: 56, color: gold[100] });
    const state = isDecided ? '比賽已結束' : '比賽進行中...';
    const color = isDecided ? onDark.soft : onDark.good;
    graphics.fillText(state, width / 2, STATE_Y, { ...middle, font: 'body', size: 22, color });
  }
}
