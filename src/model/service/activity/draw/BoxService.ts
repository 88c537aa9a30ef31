import { BoxTemplate } from '@/conf/item/BoxTemplate';
import type { Answers } from '@/core/mvc';
import type { BoxResult } from '@/model/meta/activity/TurntableBox';
import type { Item } from '@/model/meta/item/Item';
import { afterBanner } from '@/model/service/common/quests/stage';
import { BoxTurntableCmd } from '@/modules/activity/commands';
import { MergeSwopService } from '../merge/MergeSwopService';
import { OpenSwopService } from '../open/OpenSwopService';
import { type Draw, DrawService } from './DrawService';

const REMOTE = 'boxRO';
/** Their draws belong to the blessings that players swap, and come with their result. */
export const [OPEN_WISH_BOX, MERGE_WISH_BOX] = [35000006, 35000010];

declare module '@/core/mvc' {
  interface Answers {
    21601: { id: number; templateId: number; groupIds: number[] };
    /** `templateId`: the item that was opened. */
    21602: { templateId: number; resultList: BoxResult[] };
  }
  interface Notifications {
    BOX_LUCK_DRAW_RESULT: BoxResult[];
  }
}

/** Lucky boxes, whose awards are drawn on a turntable. */
export class BoxService extends DrawService<Draw> {
  override onRegister() {
    super.onRegister();
    this.onRpc(21601, this.setBoxInfo);
    this.onRpc(21602, this.setLuckDraw);
  }

  openBox(boxId: number): void {
    this.rpcOnce(REMOTE, 'openBox', [boxId], null);
  }

  /** Lets the player open a box of his bag. */
  useFixedBox(item: Item): void {
    const box = BoxTemplate.getBoxTemplateByItem(item.templateId);
    if (!box) return;
    BoxTurntableCmd.start({
      box: { templateId: box.type, groupIds: box.getGroupIds(), itemId: item.id },
      startHand: (count) => this.openFixedBox(item.id, count),
    });
  }

  openFixedBox(itemId: number, count: number): void {
    this.rpcOnce(REMOTE, 'openFixedBox', [itemId, count], null);
  }

  /** Nothing of the game's state waits for the turntable. */
  protected settle() {}

  /** Nobody has asked for it: it comes unseen, while the player goes on, and over no fight. */
  private setBoxInfo(box: Answers[21601]) {
    afterBanner(box, () => BoxTurntableCmd.start({ box, startHand: () => this.openBox(box.id) }));
  }

  private setLuckDraw({ templateId, resultList = [] }: Answers[21602]) {
    this.answered('openBox');
    this.answered('openFixedBox');
    const box = BoxTemplate.getBoxTemplateByItem(templateId);
    if (box && (templateId === OPEN_WISH_BOX || templateId === MERGE_WISH_BOX)) {
      BoxTurntableCmd.start({ box: { templateId: box.type, groupIds: box.getGroupIds(), resultList } });
      this.getService(templateId === OPEN_WISH_BOX ? OpenSwopService : MergeSwopService).checkTip();
      return;
    }
    const resultAwards = resultList.flatMap(({ awards }) => awards);
    this.hold({ resultAwards }, () => this.notify('BOX_LUCK_DRAW_RESULT', resultList));
  }
}
