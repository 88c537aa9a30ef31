import type { Answer } from './protocol';

/** Ends a call with a refusal: whatever the call changed is taken back, and only this reaches the client. */
export class Refusal extends Error {
  /** A text for the player, or the refusal's own message where the operation has one. `tell`: sends him what he has missed. */
  constructor(
    readonly why: string | Answer,
    readonly tell?: () => void,
  ) {
    super(typeof why === 'string' ? why : `code ${why[0]}`);
  }
}
