import { type CardFace, HeroCard } from '@/component';
import { gold, ink, lacquer, paper, seal } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { drawHeart } from '../drawHeart';

const SIZE = { width: 160, height: 460 };
const HEART = { x: 98, y: 12, width: 50 };
/** Below his name. */
const LEVEL_NAME_Y = 425;
const BAR = { x: 20, y: 438, width: 120, height: 9 };

/** A partner's card, with his favour. A tap raises "INFO_FAVOR_NPC" with him. */
export class FavorViewItem extends HeroCard<FavorNpc> {
  constructor() {
    super(SIZE.width, SIZE.height);
  }

  override onClick(): void {
    Dispatcher.dispatch(this, 'INFO_FAVOR_NPC', this.dataSource);
  }

  protected describe(npc: FavorNpc): CardFace {
    const form = npc.getWarrior().getForm();
    return {
      form,
      picture: AssetsUtil.getWarriorTallCard(form.template.actualAssets),
      name: npc.getFavorNpcTemplate().name,
      isOwned: npc.isUnlock,
      hasRedDot: npc.flags > 0,
    };
  }

  protected drawMore(npc: FavorNpc): void {
    this.name = `friend${npc.templateId}`;
    if (!npc.isUnlock) {
      this.drawTag('未結識', ink[500]);
      return;
    }
    const { graphics: marks } = this.markView;
    const { graphics: texts } = this.textView;
    const next = npc.getNextLevelTemplate();
    const centred = { align: 'center', valign: 'middle' } as const;
    drawHeart(marks, npc.favorLevel, HEART.width, HEART.x, HEART.y);
    const title = npc.getLevelTemplate()?.name ?? '';
    texts.fillText(title, this.width / 2, LEVEL_NAME_Y, { font: 'body', size: 18, color: paper[200], ...centred });
    marks.drawRect(BAR.x, BAR.y, BAR.width, BAR.height, lacquer[900], gold[500], 1.5);
    const share = next ? npc.favorNum / next.favorNum : 1;
    if (share > 0) marks.drawRect(BAR.x + 2, BAR.y + 2, (BAR.width - 4) * share, BAR.height - 4, seal[300]);
  }
}
