import type { AnswerCode, Answers } from '@/core/mvc';
import { BadArgument, type Check, int, optional, type Values } from '../game/args';
import type { Player } from '../game/Player';
import type { Payload } from '../game/protocol';
import { Refusal } from '../game/Refusal';
import { type Method, takes } from '../game/remote';

const [REQUEST_ID, FAILED] = [90000, 90002] as const;

/** Where an answer needs no payload, nobody reads what the request gives. */
type Result<Code extends AnswerCode> = null extends Answers[Code] ? unknown : Answers[Code];

/**
 * A request of the debug tool. Behind its arguments may stand the id of the page's request: 90000 names it first, and
 * then comes the answer with what `run` gives, or 90002 with the reason of a refusal. Without a code, `run` answers itself.
 */
export function magic<Code extends AnswerCode, Checks extends Check<any>[]>(
  answer: Code | null,
  checks: [...Checks],
  run: (player: Player, ...args: Values<Checks>) => Result<Code>,
): Method {
  const checked = takes<Checks>(checks, (player, ...args) => {
    const result = run(player, ...args);
    if (answer) player.push(answer, ...([result] as Payload<Code>));
  });
  return (player, ...args) => {
    // Ahead of the step, of which a refusal would leave nothing.
    player.connection!.deliver([[REQUEST_ID, optional(int, 0)(args[checks.length])]], false);
    try {
      player.world.operator.needDebugPlatform();
      checked(player, ...args);
    } catch (fault) {
      if (fault instanceof BadArgument) player.refuse([FAILED, `請求參數有誤：${fault.message}`]);
      if (fault instanceof Refusal) player.refuse([FAILED, fault.message]);
      throw fault;
    }
  };
}
