import { heroes } from '../warrior/heroes';

export const QUESTION = 1;
export const DICE = 2;

export interface Friend {
  id: number;
  warriorId: number;
  name: string;
  game: number;
  /** Places in the lists of what friends like, talk about and say. */
  taste: number;
}

/** Heroes whom the player can befriend, in the order of their cards. */
const befriended = [201, 202, 204, 205, 206, 207, 208, 211, 212, 213, 216, 221, 223, 224, 225, 229];

export const friends = befriended.map(
  (warriorId, taste): Friend => ({
    id: 12_000 + warriorId,
    warriorId,
    name: heroes.find(([id]) => id === warriorId)![1],
    game: taste % 2 ? DICE : QUESTION,
    taste,
  }),
);

export const friendOf = (warriorId: number) => friends.find((friend) => friend.warriorId === warriorId);

/** What a row of a list gives to somebody: `num` entries from his own place on, going around. */
export const around = <T>(list: readonly T[], from: number, num: number): T[] =>
  Array.from({ length: num }, (_, i) => list[(from + i) % list.length]);
