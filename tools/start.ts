/*
 * Brings the build up to date, then loads the world; a failed build ends the process before that.
 */
import { buildIfChanged } from './build';

try {
  await buildIfChanged({ minify: false });
} catch (fault) {
  console.error(`The client can't be built: ${fault instanceof Error ? fault.message : fault}`);
  process.exit(1);
}
// A static import would load the world before the build.
await import('../world/main');
