/*
 * Paints a dream's cell straight onto its own graphics, layer by layer: picture, cover and lock,
 * light, plate, name and last the news mark. Later layers lie over earlier ones, so the order of
 * the calls matters. Each draw begins by clearing, so nothing of the previous dream or state
 * stays.
 */
import { drawTag, ListCell } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, paper } from '@/component/layout/tokens';
import { Dispatcher, drawPicture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { DreamInfo } from '@/model/meta/quests/DreamInfo';

const [WIDTH, HEIGHT] = [160, 196];

/** A dream in the strip. A tap raises "CHANGE_SELECT" with its template's id. */
export class QuestsDreamInfoItem extends ListCell<DreamInfo> {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
    // A cell without data still raises the event, with undefined for the id.
    this.on('click', null, () => Dispatcher.dispatch(this, 'CHANGE_SELECT', this.dataSource?.templateId));
  }

  protected draw(dream: DreamInfo): void {
    const { graphics } = this;
    const { id, name, open } = dream.getTemplate();
    const url = AssetsUtil.getDreamQuestsBgUrl(`cell_${id}`);
    const isChosen = dream.hasFlag(DreamInfo.FLAGABLE_SELECTED);
    this.name = `dream${id}`;
    graphics.clear();
    AssetsUtil.commonPool.putItem(url, this);
    drawPicture(graphics, url, 0, 0, WIDTH, HEIGHT);
    // Locked for either reason: the template is not open, or this player has not unlocked the
    // dream.
    if (!open || !dream.isUnlocked()) {
      TextureUtil.drawSkin(graphics, 'wareCover', 0, 0, WIDTH, HEIGHT);
      TextureUtil.drawSkin(graphics, 'lock', WIDTH / 2 - 18, 56, 36, 41);
    }
    if (isChosen) TextureUtil.drawSkin(graphics, 'wareLight', 2, 2, WIDTH - 4, HEIGHT - 4);
    TextureUtil.drawSkin(graphics, 'plate', 14, HEIGHT - 52, WIDTH - 28, 40);
    const color = isChosen ? paper[50] : gold[300];
    // At 164 the text is in the middle of the plate, which reaches from 144 to 184.
    graphics.fillText(name, WIDTH / 2, HEIGHT - 32, {
      font: 'title',
      size: 24,
      color,
      align: 'center',
      valign: 'middle',
    });
    const hasNews = dream.hasFlag(DreamInfo.RED_TIPS | DreamInfo.FIRST_FINISH_QUEST_DREAM);
    // One mark at most: the alert wins, and the '新' tag appears only without it.
    if (hasNews) TextureUtil.drawTipAlert(graphics, WIDTH - 10, 8);
    else if (dream.hasFlag(DreamInfo.NEW_TIPS)) drawTag(graphics, '新', WIDTH - 54, 12);
  }
}
