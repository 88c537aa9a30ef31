import { Console } from '@/utils/Console';

/** The globals in which WeChat, Baidu, Alipay and TT offer their functions to a mini-game. */
type Platform = 'wx' | 'swan' | 'my' | 'tt';

/** Calls a function of a mini-game's platform. Its older versions lack some: then nothing happens. */
export function callPlatform(platform: Platform, name: string, ...args: unknown[]): any {
  const offered = (globalThis as any)[platform];
  if (typeof offered?.[name] === 'function') return offered[name](...args);
  Console.info(`the platform has no ${platform}.${name}`);
}
