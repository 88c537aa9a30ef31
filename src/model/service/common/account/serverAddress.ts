import { ClientConfig } from '@/conf/ClientConfig';
import { page } from '@/platform/page';
import { Console } from '@/utils/Console';

/** Where the chosen game server listens. */
export function serverAddress(): string {
  correctAddress();
  const { host, port, sslPort, debug } = ClientConfig;
  if (speaksThroughAgent() && !debug) {
    const dot = host.indexOf('.');
    return `wss://agent.${host.slice(dot + 1)}/${host.slice(0, dot)}/${sslPort}`;
  }
  return ClientConfig.isSsl() ? `wss://${host}:${sslPort}` : `ws://${host}:${port}`;
}

/** Some mini-games may speak to one registered host only, which passes everything on. */
function speaksThroughAgent(): boolean {
  return (
    ClientConfig.isZkWxGame() || ClientConfig.isWmWxGame() || ClientConfig.isZkQQGame() || ClientConfig.isTTMiniGame()
  );
}

/** The page around the game may know better where the server is. */
function correctAddress(): void {
  const { hostAndPortHook } = page;
  if (typeof hostAndPortHook === 'function') {
    Console.info('调用hostAndPortHook修正服务器连接地址...');
    hostAndPortHook();
  } else Console.info('未设置hostAndPortHook，跳过服务器地址修正...');
}
