import { ListCell, RoleView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import type { GuestTemplate } from '@/conf/inn/GuestTemplate';
import { ColorFilter, Dispatcher, Image } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { GameResource } from '@/utils/GameResource';
import type layout from './InnInfoGuestViewItem.layout';

const RIGHT = 4;
/** Whom nobody has seen yet is only an outline. */
const OUTLINE = [ColorFilter.brightness(0.12)];

export interface InnInfoGuestViewItem extends Named<typeof layout> {}

/** A guest. His button raises "DETAIL_CLICK" with his template. */
export class InnInfoGuestViewItem extends ListCell<GuestTemplate> {
  private readonly figure = new RoleView();
  private readonly role = Object.assign(new RoleData(), { dir: RIGHT });
  private readonly lock = new Image(skinUrl('lock'));

  constructor() {
    super();
    this.createView('InnInfoGuestViewItem');
    this.roleBox.addChildren(this.figure, this.lock);
    this.figure.mouseEnabled = false;
    this.lock.size(48, 56).pos(-24, -120);
    this.detailBtn.clickHandler = () => Dispatcher.dispatch(this, 'DETAIL_CLICK', this.dataSource);
  }

  protected draw({ name, assets, inneLevel }: GuestTemplate): void {
    const isLocked = GameData.innData.inn.level < inneLevel;
    const { figure, role } = this;
    role.bodyAssets = assets;
    figure.setData(role, true);
    figure.bodyView.filters = isLocked ? OUTLINE : null;
    this.nameLabel.text = name;
    this.nameLabel.color = isLocked ? onPaper.soft : onPaper.text;
    this.lock.visible = isLocked;
    this.detailBtn.visible = !isLocked;
    const text = isLocked ? GameResource.fill('客棧{0}級可解鎖', inneLevel) : '';
    writeIn(this.lockBox, text, { size: 20, color: onPaper.soft, align: 'center' });
  }
}
