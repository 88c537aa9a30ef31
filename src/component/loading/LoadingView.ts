/*
 * Covers the stage with a dark veil, a turning halo, a text and a progress bar while something
 * loads. Callers use only the static `show` and `hide`: the first `show` makes the one instance,
 * later ones update it. Each frame the view checks whether a question is open and, if so, makes
 * itself invisible until that is answered.
 */
import { turnForever } from '@/component/decoration/motions';
import { AlertViewMediator } from '@/component/dialog/AlertViewMediator';
import type { Named } from '@/component/layout';
import { ink } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { Ease, Stage, Tween, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import type layout from './LoadingView.layout';

const TURN_MS = 6000;
const FILL_MS = 240;
const VEIL = 0.66;
/** Beyond the stage on all sides, where the phone's notch and rims are. */
const BEYOND = 300;

/** What the player has to answer, however long it takes. */
const FORMS = [UIStatus.POPUP_FLAG_FCM, UIStatus.POPUP_FLAG_RECONNECT];

export interface LoadingView extends Named<typeof layout> {}

/** Stands above everything while the player has to wait, but for what he has to answer first. */
export class LoadingView extends View {
  private static instance: LoadingView | null = null;

  static show(done: number, total: number, text: string): void {
    // The view can also be destroyed without `hide`, which leaves a dead reference here; then a
    // new one is made.
    if (!LoadingView.instance || LoadingView.instance.destroyed) {
      LoadingView.instance = GameApp.getInstance().loadingLayer.addChild(new LoadingView());
    }
    LoadingView.instance.setProgress(done, total, text);
  }

  static hide(): void {
    LoadingView.instance?.destroy();
    LoadingView.instance = null;
  }

  override createChildren(): void {
    super.createChildren();
    this.createView('LoadingView');
    // Taps end here.
    this.mouseEnabled = true;
    this.frameLoop(1, this, this.giveWay);
    this.fit();
    Stage.root.on('resize', this, this.fit);
    turnForever(this.halo, TURN_MS);
  }

  private setProgress(done: number, total: number, text: string): void {
    this.textLabel.text = text;
    // A single step shows only the text. With more, the bar glides to the share done: 1 of 4 fills
    // it to 0.25.
    this.bar.visible = total > 1;
    Tween.to(this.bar, { value: done / total }, SpeedUtil.transformTime(FILL_MS), Ease.sineOut, null, 0, true);
    // Checked at once as well, so that a new view needn't wait for the next frame to make room for
    // a question.
    this.giveWay();
  }

  private giveWay(): void {
    const { uiStatus } = GameData;
    const isAsked = Facade.getMediators().some((mediator) => mediator instanceof AlertViewMediator);
    // Hidden rather than destroyed, so progress still arrives meanwhile and the view comes back by
    // itself after the answer.
    this.visible = !isAsked && !FORMS.some((flag) => uiStatus.hasPopupFlag(flag));
  }

  private fit(): void {
    const { width, height } = ClientConfig;
    this.size(width, height);
    // Without this, each resize would lay another half-transparent veil over the last and darken
    // the stage.
    this.graphics.clear();
    this.graphics.drawRect(-BEYOND, -BEYOND, width + BEYOND * 2, height + BEYOND * 2, ink[900], null, 0, VEIL);
  }
}
