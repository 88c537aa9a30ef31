import { Flagable } from './Flagable';

/** Anything a player can reach: a screen, a tab, a button, an activity. */
export class Feature extends Flagable {
  open = false;
  display = false;
  order = 0;
  parent: Feature | null = null;
  children: number[] = [];
  stage = 0;
  showTime = 0;
  bubbleInfo: any = null;

  constructor(public id = 0) {
    super();
  }
}
