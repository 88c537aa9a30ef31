import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { type Callback, Dispatcher } from '@/engine';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { AbstractPopup } from '@/view';
import { type NpcOption, NpcOptionItemView } from './NpcOptionItemView';
import type layout from './NpcOptionView.layout';

const QUEST_ICONS: Record<number, string> = {
  3: 'ui/main/icon_quest_3.png',
  4: 'ui/main/icon_quest_4.png',
  5: 'ui/main/icon_quest_5.png',
};

/** More options scroll. */
const MOST_SEEN = 5;
const FOOT = 16;
const LIFT = 120;
/** Below the resource bar, with the name that hangs over its edge. */
const TOP = 134;

export interface NpcOptionView extends Named<typeof layout> {}

/** What a person has to talk about, when it is more than one thing. */
export class NpcOptionView extends AbstractPopup {
  /** The options of a festival's guest and of who has a red envelope. Those of quests have the quest's id, and a chat 0. */
  static readonly DUMPLING = -1;
  static readonly MONEY = -2;

  /** The scene stays bright. */
  override modalAlpha = 0;

  constructor(
    readonly point: PvePoint,
    readonly pathHandler: Callback = null,
    /** How low those who talk stand on the stage. */
    private readonly feet = () => 0,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { optionList, point } = this;
    this.nameLabel.text = point.getTemplate().name;
    optionList.itemRender = NpcOptionItemView;
    optionList.selectEnable = true;
    optionList.selectHandler = (index: number) => {
      if (index >= 0) Dispatcher.dispatch(this, NpcOptionItemView.SELECT_OPTION, optionList.array[index].templateId);
    };
    optionList.array = this.getOptions();
  }

  /** Stands over the foot of the stage, where the thumb is, or above those who talk. */
  override layout(): void {
    const { optionList, width } = this;
    const shown = Math.min(MOST_SEEN, optionList.length);
    optionList.height = shown * optionList.cellHeight;
    this.size(width, optionList.y + optionList.height + FOOT);
    super.layout();
    const low = ClientConfig.height - this.height - LIFT;
    this.y = this.feet() > low ? TOP : low;
  }

  private getOptions(): NpcOption[] {
    const { questsStatusMap } = this.point;
    const quests = Object.entries(questsStatusMap).map(([id, status]) => ({
      templateId: Number(id),
      name: GameConfig.getQuestsTemplate(Number(id))?.name ?? '',
      icon: QUEST_ICONS[status] ?? '',
    }));
    const talk = { templateId: 0, name: '閒聊', icon: 'ui/main/icon_talk.png' };
    const dumpling = { templateId: NpcOptionView.DUMPLING, name: '贈送餃子', icon: 'ui/main/icon_talk.png' };
    const money = { templateId: NpcOptionView.MONEY, name: '討紅包', icon: 'ui/main/icon_envelope.png' };
    return [
      ...quests,
      ...(this.point.hasFestivalMoney() ? [money] : []),
      ...(this.point.getFestivalDumplingDialogue() ? [dumpling] : []),
      ...(this.point.getDialogue() > 0 ? [talk] : []),
    ];
  }
}
