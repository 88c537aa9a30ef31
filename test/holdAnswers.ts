import { Service } from '@/core/mvc';

/** A slow line: what the server tells comes when the test lets it go. That says how much it was. */
export function holdAnswers(): () => number {
  const { receive } = Service;
  const held: Parameters<typeof receive>[] = [];
  Service.receive = (...message) => held.push(message) > 0;
  return () => {
    Service.receive = receive;
    for (const message of held) receive(...message);
    return held.length;
  };
}
