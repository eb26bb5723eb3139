import { spawn } from 'node:child_process'
import { availableParallelism, totalmem } from 'node:os'
import path from 'node:path'
import { root } from './run.mjs'

/**
 * One part of a proof.
 * @typedef {object} Step
 * @property {string} name
 * @property {string[]} command A program of the installed packages, and its arguments.
 * @property {Record<string, string>} [env]
 * @property {string[]} [needs] The names of steps that have to succeed before.
 * @property {string[]} [after] The names of steps that leave it less to do, and have to end before.
 * @property {number} [cores] How many it keeps busy; 1 if nothing is said.
 * @property {number} [memory] The gigabytes that it takes; 1 if nothing is said.
 * @property {string[]} [single] What runs a single file, if the command is jest.
 */

const REPORT_EVERY = 30_000
const reporter = path.join(root, 'scripts', 'jest', 'tellEachFile.js')
const tellEachFile = ['--reporters=default', `--reporters=${reporter}`]

// One more step than there are cores for, as each waits at times.
const machine = { cores: availableParallelism() + 1, memory: totalmem() / 2 ** 30 }

const begin = Date.now()
const clock = (since) => {
  const seconds = Math.round((Date.now() - since) / 1000)
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
}
const say = (text) => console.log(`${clock(begin).padStart(5)}  ${text}`)

/** How somebody types it. @param {Pick<Step, 'command' | 'env'>} step */
export const toTyped = ({ command, env = {} }) =>
  [...Object.entries(env).map((setting) => setting.join('=')), 'npx', ...command].join(' ')

function tellFailure(name, output, command, env) {
  const typed = toTyped({ command, env })
  say(`FAILED: ${name}\n\n${output.trim()}\n\nTo repeat it alone: ${typed}\n`)
}

/** The sums with which jest and node's runner close; any other step counts as one test. */
function countTests(output, isGood) {
  const [passed, failed] = ['pass', 'fail'].map((word) => {
    const sum = output.match(new RegExp(`^(?:Tests:.*?(\\d+) ${word}ed|[#ℹ] ${word} (\\d+))`, 'm'))
    return Number(sum?.[1] ?? sum?.[2] ?? 0)
  })
  if (passed + failed === 0) return { passed: Number(isGood), failed: Number(!isGood) }
  return { passed, failed: isGood ? 0 : Math.max(failed, 1) }
}

/** Runs one step to its end. `onProgress` hears how many of its files are done. */
async function runStep({ name, command, env, single }, onProgress) {
  const [program, ...args] = single ? [...command, ...tellEachFile] : command
  const child = spawn(path.join(root, 'node_modules', '.bin', program), args, {
    cwd: root,
    stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
    env: {
      // With so much at once the tests have to be patient.
      CI: '1',
      // The bundles were made at the beginning, whatever is edited meanwhile.
      ANY_BUNDLE: '1',
      // More room for what lives shortly: jest then needs an eighth less of the processor.
      ...(single && { NODE_OPTIONS: '--max-semi-space-size=32' }),
      ...process.env,
      FORCE_COLOR: '0',
      ...env,
    },
    shell: process.platform === 'win32',
  })
  const end = () => child.kill()
  process.on('exit', end)

  let output = ''
  let isTold = false
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => (output += text))
  }
  child.on('message', ({ done, files, failed }) => {
    onProgress(`${done} of ${files} files`)
    if (!failed) return
    isTold = true
    tellFailure(failed.file, failed.message, [...single, failed.file], env)
  })
  const isGood = await new Promise((resolve) => {
    child.on('error', (error) => {
      output += error
      resolve(false)
    })
    child.on('close', (code) => resolve(code === 0))
  })
  process.off('exit', end)
  if (!isGood && !isTold) tellFailure(name, output, command, env)
  return { isGood, ...countTests(output, isGood) }
}

/**
 * Runs steps side by side, the first ones first, as far as their needs, the cores and the memory
 * allow. A failure is told at once; the others go on, and this script then ends with an error.
 * @param {Step[]} steps
 */
export async function runSteps(steps) {
  const running = new Map()
  const succeeded = new Set()
  const finished = new Set()
  const sums = { passed: 0, failed: 0 }
  let waiting = steps

  const isReady = ({ needs = [], after = [] }) =>
    needs.every((name) => succeeded.has(name)) && after.every((name) => finished.has(name))
  const fits = (step) =>
    ['cores', 'memory'].every((what) => {
      const used = [...running.keys()].reduce((sum, other) => sum + (other[what] ?? 1), 0)
      return used + (step[what] ?? 1) <= machine[what]
    })

  async function start(step) {
    const begun = Date.now()
    running.set(step, '')
    const result = await runStep(step, (progress) => running.set(step, progress))
    running.delete(step)
    finished.add(step.name)
    if (result.isGood) succeeded.add(step.name)
    sums.passed += result.passed
    sums.failed += result.failed
    const ended = steps.length - waiting.length - running.size
    const outcome = result.isGood ? 'done' : 'FAILED'
    say(`${outcome}: ${step.name} in ${clock(begun)} (${ended} of ${steps.length})`)
  }

  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(1))
  const report = setInterval(() => {
    const parts = [...running].map(([{ name }, progress]) => [name, progress].join(' ').trim())
    say(`running: ${parts.join(', ')}`)
  }, REPORT_EVERY)

  const ends = new Set()
  while (true) {
    const next = waiting.find(isReady)
    // Nothing overtakes a large step, or it would wait for all the small ones. One that is larger than
    // this machine has it for itself.
    if (next && (fits(next) || !running.size)) {
      waiting = waiting.filter((step) => step !== next)
      const end = start(next).then(() => ends.delete(end))
      ends.add(end)
      continue
    }
    if (!ends.size) break
    await Promise.race(ends)
  }

  clearInterval(report)
  for (const { name, needs } of waiting) say(`not run: ${name}, which needs ${needs.join(', ')}`)
  console.log(`\n${sums.passed} passed, ${sums.failed} failed`)
  if (sums.failed > 0) process.exitCode = 1
}
