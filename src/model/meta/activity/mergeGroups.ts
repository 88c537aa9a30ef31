/** Whole numbers with both ends of the range; a `ceil` of -1 leaves it open. */
export interface Span {
  floor?: number;
  ceil?: number;
}

/** Which servers a set of offers is for: after so many merges, and where its event began on such a day of the server. */
export interface MergeGroup {
  count?: Span;
  openDay?: Span;
}

export const holds = ({ floor = 0, ceil = -1 }: Span = {}, value: number) =>
  value >= floor && (ceil === -1 || value <= ceil);

/** The first that fits. The client and the server both pick by this rule. */
export const findMergeGroup = <Group extends MergeGroup>(
  groups: readonly Group[],
  mergeCount: number,
  openDay: number,
) => groups.find((group) => holds(group.count, mergeCount) && holds(group.openDay, openDay));
