import { ListCell } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, seal } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import { ArenaFormationGroup, teamName } from './ArenaFormationGroup';

export const TILE = { width: 122, height: 54 };

export class ArenaFormationGroupView extends ListCell<ArenaFormationGroup> {
  constructor() {
    super();
    this.size(TILE.width, TILE.height).on('click', this, this.onTap);
  }

  override set dataSource(group: ArenaFormationGroup | null) {
    this.dataSource?.offFlagChange(this, this.redraw);
    super.dataSource = group;
    group?.onFlagChange(this, this.redraw);
  }

  override get dataSource(): ArenaFormationGroup | null {
    return super.dataSource;
  }

  protected draw(group: ArenaFormationGroup): void {
    const { graphics } = this;
    const { width, height } = TILE;
    const isSelected = group.hasFlag(ArenaFormationGroup.FLAG_SELECTED);
    this.name = `team${group.num}`;
    graphics.clear();
    TextureUtil.drawSkin(graphics, isSelected ? 'rowOwn' : 'veil', 0, 0, width, height);
    graphics.fillText(teamName(group.num), width / 2, height / 2, {
      font: 'title',
      size: 24,
      align: 'center',
      valign: 'middle',
      color: isSelected ? seal[700] : gold[100],
    });
  }

  private onTap(): void {
    const group = this.dataSource;
    if (group && !group.hasFlag(ArenaFormationGroup.FLAG_SELECTED)) {
      Dispatcher.dispatch(this, 'SELECT_GROUP', group.num);
    }
  }
}
