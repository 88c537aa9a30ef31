import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AbstractPopup } from '@/view';
import type layout from './ClanBadgeView.layout';
import { type ClanBadge, ClanBadgeViewItem } from './ClanBadgeViewItem';

export interface ClanBadgeView extends Named<typeof layout> {}

/** All badges, to choose one. */
export class ClanBadgeView extends AbstractPopup {
  selectedBadgeId = 0;

  constructor(private readonly usedBadgeId: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.badgeList.itemRender = ClanBadgeViewItem;
    this.onSelect(this.usedBadgeId);
  }

  onSelect(badgeId: number): void {
    this.selectedBadgeId = badgeId;
    this.badgeList.array = GameConfig.getSheetList('clanBadge', 'id').map(
      ({ id }): ClanBadge => ({ id, isSelected: id === badgeId, isUsed: id === this.usedBadgeId }),
    );
  }
}
