// npm run check: all that is checked without playing, side by side. Whatever is wrong is told in one go.
import { runChecks, tellFaults } from './checks';

const checks = await Promise.all(runChecks());
tellFaults(checks);
process.exit(checks.every(({ ok }) => ok) ? 0 : 1);
