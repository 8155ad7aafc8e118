// Starts an app on the simulated phone, and counts the instructions until its first useful screen, or until a later
// moment.
import { execFile } from 'node:child_process';
import { mkdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
import type { WorldName } from '../stand/start';
import { bundleScript, root } from '../tools/expo';
import type { PhoneContent } from './phoneContent';
import { answerPhone, type Replies, type Screen } from './replies';

/** See drive.js. */
export type Step = ['finish' | 'rest'] | ['open', name: string, params: object] | ['show', text?: string];
/** `until` is a text on the first useful screen, and `phone` is what the device has stored before the start. */
export type App = {
  name: string;
  entry: string;
  component?: string;
  props?: object;
  until?: string;
  phone?: PhoneContent;
  /** What the stand's server knows. */
  world?: WorldName;
  /** What follows the first useful screen, and is also counted. */
  steps?: Step[];
};
export type Figures = { name: string; work: number; bytecode: number; views: string };

const out = join(root, 'dist/bench');
const inPackage = (name: string, path: string) =>
  join(dirname(createRequire(import.meta.url).resolve(`${name}/package.json`)), path);
const hermes = inPackage('hermes-engine-cli', 'linux64-bin/hermes');
const hermesCompiler = inPackage('hermes-engine-cli', 'linux64-bin/hermesc');
const shippedCompiler = inPackage('hermes-compiler', 'hermesc/linux64-bin/hermesc');
const run = (file: string, args: string[], cwd?: string) =>
  promisify(execFile)(file, args, { maxBuffer: 1e8, cwd });
const toBytecode = ['-g0', '-w', '-emit-binary', '-out'];

/** Returns the figures in the order of the apps. Apps with the same entry share a bundle. */
export async function measureAll(apps: App[]): Promise<Figures[]> {
  mkdirSync(out, { recursive: true });
  await run('valgrind', ['--version']).catch(() => {
    throw new Error('This needs valgrind (Linux): apt-get install valgrind');
  });
  /** The same toolchain as for the app, except for the older engine used for measuring. */
  const lowered = { ...process.env, EXPO_OVERRIDE_METRO_CONFIG: join(root, 'bench/metro.config.cjs') };
  const running = new Map<App, Promise<Figures>>();
  for (const entry of new Set(apps.map((app) => app.entry))) {
    const script = `${entry.replaceAll(/\W/g, '-')}.js`;
    await bundleScript(entry, 'android', join(out, script), { env: { ...lowered, BENCH_ENTRY: entry } });
    const bytecode = shippedSize(script);
    // Runs while the next entry is being bundled.
    for (const app of apps.filter((each) => each.entry === entry))
      running.set(app, measure(app, script, bytecode));
  }
  return Promise.all(apps.map((app) => running.get(app)!));
}

async function shippedSize(script: string) {
  await run(shippedCompiler, ['-O', ...toBytecode, `${script}.hbc`, script], out); // relative, because the path becomes part of the file
  return statSync(join(out, `${script}.hbc`)).size;
}

async function measure(app: App, script: string, bytecode: Promise<number>): Promise<Figures> {
  const { name, component = 'bench', props = {}, until = 'ready', phone, world, steps = [] } = app;
  const file = (ending: string) => join(out, name + ending);
  const code = ['bench/host.js', join(out, script), 'bench/drive.js'].map((path) =>
    readFileSync(path, 'utf8'),
  );

  const start = async (replies: Replies, compile = '-O0', runner = hermes, ...options: string[]) => {
    const given = { component, props, until, steps, replies, stored: {}, keychain: {}, ...phone };
    writeFileSync(
      file('.start.js'),
      [`var BENCH = ${JSON.stringify(given)};`, ...code, 'bench.run();\nprint(bench.report());'].join('\n'),
    );
    await run(hermesCompiler, [...toBytecode, file('.start.hbc'), compile, file('.start.js')]);
    // The heap is large enough never to fill, and has no young generation. Otherwise, garbage collection would make
    // the count vary.
    const program = ['-b', '-gc-alloc-young=0', '-gc-init-heap=512M', '-gc-max-heap=1G', file('.start.hbc')];
    const { stdout, stderr } = await run(runner, [...options, ...program]);
    const report = stdout.split('\n').findLast((line) => line.startsWith('{"shown"'));
    if (!report || stdout.includes('EXCEPTION ')) throw new Error(`${name} fails:\n${stdout.slice(0, 4000)}`);
    return { screen: JSON.parse(report) as Screen, stderr };
  };

  const { replies, screen } = await answerPhone(async (known) => (await start(known)).screen, world);
  if (!screen.shown) throw new Error(`${name} does not show "${until}", but: ${screen.texts.join(', ')}`);
  const count = ['--tool=cachegrind', '--cache-sim=no', '--cachegrind-out-file=/dev/null', hermes];
  const { stderr } = await start(replies, '-O', 'valgrind', ...count);
  return {
    name,
    work: Number(/I\s+refs:\s+([\d,]+)/.exec(stderr)![1]!.replaceAll(',', '')),
    bytecode: await bytecode,
    views: `${screen.ui.createNode} native views in ${screen.ui.completeRoot} commits`,
  };
}
