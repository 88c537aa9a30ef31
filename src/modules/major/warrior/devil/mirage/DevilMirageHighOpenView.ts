import { Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AbstractPopup } from '@/view';
import type layout from './DevilMirageHighOpenView.layout';

const NEWS: Record<number, string> = {
  2: '開放深層幻境可獲取各屬性<#o>合成石<#n>！<br>合成<#o>真·魄晶<#n>大幅提升戰力！<br>每日<#o>瞑妖珠<#n>獎勵大幅提升！',
  3: '開放仙淵幻境可獲取各屬性<#o>仙·合成石<#n>！<br>合成<#o>仙·魄晶<#n>大幅提升戰力！<br>每日<#o>瞑妖珠<#n>獎勵大幅提升！',
};
const SKY = { width: 640, height: 300, number: 18 };

export interface DevilMirageHighOpenView extends Named<typeof layout> {}

/** A deeper mirage has opened, and what it brings. */
export class DevilMirageHighOpenView extends AbstractPopup {
  override celebrates = true;

  constructor(readonly type: number) {
    super(true);
    this.closeAnyWhere = false;
  }

  override createChildren(): void {
    super.createChildren();
    const { poster, posterBox, titleLabel, newsBox, type } = this;
    poster.skin = `ui/bg/devil_opening_${type}.png`;
    titleLabel.text = `${GameConfig.getDevilMirageTypeTemplate(type)?.name}開啟`;
    posterBox.addChild(Sparkles.lighten(SKY));
    writeIn(newsBox, NEWS[type], { size: 26, align: 'center', wraps: true });
  }
}
