import { CountDownView, Sparkles, TitleSweep } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { AbstractFullPopup } from '@/view';
import { FeaturedHero, type HeroPlace } from '../../FeaturedHero';
import { heroOf } from '../targets';
import { WarriorUpButtonView } from './WarriorUpButtonView';
import type layout from './WarriorUpView.layout';

const FEET = 540;
const PLACES: HeroPlace[][] = [
  [{ x: 470, y: FEET, scale: 0.64, banner: [640, 130, 0.66] }],
  [
    { x: 316, y: FEET - 14, scale: 0.5, banner: [166, 250, 0.6] },
    { x: 540, y: FEET, scale: 0.6, banner: [650, 130, 0.6] },
  ],
];
const LIGHTS = { x: 60, y: 160, width: 620, height: 380, number: 18 };

export interface WarriorUpView extends Named<typeof layout> {}

/** The entrance of a limited hero event: its heroes, and a button for each of its screens. */
export class WarriorUpView extends AbstractFullPopup {
  readonly upType: WarriorUpType;

  constructor(readonly templateId: number) {
    super();
    this.upType = GameData.upData.typeDic[templateId];
  }

  override createChildren(): void {
    super.createChildren();
    const { upType, templateId, heroBox, buttonBox } = this;
    const { feature, typePosList } = upType.getTemplate();
    const time = Object.assign(new CountDownView(), { anchorX: 0 });
    this.bg.skin = AssetsUtil.getUIBgUrl(`warriorup${templateId}/warrior_up_bg.jpg`);
    this.titleLabel.text = GameConfig.getFeatureTemplate(feature)?.name ?? '';
    TitleSweep.over(this.titleLabel);
    this.timeBox.addChild(time);
    time.setData(upType.getActivity()?.stopTime ?? 0, '剩餘時間：<#qg>{0}<#n>', null, null, skinUrl('veil'), {
      color: onDark.text,
    });
    const infos = upType.getTypeInfoList();
    heroBox.addChild(Sparkles.lighten(LIGHTS, { ...LIGHTS, seed: 1 }));
    for (const [i, place] of (PLACES[infos.length - 1] ?? PLACES[1]).entries()) {
      heroBox.addChild(new FeaturedHero('warriorUp', place)).show(heroOf(infos[i]));
    }
    for (const entry of typePosList) buttonBox.addChild(new WarriorUpButtonView(templateId, entry));
  }
}
