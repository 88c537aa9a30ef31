import { dressTitle } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { drawRichText, measureTextWidth } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { OpenTreasureFragment } from '@/model/meta/activity/OpenTreasureFragment';
import { Quests } from '@/model/meta/quests/Quests';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './OpenTreasureThreadView.layout';

const LABEL = 28;
const PADDING = 64;
const LEAST = 220;

/** What the clue says now. */
function introOf(quests: Quests): string {
  const { intro, acceptedIntro, compassableIntro } = quests.getTemplate();
  if (quests.isAccepted()) return acceptedIntro || intro;
  return (quests.isCompassable() && compassableIntro) || intro;
}

export interface OpenTreasureThreadView extends Named<typeof layout> {}

/** A clue to a piece of the treasure map, and the way that it leads. */
export class OpenTreasureThreadView extends AbstractPopup {
  constructor(readonly fragment: OpenTreasureFragment) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const quests = this.fragment.getQuests();
    if (!quests) return;
    dressTitle(this, quests.getQuestsName());
    const { textBox } = this;
    drawRichText(textBox.graphics, TextUtil.parse(introOf(quests), null, TextUtil.colorBrightMap), 0, 0, {
      font: 'body',
      size: 22,
      color: onPaper.number,
      width: textBox.width,
      wordWrap: true,
      leading: 10,
    });
    this.drawLabel(quests);
  }

  private drawLabel(quests: Quests): void {
    const { pathBtn } = this;
    const place = GameConfig.getPvePlaceTemplate(quests.getTemplate().getTargetPlace());
    if (quests.status > Quests.STATUS_ACCEPTABLE) pathBtn.label = '繼續調查';
    else if (place) pathBtn.label = GameResource.fill('前往{0}', place.name);
    pathBtn.width = Math.max(LEAST, measureTextWidth(pathBtn.label, LABEL, 'title') + PADDING);
  }
}
