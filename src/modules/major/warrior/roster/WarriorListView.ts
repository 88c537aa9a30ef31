import { ListEntrance, ListProxy, RevelCorner } from '@/component';
import type { Named } from '@/component/layout';
import { GuideView } from '@/core/ui';
import { type Sprite, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ProfileSimpleData } from '@/model/meta/profile/ProfileSimpleData';
import type { GuideClient } from '@/view/GuideClient';
import { CollectionHead } from '../CollectionHead';
import { MAJOR_EXP_GUIDE, ROSTER_GUIDES } from './rosterGuides';
import type layout from './WarriorListView.layout';
import { WarriorListViewItem } from './WarriorListViewItem';

const REVEL_STAGES = [1005, 1006, 1007];
/** It hangs from the title bar, between the title and the tabs. */
const REVEL = { x: 286, y: 5 };

export interface WarriorListView extends Named<typeof layout> {}

/** Every hero whom the player has or can get. */
export class WarriorListView extends View implements GuideClient {
  /** The guide to experience for the protagonist has pointed into the list. */
  majorExpFinishGuide = false;
  private readonly head = new CollectionHead();
  private readonly entrance: ListEntrance;

  constructor() {
    super();
    this.createView('WarriorListView');
    this.addChild(this.head);
    this.addChild(new RevelCorner(REVEL_STAGES)).pos(REVEL.x, REVEL.y);
    this.listView.itemRender = WarriorListViewItem;
    new ListProxy(this.listView);
    this.entrance = new ListEntrance(this.listView, 'slide', { cycle: 4 });
  }

  /** The filter has changed: the cards come in anew. */
  selectElement(): void {
    this.refresh();
    this.listView.scrollTo(0);
    this.entrance.replay();
  }

  refresh(): void {
    const { warriorData } = GameData;
    const all = warriorData.getShowList();
    this.head.setProgress(warriorData.recruitedList.length, all.length);
    this.listView.array = all.filter((warrior) => this.head.filter.passes(warrior.getElementType()));
    GuideView.check();
  }

  /** Whom a guide has sent the player to may stand far down. */
  showGuided(): void {
    const { listView } = this;
    const running = ProfileSimpleData.getGuideGroup(GuideView.lastGuideTemplateId);
    if (GameData.profile.simpleData.isGuideFinish(running)) return;
    for (const [step, choose] of ROSTER_GUIDES) {
      const warrior = ProfileSimpleData.getGuideGroup(step) === running && choose(listView.array);
      const index = warrior ? listView.array.indexOf(warrior) : 0;
      // Of the last cards in sight only the heads show.
      if (index > listView.endIndex - listView.repeatX) listView.scrollTo(index);
    }
  }

  /** For changes that no hero announces, such as of his fragments. */
  redrawCards(): void {
    for (const card of this.cards) card.refresh();
  }

  getGuideList(): number[] {
    return [...ROSTER_GUIDES.keys()];
  }

  getGuideTarget(id: number): Sprite | null {
    const { cards } = this;
    const choose = (among: WarriorListViewItem[]) => ROSTER_GUIDES.get(id)?.(among.map((card) => card.dataSource!));
    // Who can be tapped at once comes before whom the edge of the list or something else covers.
    const warrior = choose(cards.filter((card) => GuideView.checkGuidable(card))) || choose(cards);
    if (warrior && id === MAJOR_EXP_GUIDE) this.majorExpFinishGuide = true;
    return cards.find((card) => card.dataSource === warrior) ?? null;
  }

  getGuideRect(): null {
    return null;
  }

  private get cards(): WarriorListViewItem[] {
    return this.listView.cells.filter((cell) => cell instanceof WarriorListViewItem);
  }
}
