/*
 * Decides a fight by comparing the power of both sides and tells it as actions in playing order:
 * the round, a wait if played by hand, the blow, the result. The warriors' own records stay as
 * they are.
 */
import type { FightAction } from '@/model/meta/FightAction';
import type { FightInit } from '@/model/meta/FightRecord';

export const RESULT = 21;
export const MAJOR_WAIT = 101;
const ATTACK = 2;
const HP = 3;
const DEATH = 5;
const ROUND = 20;

/** One round: whoever is stronger fells the first of the others. By hand, the protagonist's turn waits for the player. */
export function playFight({ id, attacker, defender }: FightInit, byHand: boolean): FightAction[] {
  // A tie goes to the attacker; a missing power counts as 0.
  const won = (attacker?.fc ?? 0) >= (defender?.fc ?? 0);
  const [winner] = (won ? attacker : defender)?.warriorList ?? [];
  const [loser] = (won ? defender : attacker)?.warriorList ?? [];
  // If either side has no warrior there is no blow, but the result still follows.
  const blow: FightAction[] = winner && loser ? strike(winner.id!, loser.id!, loser.hp!, winner.skillList) : [];
  return [
    { op: ROUND, round: 1 },
    ...(byHand ? [{ op: MAJOR_WAIT, warriorId: attacker?.warriorList?.[0]?.id }] : []),
    ...blow,
    { op: RESULT, fightId: id, score: won ? 1 : 0 },
  ];
}

/**
 * The damage equals all the target's hp, so one blow is enough.
 */
function strike(id: number, targetId: number, hp: number, skills: { skillId: number }[] = []): FightAction[] {
  return [
    { op: ATTACK, warriorId: id, skillId: skills[0]?.skillId ?? 1001, targetIdList: [targetId] },
    { op: HP, warriorId: targetId, delta: -hp, kind: 0 },
    { op: DEATH, warriorId: targetId },
  ];
}
