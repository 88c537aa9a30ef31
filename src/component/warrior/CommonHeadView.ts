import { skins, skinUrl } from '@/component/layout/skins';
import { order } from '@/core/mvc';
import { drawPicture, type PointerEvt, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';

declare module '@/core/mvc' {
  interface Notifications {
    /** A player was tapped, anywhere: his id. */
    OPEN_PROFILE_PREVIEW: number;
  }
}

/** The ring is drawn around a head of this size. */
const RING_HEAD = 80;

/** The portrait that a player has chosen, else his hero's. Empty for nobody. */
export function faceUrl(bodyAssets: number, avatar: number): string {
  if (avatar > 0) return AssetsUtil.getAvatarUrl(avatar);
  return bodyAssets > 0 ? AssetsUtil.getRoleHeadUrl(bodyAssets) : '';
}

/** A player's round head: the portrait he has chosen, else his hero's, in the frame that he wears. */
export class CommonHeadView extends Sprite {
  private profileId = 0;

  /** `frame`: room for the frame he wears; `head`: his face. */
  constructor(
    private readonly frame = 96,
    private readonly head = 64,
  ) {
    super();
    this.size(frame, frame);
  }

  /** `avatarBox` -1: without any frame. */
  setData(bodyAssets: number, avatar = 0, avatarBox = 0): void {
    const { graphics, frame, head } = this;
    graphics.clear();
    const at = (frame - head) / 2;
    const face = faceUrl(bodyAssets, avatar);
    if (face) drawPicture(graphics, face, at, at, head, head);
    if (avatarBox > 0) {
      drawPicture(
        graphics,
        AssetsUtil.getAvatarBoxUrl(GameData.avatarBoxData.getKnownId(avatarBox)),
        0,
        0,
        frame,
        frame,
      );
    } else if (avatarBox === 0) this.drawRing(at);
  }

  /** Whose head it is: from now on a tap opens his preview. 0: nobody's, and taps go to what it lies on. */
  setPlayer(profileId: number): void {
    this.profileId = profileId;
    this.on('click', this, this.onTap);
  }

  private onTap(e: PointerEvt): void {
    if (this.profileId <= 0) return;
    e.stopPropagation();
    order('OPEN_PROFILE_PREVIEW', this.profileId);
  }

  private drawRing(at: number): void {
    const { width, height, bleed } = skins.headFrame;
    const scale = this.head / RING_HEAD;
    const [top, , , left] = bleed;
    const { graphics } = this;
    drawPicture(graphics, skinUrl('headFrame'), at - left * scale, at - top * scale, width * scale, height * scale);
  }
}
