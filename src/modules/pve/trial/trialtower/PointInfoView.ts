import { AwardStrip, dressTitle, RoleView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { AssetsUtil } from '@/media/AssetsUtil';
import { RoleData } from '@/model/meta/look/RoleData';
import type { PointRecord } from '@/model/meta/trial/PointRecord';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './PointInfoView.layout';
import { TowerPointInfoViewItem } from './TowerPointInfoViewItem';

const FIGURE = { x: 100, y: 188, scale: 0.85 };
const AWARDS = { width: 388, size: 84 };
/** Of the button with the box above it. */
const FOOT = 134;

export interface PointInfoView extends Named<typeof layout> {}

/** A floor of either tower: who guards it, what it brings, and who has passed it. */
export abstract class PointInfoView extends AbstractPopup {
  private readonly figure = new RoleView();

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { figure, recordList } = this;
    this.sceneBox.addChild(figure).pos(FIGURE.x, FIGURE.y).scale(FIGURE.scale);
    figure.showName = false;
    recordList.itemRender = TowerPointInfoViewItem;
    this.draw();
  }

  setRecord(records: readonly PointRecord[]): void {
    this.nothingView.visible = !records.length;
    this.recordList.array = [...records].sort((a, b) => a.type - b.type);
  }

  protected abstract draw(): void;

  protected drawPoint(num: number, theme: string, awards: readonly AwardItem[], point: PvePointTemplate | null): void {
    dressTitle(this, GameResource.fill('第{0}關', num));
    writeIn(this.themeBox, theme);
    const strip = this.awardBox.addChild(new AwardStrip(AWARDS.size));
    strip.width = AWARDS.width;
    strip.setAwards(awards);
    if (!point) return;
    const bodyAssets = GameConfig.getPveWarriorTemplate(point.warriors[0])?.getUnitTemplate()?.assets ?? 0;
    this.guardLabel.text = GameResource.fill('{0}　{1}級', point.name, point.level);
    this.figure.setData(Object.assign(new RoleData(), { bodyAssets }), true);
  }

  protected set ground(name: string) {
    this.sceneImg.skin = AssetsUtil.getUIBgUrl(name);
  }

  /** Whoever may not fight here sees no button, and the popup is so much lower. */
  protected setAttackable(attackable: boolean, hasBox: boolean): void {
    const { footBox, checkBox } = this;
    if (!attackable) this.height -= FOOT;
    footBox.visible = attackable;
    checkBox.visible = hasBox;
  }
}
