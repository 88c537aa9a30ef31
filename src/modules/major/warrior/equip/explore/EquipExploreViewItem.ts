import { AwardStrip, ListCell, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { EquipExploreTemplate } from '@/conf/gear/EquipExploreTemplate';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import type layout from './EquipExploreViewItem.layout';
import { costText } from './stamina';

/** The room of the awards: three and a glimpse of more, or two beside the words of a lock. */
const [OPEN_WIDTH, LOCKED_WIDTH] = [334, 226];

export type Aim = [placeId: number, targetId: number, needNum: number];

export interface EquipExploreViewItem extends Named<typeof layout> {}

/** A place with what is found there. Its buttons raise "EXPLORE" and "EXPLORE_TEN" with its `aim`. */
export class EquipExploreViewItem extends ListCell<EquipExploreTemplate> {
  private readonly awards = new AwardStrip(88);

  constructor() {
    super();
    this.createView('EquipExploreViewItem');
    this.awardBox.addChild(this.awards);
    this.oneBtn.on('click', this, this.raise, ['EXPLORE']);
    this.tenBtn.on('click', this, this.raise, ['EXPLORE_TEN']);
  }

  protected draw(place: EquipExploreTemplate): void {
    const isOpen = GameData.itemData.equipExplore.isOpen(place);
    const target = GameData.itemData.getDefaultItem(place.targetId);
    const quest = GameConfig.getQuestsTemplate(place.questsLimit)?.name ?? '';
    follow(this, target, this.redraw);
    this.nameLabel.text = place.name;
    this.tenBtn.name = `exploreTen${place.id}`;
    this.oneBtn.name = `explore${place.id}`;
    this.oneBtn.visible = this.tenBtn.visible = isOpen;
    this.lockBtn.visible = !isOpen;
    this.awards.width = isOpen ? OPEN_WIDTH : LOCKED_WIDTH;
    this.awards.setAwards(place.majorAwardList.map((award) => award.getTemplate()));
    this.heldBox.x = this.nameLabel.x + this.nameLabel.width + 16;
    writeIn(this.heldBox, `${target.template.name} 持有 <#c>${target.num}<#n>`, { size: 20, color: onPaper.soft });
    writeIn(this.oneBox, isOpen ? costText(1) : '', { align: 'center', bold: true });
    writeIn(this.tenBox, isOpen ? costText(10) : '', { align: 'center', bold: true });
    const lock = GameResource.fill('完成主線任務解鎖<br><#g>【{0}】<#n>', quest);
    writeIn(this.lockBox, isOpen ? '' : lock, { align: 'center' });
  }

  private raise(event: string): void {
    const place = this.dataSource;
    if (place) Dispatcher.dispatch(this, event, { aim: [place.id, place.targetId, place.showNum] satisfies Aim });
  }
}
