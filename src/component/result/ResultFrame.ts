import { type Sprite, type Tween, View } from '@/engine';

const COUNT_DOWN_GAP = 26;

export interface ResultLook {
  title: string;
  /** 0 to 6: the colour of the stage's rays and disc. */
  quality: number;
}

/** What a result stands on, and how it comes in. Its nodes are those of the layout that bears its name. */
export abstract class ResultFrame extends View {
  constructor(protected readonly look: ResultLook) {
    super();
  }

  /** Gives itself its size and the content its place, and says where the count-down stands. */
  fit(content: Sprite): number {
    this.height = content.height;
    content.x = (this.width - content.width) / 2;
    return this.height + COUNT_DOWN_GAP;
  }

  /** Brings in `body`, which holds frame and content about their middle. The result stands when the given move has ended. */
  abstract enter(body: Sprite, done: () => void): Tween;
}
