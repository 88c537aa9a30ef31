import type { PuzzleTemplate } from '@/conf/mini/mini';

/** A piece of a picture. */
export class PuzzleBlock {
  constructor(
    readonly template: PuzzleTemplate,
    /** Of the cell in which it belongs, from 1. */
    readonly num: number,
    /** Of its picture as it shows. */
    readonly size: number,
  ) {}
}
