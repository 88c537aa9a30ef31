import { ListEntrance, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { AbstractPopup } from '@/view';
import type layout from './GuessListView.layout';
import { type Guessable, GuessListViewItem } from './GuessListViewItem';

export interface GuessListView extends Named<typeof layout> {}

/** The finalists of a tournament, of whom the player may take one for the champion. */
export abstract class GuessListView extends AbstractPopup {
  protected abstract readonly data: TournamentData;

  override createChildren(): void {
    super.createChildren();
    this.supporeList.itemRender = GuessListViewItem;
    new ListEntrance(this.supporeList, 'rise');
  }

  /** `isOpen`: guesses are still taken. */
  draw(isOpen: boolean): void {
    const { championRankList, battleChampinId: guessed } = this.data;
    const tip = guessed ? '競猜後不可更改，獎勵於決賽後由信箱發放' : isOpen ? '選出你心中的冠軍' : '競猜已結束';
    writeIn(this.tipBox, tip, { on: 'dark', align: 'center' });
    const mayGuess = isOpen && !guessed;
    const entries = championRankList.map((finalist, i): Guessable => {
      return { finalist, place: i + 1, mayGuess, isGuessed: finalist.id === guessed };
    });
    // His choice stands first.
    this.supporeList.array = entries.sort((a, b) => +b.isGuessed - +a.isGuessed);
  }
}
