import type { AwardItem } from '@/conf/item/AwardItem';
import { formOnCard } from '../formOnCard';

/** The cards of one result. Each is used exactly once: when it has been shown, or when the result goes before that. */
export class DrawnCards {
  private readonly unused: Set<AwardItem>;
  /** The first card of each hero. */
  private readonly firsts = new Set<AwardItem>();
  private readonly news = new Set<AwardItem>();

  constructor(
    awards: readonly AwardItem[],
    private readonly useCards: (templateIds: number[]) => void,
  ) {
    const cards = awards.filter(
      (award) => award.getTemplate().isWarriorCard() || award.getTemplate().isWarriorFormCard(),
    );
    this.unused = new Set(cards);
    for (const card of cards) {
      const warrior = formOnCard(card)?.warrior;
      if (card !== cards.find(({ id }) => id === card.id)) continue;
      this.firsts.add(card);
      if (card.getTemplate().isWarriorCard() && !warrior?.recruited) this.news.add(card);
    }
  }

  isFirst(award: AwardItem): boolean {
    return this.firsts.has(award);
  }

  /** It recruits its hero. Any other card of a hero becomes fragments. */
  isNew(award: AwardItem): boolean {
    return this.news.has(award);
  }

  use(award: AwardItem): void {
    if (this.unused.delete(award)) this.useCards([award.id]);
  }

  /** The ids of those that won't get their show any more. Whoever takes them uses them. */
  takeRest(): number[] {
    const ids = [...this.unused].map(({ id }) => id);
    this.unused.clear();
    return ids;
  }
}
