/*
 * Keeps one lasting object for each of the two kinds of card and hands the server's records on to
 * them by type.
 */
import { type Fields, Updater } from '@/model/meta/Updater';
import { Card } from './Card';

/** Month and privilege cards. */
export class CardData extends Updater {
  cardMap: Record<number, Card> = {
    [Card.MONTH]: new Card(Card.MONTH),
    [Card.PRIVILEGE]: new Card(Card.PRIVILEGE),
  };

  isActivate(type: number): boolean {
    return this.cardMap[type]?.isActivate() ?? false;
  }

  override setData(records: ({ type: number } & Fields<Card>)[]): void {
    // A record of an unknown type is skipped, and a card without a record keeps its values.
    for (const record of records) this.cardMap[record.type]?.setData(record);
  }

  /** Screens keep the cards. */
  override dropData(): void {
    for (const card of Object.values(this.cardMap)) {
      card.level = card.activateTime = card.endTime = card.receiveTime = 0;
    }
  }
}
