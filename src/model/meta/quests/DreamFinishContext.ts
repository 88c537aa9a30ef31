import type { DreamInfo } from './DreamInfo';

/** Which dream has come to an end, and whether it did so for the first time. */
export class DreamFinishContext {
  constructor(
    readonly dreamInfo: DreamInfo,
    readonly firstFinish: boolean,
  ) {}
}
