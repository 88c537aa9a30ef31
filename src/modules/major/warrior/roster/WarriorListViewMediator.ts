/*
 * Keeps the roster up to date and decides what a tap on a card leads to. Changes of the hero data,
 * a hero who becomes recruitable and two notices end in a refresh of the whole list, while changes
 * in the item packs only redraw the cards that exist. A tapped hero opens his details if he is
 * recruited, is recruited if that is possible, and otherwise opens a preview.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { AbstractPopupMediator } from '@/view';
import { WarriorInfoCmd, WarriorPreviewCmd } from '../../commands';
import { MAJOR_EXP_GUIDE, RECRUIT_GUIDE } from './rosterGuides';
import type { WarriorListView } from './WarriorListView';

/** The bags of props and of cards, where fragments lie. */
const PACKS = [2, 3];

export class WarriorListViewMediator extends AbstractPopupMediator<WarriorListView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { warriorData, itemData } = GameData;
    view.on('E_SELECT', view, view.selectElement);
    view.on('E_WARRIOR_CLICK', this, this.onWarrior);
    view.formationBtn.on('click', this, () => this.getService(FeatureService).openFeature(FeatureId.KEPT_LINEUPS));
    warriorData.onUpdate(this, this.refreshLater);
    for (const warrior of warriorData.unrecruitedList) warrior.on('RECRUITABLE_CHANGE', this, this.refreshLater);
    for (const pack of itemData.getItemPacks(PACKS)) pack.onUpdate(view, view.redrawCards);
    // The list has to be filled before `showGuided`, which looks for the guide's hero in
    // `listView.array` and scrolls to him.
    view.refresh();
    view.showGuided();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_LIST_REFRESH', this.refreshLater);
    this.onNotify('FORMATION_DEFAULT_CHANGE', this.refreshLater);
  }

  override onRemove(): void {
    // The view sets this flag in `getGuideTarget` once it has found a hero for the guide. If it
    // never did, the guide is not finished here.
    if (this.view.majorExpFinishGuide) {
      this.getService(ProfileService).finishGuide(MAJOR_EXP_GUIDE, false);
      GameData.questsData.majorExpExplore = false;
    }
    super.onRemove();
  }

  private refreshLater(): void {
    const { view } = this;
    // One action can set off several of the listeners above. Deferred with the same caller and
    // method, their calls end in a single refresh.
    view.callLater(view, view.refresh);
  }

  private onWarrior(warrior: Warrior): void {
    // The show of a new partner is on its way, and the cards have just changed places.
    if (GameData.warriorData.showRecruit) return;
    if (warrior.recruited) WarriorInfoCmd.start(new WarriorInfoContext(warrior));
    else if (warrior.canRecruit()) this.recruit(warrior);
    else WarriorPreviewCmd.start(warrior.getForm());
  }

  /** The card goes before the fragments, which are good for his stars too. */
  private recruit({ card, templateId }: Warrior): void {
    // A single card is enough to take this way; with none, the fragments are used, which
    // `canRecruit` has allowed before the call.
    const service = this.getService(WarriorService);
    if (card.num > 0) service.useWarriorCard(card.templateId);
    else service.useWarriorFragment(templateId);
    this.getService(ProfileService).finishGuide(RECRUIT_GUIDE);
  }
}
