/*
 * Reads the command line, starts the sandbox with it and closes it on SIGINT or SIGTERM; options
 * left out are passed on as undefined.
 */
import { parseArgs } from 'node:util';
import { startSandbox } from './sandbox';

const { values } = parseArgs({
  options: {
    port: { type: 'string' },
    host: { type: 'string' },
    web: { type: 'string' },
    data: { type: 'string' },
    fresh: { type: 'boolean' },
  },
});

async function run() {
  const sandbox = await startSandbox({
    port: values.port === undefined ? undefined : Number(values.port),
    host: values.host,
    webFolder: values.web,
    dataFolder: values.data,
    fresh: values.fresh,
  });
  console.log(`The sandbox listens at ${sandbox.address}`);

  const stop = () => sandbox.close().then(() => process.exit(0));
  // Heard once: a second Ctrl+C during a slow close ends the process at once.
  process.once('SIGINT', stop);
  process.once('SIGTERM', stop);
}

run().catch((error) => {
  console.error(`The sandbox cannot start: ${error.message}`);
  process.exitCode = 1;
});
