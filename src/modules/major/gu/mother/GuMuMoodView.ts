import { writeIn } from '@/component';
import { dialogText } from '@/component/dialog/dialogText';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './GuMuMoodView.layout';

const TEXT_WIDTH = 388;

export interface GuMuMoodView extends Named<typeof layout> {}

/** How the gu mother feels today. */
export class GuMuMoodView extends AbstractPopup {
  constructor(private readonly moodId: number) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const mood = GameConfig.getGuMuMoodTemplate(this.moodId);
    const text = this.descPanel.addChild(TextUtil.createHtmlDivElement(23, true, onPaper.text));
    this.figureView.skin = AssetsUtil.getGuMuSoulUrl(GameData.guData.guMu.getGuMuAssetsId());
    writeIn(this.nameBox, mood?.name, {
      font: 'title',
      size: 34,
      align: 'center',
      color: GameConfig.getColorTemplate(mood?.color ?? 0)?.brightHexColor,
    });
    text.style.width = TEXT_WIDTH;
    text.style.leading = 8;
    text.innerHTML = dialogText(mood?.storyDesc ?? '');
  }
}
