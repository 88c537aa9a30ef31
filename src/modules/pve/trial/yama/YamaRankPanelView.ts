import { LoadedRankStrip } from '@/component';

const TREE_RANK = 53;
const PLACES = 4;

/** The first four by their tiers, or by their damage to the boss. */
export class YamaRankPanelView extends LoadedRankStrip {
  constructor(showType: number) {
    const isTree = showType === TREE_RANK;
    super([showType], { title: isTree ? '層數排行' : '傷害排行', places: PLACES }, isTree ? '{0}層' : '{0}');
  }

  /** "s2.名" */
  protected override nameOf(name: string): string {
    return name.slice(name.indexOf('.') + 1);
  }
}
