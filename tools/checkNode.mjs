// Refuses what the bundler doesn't run on, as `engines` in package.json does. In words that any old Node.js can read.
const node = process.versions.node;
const [major, minor] = node.split('.').map(Number);

if (!(major > 22 || (major === 22 && minor >= 12) || (major === 20 && minor >= 19))) {
  console.error(`Node.js 22.12 or newer is needed, or a 20 from 20.19 on; this is ${node}.`);
  process.exit(1);
}
