import { ActivityHead, PassTrack, SheetHeight, Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import type { MergeLogin } from '@/model/meta/activity/MergeLogin';
import { getMergeLoginPass, LOGIN } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractFullPopup } from '@/view';
import type layout from './MergeLoginView.layout';
import { MergeLoginViewItem } from './MergeLoginViewItem';

const LIGHTS = { width: 360, height: 240, number: 16, seed: LOGIN };

export interface MergeLoginView extends Named<typeof layout> {}

/** An award for each day after a merge, and more of them for one payment. */
export class MergeLoginView extends AbstractFullPopup {
  private readonly track = new PassTrack(MergeLoginViewItem, { free: '每日好禮', paid: '追加好禮' });
  readonly buyBtn = this.track.buyHighBtn;

  override createChildren(): void {
    super.createChildren();
    const look = { picture: 'ui/bg/head/merge_login.jpg', title: '合服登入', mark: '合', rule: 8202 };
    const head = this.headBox.addChild(new ActivityHead(look));
    head.scene.addChild(Sparkles.shop(LIGHTS)).pos(320, -290);
    head.setTime(GameData.activityData.getActivity(LOGIN)?.stopTime ?? 0, { pattern: '剩餘<#g>{0}<#n>' });
    this.trackBox.addChild(this.track).levelLabel.text = '天數';
    this.addChild(new SheetHeight(this.track.awardList));
    const notes = '每日登入領好禮，解鎖追加禮上禮！每登入1天可領取1次獎勵';
    writeIn(this.noteBox, notes, { size: 22, align: 'center' });
  }

  setData(record: MergeLogin | null): void {
    follow(this, record, this.draw);
    if (!record) return;
    // How often it was bought may be told after the payment.
    getMergeLoginPass(record.getMergeLoginTemplates()[0])?.onUpdate(this, this.draw);
    this.track.setLevels(record.getMergeLoginTemplates());
    this.draw();
  }

  private draw(): void {
    const pass = getMergeLoginPass(GameData.profile.activityData.mergeLogin.getMergeLoginTemplates()[0]);
    const money = pass?.getTemplate().getPayItemTemplate()?.money ?? 0;
    this.track.setPrice({ money }, !pass?.checkLimitBuy());
  }
}
