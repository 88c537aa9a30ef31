import { ActivityHead, PassHead, Sparkles } from '@/component';
import type { Named } from '@/component/layout';
import type { OpenWeaponData } from '@/model/meta/activity/OpenWeaponData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullTabPopup } from '@/view';
import type layout from './OpenWeaponPassView.layout';

const ACTIVITY = 3026;
const RULE = 7505;

export interface OpenWeaponPassView extends Pick<Named<typeof layout>, 'headBox' | 'levelBox'> {}

/** The frame of the hunt's pass: its time and level, over the awards or the quests. */
export class OpenWeaponPassView extends AbstractFullTabPopup {
  readonly levelHead = new PassHead(
    (level) => (this.weaponData && level < this.weaponData.maxLevel ? this.weaponData.levelExp : 0),
    '完成懸賞任務可以<#fff799>提升等級<#n>',
  );
  weaponData: OpenWeaponData | null = null;

  get featureId(): number {
    return 3100503;
  }

  override createChildren(): void {
    super.createChildren();
    const head = new ActivityHead({
      ...{ picture: 'ui/bg/head/open_weapon_pass.jpg', title: '懸賞令', mark: '令', across: true, rule: RULE },
    });
    this.headBox.addChild(head).setTime(GameData.activityData.getActivity(ACTIVITY)?.stopTime ?? 0);
    head.scene.addChild(Sparkles.shop({ width: 320, height: 220, number: 12, seed: RULE })).pos(380, -260);
    this.levelBox.addChild(this.levelHead);
  }

  setData(data: OpenWeaponData): void {
    this.weaponData = data;
    follow(this, data, this.draw);
    this.draw();
  }

  private draw(): void {
    if (!this.weaponData) return;
    const { openWeaponPassLevel, openWeaponPassExp } = this.weaponData;
    this.levelHead.setLevel(openWeaponPassLevel, openWeaponPassExp);
  }
}
