import { type Ranked, RankRow, rankedPlayer, Stamp } from '@/component';
import type { Named } from '@/component/layout';
import { shorten } from '@/component/list/lines';
import { Dispatcher } from '@/engine';
import type { Finalist } from '@/model/meta/tournament/TournamentData';
import { GameResource } from '@/utils/GameResource';
import type layout from './GuessListViewItem.layout';
import { nameOf } from './nameOf';

export interface Guessable {
  finalist: Finalist;
  /** In the preliminaries. */
  place: number;
  mayGuess: boolean;
  /** The player has taken him for the champion. */
  isGuessed: boolean;
}

const NAME = { room: 290, size: 24 };

export interface GuessListViewItem extends Named<typeof layout> {}

/** A finalist, and how many believe in him. Its button raises "GUESS_CHAMPION" with his id. */
export class GuessListViewItem extends RankRow<Guessable> {
  private readonly stamp = new Stamp();

  constructor() {
    super();
    this.createView('GuessListViewItem');
    this.stampBox.addChild(this.stamp);
    this.guessBtn.clickHandler = () => Dispatcher.dispatch(this, 'GUESS_CHAMPION', this.dataSource?.finalist.id);
  }

  protected describe({ finalist, place, isGuessed }: Guessable): Ranked {
    const name = shorten(nameOf(finalist), NAME.room, NAME.size);
    const power = GameResource.getLongNumber(finalist.fc);
    const line = GameResource.fill('戰力：{0}　{1}人看好', power, finalist.count);
    return { ...rankedPlayer({ ...finalist, rank: place, name, profileId: finalist.id }, '', line), isOwn: isGuessed };
  }

  protected override draw(entry: Ranked): void {
    super.draw(entry);
    const { mayGuess, isGuessed } = this.dataSource!;
    this.guessBtn.visible = mayGuess;
    this.stamp.show(isGuessed ? '已競猜' : '');
  }
}
