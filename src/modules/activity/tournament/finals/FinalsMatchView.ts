import { type Person, PersonRow } from '@/component';
import type { Named } from '@/component/layout';
import type { Game, MatchRecords } from '@/model/meta/tournament/FinalsRecords';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { nameOf } from '../nameOf';
import type layout from './FinalsMatchView.layout';
import { MatchScoreView } from './MatchScoreView';

/** Without the games, and of each. */
const [HEAD_HEIGHT, ROW_HEIGHT] = [322, 120];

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
    const { score, isDecided, type, left, right } = match;
    scoreView.addChild(new MatchScoreView(scoreView.width)).setData({
      round: this.data.finals.getRoundName(type),
      score,
      isDecided,
      sides: [left, right].map((side, i) => ({
        name: nameOf(side),
        player: this.data.championRankList.find(
          ({ name, sid }) => name === side.name && (!side.sid || String(sid) === String(side.sid)),
        ),
        hasWon: score[i]! > score[1 - i]!,
      })),
    });
  }
}
