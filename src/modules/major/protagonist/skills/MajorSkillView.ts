import { ButtonTab, ButtonTabData, ButtonTabDataList, cellOf } from '@/component';
import type { Named } from '@/component/layout';
import { MajorSkillTemplate } from '@/conf/warrior/MajorSkillTemplate';
import { GuideView } from '@/core/ui';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { MajorSkillTitle } from '@/model/meta/warrior/MajorSkillTitle';
import { Skill } from '@/model/meta/warrior/Skill';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { MajorSkillEquippedViewItem } from './MajorSkillEquippedViewItem';
import { MajorSkillGroup } from './MajorSkillGroup';
import { MajorSkillTypeView } from './MajorSkillTypeView';
import { MajorSkillTypeViewItem } from './MajorSkillTypeViewItem';
import { type default as layout, PICTURE } from './MajorSkillView.layout';

const ACTIVE = MajorSkillTemplate.TYPE_ACTIVE;
const [GUIDE_RAISE_TAB, GUIDE_WEAR_TAB, GUIDE_RAISE, GUIDE_WEAR] = [12003, 11903, 12004, 11904];

export interface MajorSkillView extends Named<typeof layout> {}

/** The protagonist's active or passive skills, and the positions in which he wears them. */
export class MajorSkillView extends AbstractFullPopup implements GuideClient {
  title = GameData.majorSkillData.titleList[0];
  private readonly tabListData = new ButtonTabDataList(
    GameData.majorSkillData.titleList.map((title) => new ButtonTabData(title.name, title, 160, 62)),
  );
  private readonly groupViews: MajorSkillTypeView[] = [];

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = ButtonTab;
    this.tabList.array = this.tabListData.itemList;
    this.usedSkillList.itemRender = MajorSkillEquippedViewItem;
  }

  override layout(): void {
    super.layout();
    const { height, bottom, leastTop } = PICTURE;
    this.pictureView.y = Math.max(leastTop, this.height - bottom - height);
  }

  setTitle(title: MajorSkillTitle): void {
    this.title = title;
    this.tabListData.selectByData(title);
    this.skillPanel.scrollTo(0, 0);
    this.draw();
    this.checkTipNum();
    GuideView.check();
  }

  /** `hide`: a popup covers the panel, so only its first group is drawn. */
  draw(hide = false): void {
    const { groupViews, title } = this;
    const groups = MajorSkillGroup.allOf(title).slice(0, hide ? 1 : undefined);
    this.usedSkillList.array = GameData.majorSkillData.getSkillEquipListByType(title.type);
    for (const view of groupViews.splice(groups.length)) view.destroy();
    let y = 0;
    groups.forEach((group, i) => {
      const view = (groupViews[i] ??= this.skillPanel.addChild(new MajorSkillTypeView()));
      view.pos(0, y).setData(group, title.type !== ACTIVE);
      y += view.height;
    });
  }

  checkTipNum(): void {
    for (const tab of this.tabListData.itemList) tab.setTipNum(Math.min(1, tab.data.tipNum));
  }

  getGuideList(): number[] {
    return [GUIDE_RAISE_TAB, GUIDE_WEAR_TAB, GUIDE_RAISE, GUIDE_WEAR];
  }

  getGuideTarget(id: number): Sprite | null {
    const data = GameData.majorSkillData;
    const mayWear = !!data.getEmptySkillPos(ACTIVE) && !!data.getUnequipActiveSkill();
    if (!this.visible) return null;
    // A tab that is open already needs no tap.
    if (this.title.type !== ACTIVE) {
      const leadsThere =
        id === GUIDE_RAISE_TAB ? data.hasSkillFlag(ACTIVE, Skill.FLAG_READY) : id === GUIDE_WEAR_TAB && mayWear;
      return leadsThere ? this.tabList.getCell(data.titleList.findIndex(({ type }) => type === ACTIVE)) : null;
    }
    if (id === GUIDE_WEAR && mayWear)
      return cellOf(this.usedSkillList, MajorSkillEquippedViewItem, (slot) => slot.isFree());
    if (id !== GUIDE_RAISE) return null;
    const isReady = (skill: Skill) => skill.hasFlag(Skill.FLAG_READY);
    return (
      this.groupViews.map(({ skillList }) => cellOf(skillList, MajorSkillTypeViewItem, isReady)).find(Boolean) ?? null
    );
  }

  getGuideRect(): Rect | null {
    return null;
  }
}
