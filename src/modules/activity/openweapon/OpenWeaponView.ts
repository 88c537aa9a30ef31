import { ButterFlyView, CountDownView, Sparkles, StagePicture, TitleSweep } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Dispatcher, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { AbstractActivity } from '@/model/meta/activity/AbstractActivity';
import { AbstractFullPopup } from '@/view';
import { FloatingEntry } from '../shared/FloatingEntry';
import type layout from './OpenWeaponView.layout';

/** `share`: of the height that the stage leaves, from the top. */
const ENTRIES = [
  { id: 3100505, picture: 'button_mine.png', label: '玄鐵礦', x: 18, share: 0.42, size: 214 },
  { id: 3100501, picture: 'button_exchange.png', label: '玄鐵兌換', x: 484, share: 0.26, size: 204 },
  { id: 3100504, picture: 'button_login.png', label: '登入獎勵', x: 56, share: 0, size: 180 },
  { id: 3100503, picture: 'button_pass.png', label: '懸賞令', x: 472, share: 0.84, size: 200 },
  { id: 3100502, picture: 'button_quest.png', label: '開鋒禮包', x: 112, share: 1, size: 196 },
];
const LIGHTS = { x: 110, y: 20, width: 500, height: 150 };

export interface OpenWeaponView extends Named<typeof layout> {}

/** The front page of the hunt. What floats on it raises "E_OPEN" with its feature's id. */
export class OpenWeaponView extends AbstractFullPopup {
  readonly featureId = FeatureId.OPEN_WEAPON;
  private readonly places: Sprite[] = [];

  override createChildren(): void {
    super.createChildren();
    this.pictureBox.addChild(new StagePicture(AssetsUtil.getOpenWeaponUrl('bg.jpg')));
    this.pictureBox.addChild(Sparkles.lighten({ ...LIGHTS, number: 8 }, { ...LIGHTS, number: 8, seed: 3 }));
    TitleSweep.over(this.titleLabel);
    this.titleLabel.addChild(new ButterFlyView()).pos(-96, 40).scale(0.7).setData(ButterFlyView.WINGS);
    for (const [i, { id, picture, label, size }] of ENTRIES.entries()) {
      const open = () => Dispatcher.dispatch(this, 'E_OPEN', id);
      const place = this.entryBox.addChild(new Sprite());
      place.addChild(new FloatingEntry(AssetsUtil.getOpenWeaponUrl(picture), label, id, size, i * 0.21, open));
      this.places.push(place);
    }
  }

  /** The entries take the height that the stage has. */
  override layout(): void {
    super.layout();
    for (const [i, { x, share, size }] of ENTRIES.entries()) {
      this.places[i].pos(x, share * (this.entryBox.height - size));
    }
  }

  setActivity(activity: AbstractActivity | null): void {
    if (!activity) return;
    const time = this.timeBox.addChild(new CountDownView());
    const look = { colorMap: TextUtil.colorDarkMap, color: onDark.text };
    time.setData(activity.stopTime, '<#qg>{0}<#n>後結束', null, null, skinUrl('veil'), look);
  }
}
