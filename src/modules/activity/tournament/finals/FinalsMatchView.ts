import { CommonHeadView, type Person, PersonRow } from '@/component';
import type { Named } from '@/component/layout';
import { gold, onDark } from '@/component/layout/tokens';
import { fitName } from '@/component/list/lines';
import type { Game, MatchRecords, Side } from '@/model/meta/tournament/FinalsRecords';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { GameResource } from '@/utils/GameResource';
import { TextureUtil } from '@/utils/TextureUtil';
import { AbstractPopup } from '@/view';
import { nameOf } from '../nameOf';
import type layout from './FinalsMatchView.layout';

/** Without the games, and of each. */
const [HEAD_HEIGHT, ROW_HEIGHT] = [322, 120];
const HEAD = { x: 112, y: 22, size: 100, face: 76 };
const NAME = { y: 146, room: 210 };
const MARK = { y: 162, size: 44 };
const SCORE = { y: 74, stateY: 126 };

/** A game that can be watched again: "SELECT_RECORD". */
interface ShownGame {
  game: Game;
  winner: string;
}

class FinalsGameRow extends PersonRow<ShownGame> {
  protected override readonly events = { accept: 'SELECT_RECORD' };

  protected describe({ game, winner }: ShownGame): Person {
    return {
      name: GameResource.fill('第{0}局', game.round),
      line: ['<#o>{0}<#n> 獲勝', winner],
      accept: { label: '觀看' },
    };
  }

  protected override payloadOf({ game }: ShownGame): Game {
    return game;
  }
}

export interface FinalsMatchView extends Named<typeof layout> {}

/** How a match of the finals stands, and its games. */
export class FinalsMatchView extends AbstractPopup {
  constructor(
    private readonly data: TournamentData,
    private readonly match: MatchRecords,
  ) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { left, right, games, mostGames } = this.match;
    this.height = HEAD_HEIGHT + mostGames * ROW_HEIGHT;
    this.drawScore();
    this.recordList.itemRender = FinalsGameRow;
    this.recordList.array = games.map((game) => ({ game, winner: nameOf(game.isLeftWinner ? left : right) }));
  }

  private drawScore(): void {
    const { scoreView, match } = this;
    const { graphics, width, height } = scoreView;
    const { score, isDecided } = match;
    const middle = { font: 'title', align: 'center', valign: 'middle' } as const;
    TextureUtil.drawSkin(graphics, 'plate', 0, 0, width, height);
    this.drawSide(match.left, HEAD.x, score[0] > score[1]);
    this.drawSide(match.right, width - HEAD.x, score[1] > score[0]);
    graphics.fillText(score.join(' : '), width / 2, SCORE.y, { ...middle, size: 56, color: gold[100] });
    const state = isDecided ? '比賽已結束' : '比賽進行中...';
    const color = isDecided ? onDark.soft : onDark.good;
    graphics.fillText(state, width / 2, SCORE.stateY, { ...middle, font: 'body', size: 22, color });
    const round = this.data.finals.getRoundName(match.type);
    graphics.fillText(round, width / 2, 26, { ...middle, size: 24, color: onDark.text });
  }

  private drawSide(side: Side, x: number, isAhead: boolean): void {
    const { scoreView, match, data } = this;
    const finalist = data.championRankList.find(
      ({ name, sid }) => name === side.name && (!side.sid || String(sid) === String(side.sid)),
    );
    const head = scoreView.addChild(new CommonHeadView(HEAD.size, HEAD.face)).pos(x - HEAD.size / 2, HEAD.y);
    head.visible = !!finalist;
    if (finalist) head.setData(finalist.bodyAssets, finalist.avatar, finalist.avatarBox);
    const { graphics } = scoreView;
    const { text, size } = fitName(nameOf(side), NAME.room, 24);
    graphics.fillText(text, x, NAME.y, {
      font: 'title',
      size,
      color: onDark.number,
      align: 'center',
      valign: 'middle',
    });
    if (!match.isDecided) return;
    TextureUtil.drawSkin(graphics, isAhead ? 'markWon' : 'markLost', x - MARK.size / 2, MARK.y, MARK.size, MARK.size);
  }
}
