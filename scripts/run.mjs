/**
 * `npm start`, `npm test` and the others begin here, before anything is installed: only Node's own modules.
 * Installs the packages when that is needed, then runs the command's own file.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { statSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const endingSignals = ['SIGINT', 'SIGTERM', 'SIGHUP'];

function changed(file) {
  return statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
}

/** npm names the registry in its errors; logs that strangers may read must not. */
function withoutHosts(text) {
  const addresses = text.match(/https?:\/\/[^\s'"]+/g) ?? [];
  const hosts = addresses
    .filter((address) => URL.canParse(address))
    .map((address) => new URL(address).hostname);
  return hosts.reduce((rest, host) => rest.replaceAll(host, '(registry)'), text);
}

async function installPackages() {
  console.log('Installing the packages, which takes a minute or two …');
  const npm = spawn('npm', ['ci', '--no-audit', '--no-fund'], { stdio: ['ignore', 'pipe', 'pipe'] });
  const interrupted = () => {
    // It takes a gentler signal only when it is done.
    npm.kill('SIGKILL');
    process.exit(1);
  };
  for (const signal of endingSignals) process.on(signal, interrupted);

  let output = '';
  for (const stream of [npm.stdout, npm.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => {
      output += text;
    });
  }
  const [exitCode] = await once(npm, 'close');
  for (const signal of endingSignals) process.off(signal, interrupted);
  if (exitCode === 0) return;
  console.error(`${withoutHosts(output)}\nThe packages could not be installed.`);
  process.exit(1);
}

// The npm that runs this tells nobody when it is killed outright.
const parent = process.ppid;
setInterval(() => process.ppid === parent || process.kill(process.pid), 1000).unref();

const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);
process.env.PATH = [path.join(root, 'node_modules/.bin'), process.env.PATH].join(path.delimiter);

// npm writes its own list last, so a half-finished installation has none.
if (changed('node_modules/.package-lock.json') < changed('package-lock.json')) await installPackages();

const require = createRequire(import.meta.url);
require('tsx/cjs');
const [command] = process.argv.splice(2, 1);
require(`./${command}.ts`);
