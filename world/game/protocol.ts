// What the world sends is checked against what the client's services have declared, so the two can't drift apart.
import type { AnswerCode, Answers } from '@/core/mvc';

/** The payload of a code as the last argument. One that is left out arrives as `null`. */
export type Payload<Code extends AnswerCode> = null extends Answers[Code]
  ? [payload?: Answers[Code]]
  : [payload: Answers[Code]];

/** A code with its payload. */
export type Answer = { [Code in AnswerCode]: [code: Code, ...Payload<Code>] }[AnswerCode];
