import type { BoxStop } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import type { GoalAward } from '@/model/meta/festival/GoalAward';
import { GameResource } from '@/utils/GameResource';

export interface AwardStop<A extends GoalAward> extends BoxStop {
  record: A;
}

/** Awards as the stops of an `AwardBoxBar`. `pattern` has the goal at "{0}". */
export const stopsOf = <A extends GoalAward>(awards: readonly A[], pattern: string): AwardStop<A>[] =>
  awards.map((record) => ({
    record,
    need: record.goal,
    award: AwardItem.generate(record.awards)[0] ?? null,
    label: GameResource.fill(pattern, record.goal),
    state: record.received ? 'taken' : record.available ? 'due' : 'closed',
  }));
