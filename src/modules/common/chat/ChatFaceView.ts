import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { type PointerEvt, Stage, View } from '@/engine';
import { GameApp } from '@/view';
import type layout from './ChatFaceView.layout';
import { FaceItemView, type FaceViewContext } from './FaceItemView';

const X = 100;
/** From the middle of the stage to its lower edge, which lies just above the chat's line to write in. */
const FOOT = 522 - 110;
const COLUMNS = 8;
const RIM = 24;

export interface ChatFaceView extends Named<typeof layout> {}

/** All faces, to put one into a message. */
export class ChatFaceView extends View {
  private static instance: ChatFaceView | null = null;

  static getInstance(): ChatFaceView | null {
    return ChatFaceView.instance;
  }

  static open(faces: FaceViewContext[]): void {
    ChatFaceView.instance ??= GameApp.getInstance().topLayer.addChild(new ChatFaceView(faces));
  }

  static hide(): void {
    ChatFaceView.instance?.destroy();
  }

  private constructor(faces: FaceViewContext[]) {
    super();
    this.createView('ChatFaceView');
    const { STEP } = FaceItemView;
    faces.forEach((face, i) => {
      const cell = this.faceBox.addChild(new FaceItemView(face));
      cell.pos((i % COLUMNS) * STEP, Math.floor(i / COLUMNS) * STEP).on('click', null, ChatFaceView.hide);
    });
    this.height = Math.ceil(faces.length / COLUMNS) * STEP + RIM;
    this.mouseEnabled = true;
    this.place();
    Facade.addNotify('RESIZE', this, this.place);
    Stage.root.on('mousedown', this, this.onStagePress);
  }

  override destroy(destroyChildren?: boolean): void {
    ChatFaceView.instance = null;
    super.destroy(destroyChildren);
  }

  private place(): void {
    this.pos(X, Math.round(ClientConfig.height / 2) + FOOT - this.height);
  }

  private onStagePress(e: PointerEvt): void {
    if (!this.contains(e.target)) this.destroy();
  }
}
