// Entry of every npm command: `node scripts/run.mjs <command> …` runs scripts/<command>.ts.
// It must work on plain Node, before any package is there: it checks Node and installs what is missing.
import { installPackages } from './installPackages.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);

try {
  if (major < 20 || (major === 20 && minor < 19) || major === 21)
    throw new Error(`Node.js 20.19 or newer (20 or 22 and up) is needed; this is ${process.versions.node}.`);
  await installPackages();
  const { register } = await import('tsx/esm/api');
  register();
  const { default: command } = await import(`./${process.argv[2]}.ts`);
  await command(process.argv.slice(3));
} catch (error) {
  // An Error with a sentence of ours speaks for itself; anything else is a fault, whose place matters.
  console.error(error instanceof Error && error.constructor === Error ? error.message : error);
  process.exit(1);
}
