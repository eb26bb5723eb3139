import { spawn } from 'node:child_process'
import os from 'node:os'
import path from 'node:path'
import { root } from './run.mjs'

/**
 * One step of `npm run check` or `npm test`.
 * @typedef {object} Step
 * @property {string} name
 * @property {string[]} command A program of the installed packages, and its arguments.
 * @property {Record<string, string>} [env]
 * @property {string[]} [needs] The names of steps that have to succeed first.
 * @property {string[]} [after] The names of steps that have to end first, because this one reuses their cache.
 * @property {number} [cores] How many CPU cores it uses; default 1.
 * @property {number} [memory] How many gigabytes it uses; default 1.
 * @property {string[]} [single] The command that runs a single test file, for jest steps.
 */

const REPORT_EVERY = 30_000
/** In minutes. A step that takes longer hangs. */
const STEP_LIMIT = 20
const reporter = path.join(root, 'scripts', 'jest', 'progressReporter.js')
const reporters = ['--reporters=default', `--reporters=${reporter}`]

// One core more than there are, since each step waits at times.
const machine = { cores: os.availableParallelism() + 1, memory: os.totalmem() / 2 ** 30 }

const begin = Date.now()
const clock = (since) => {
  const seconds = Math.round((Date.now() - since) / 1000)
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`
}
const log = (text) => console.log(`${clock(begin).padStart(5)}  ${text}`)

/** The command as a developer types it. @param {Pick<Step, 'command' | 'env'>} step */
export const toCommandLine = ({ command, env = {} }) =>
  [...Object.entries(env).map((setting) => setting.join('=')), 'npx', ...command].join(' ')

function printFailure(name, output, command, env) {
  const commandLine = toCommandLine({ command, env })
  log(`FAILED: ${name}\n\n${output.trim()}\n\nTo repeat it alone: ${commandLine}\n`)
}

/** Reads the totals in the output of jest or node's test runner. Any other step counts as one test. */
function countTests(output, isGood) {
  const [passed, failed] = ['pass', 'fail'].map((word) => {
    const sum = output.match(new RegExp(`^(?:Tests:.*?(\\d+) ${word}ed|[#ℹ] ${word} (\\d+))`, 'm'))
    return Number(sum?.[1] ?? sum?.[2] ?? 0)
  })
  if (passed + failed === 0) return { passed: Number(isGood), failed: Number(!isGood) }
  return { passed, failed: isGood ? 0 : Math.max(failed, 1) }
}

/** Finds the tests that were left out, of those that no lint rule finds. Jest's `-t` skips some on purpose. */
const hasSkipped = (output) => /^(Tests:.* \d+ todo|[#ℹ] (skipped|todo) [1-9])/m.test(output)

/** Stops a step and all that it has started. */
function stopStep({ pid }, signal) {
  try {
    process.kill(-pid, signal)
  } catch {
    // Nothing of it is running.
  }
}

/** Runs one step and waits for it. `onProgress` is called with the number of test files that are done. */
async function runStep({ name, command, env, single }, onProgress) {
  const [program, ...args] = single ? [...command, ...reporters] : command
  const child = spawn(path.join(root, 'node_modules', '.bin', program), args, {
    cwd: root,
    stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
    env: {
      // Gives the tests longer timeouts, since other steps run at the same time.
      CI: '1',
      // Accepts the bundles that were built in this run, even if a source file was edited meanwhile.
      ANY_BUNDLE: '1',
      // More memory for short-lived objects: jest then needs an eighth less CPU time.
      ...(single && { NODE_OPTIONS: '--max-semi-space-size=32' }),
      ...process.env,
      FORCE_COLOR: '0',
      ...env,
    },
    // A process group of its own, so that all its processes can be stopped.
    detached: true,
  })
  const end = () => stopStep(child, 'SIGTERM')
  process.on('exit', end)

  let output = ''
  let isReported = false
  const limit = setTimeout(() => {
    output += `\nStopped, since it was still running after ${STEP_LIMIT} minutes.`
    isReported = false
    stopStep(child, 'SIGKILL')
  }, STEP_LIMIT * 60_000)
  for (const stream of [child.stdout, child.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => (output += text))
  }
  child.on('message', ({ done, files, failed }) => {
    onProgress(`${done} of ${files} files`)
    if (!failed) return
    isReported = true
    printFailure(failed.file, failed.message, [...single, failed.file], env)
  })
  let isGood = await new Promise((resolve) => {
    child.on('error', (error) => {
      output += error
      resolve(false)
    })
    child.on('close', (code) => resolve(code === 0))
  })
  if (isGood && hasSkipped(output)) {
    output += '\nFailed, since it skipped tests.'
    isGood = false
  }
  clearTimeout(limit)
  process.off('exit', end)
  // Ends what it may have left behind.
  end()
  if (!isGood && !isReported) printFailure(name, output, command, env)
  return { isGood, ...countTests(output, isGood) }
}

/** Throws if a step waits for one that isn't there: it would never run. */
function requireNames(steps) {
  const names = steps.map(({ name }) => name)
  for (const { name, needs = [], after = [] } of steps) {
    const missing = [...needs, ...after].find((other) => !names.includes(other))
    if (missing) throw new Error(`"${name}" waits for "${missing}", but there is no such step`)
  }
}

/**
 * Runs steps in parallel and in order, as far as their dependencies, the cores and the memory allow. Prints a failure
 * at once, goes on with the other steps, and exits with an error at the end.
 * @param {Step[]} steps
 */
export async function runSteps(steps) {
  requireNames(steps)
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
    log(`${outcome}: ${step.name} in ${clock(begun)} (${ended} of ${steps.length})`)
  }

  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1))
  const report = setInterval(() => {
    const parts = [...running].map(([{ name }, progress]) => [name, progress].join(' ').trim())
    log(`running: ${parts.join(', ')}`)
  }, REPORT_EVERY)

  const ends = new Set()
  while (true) {
    const next = waiting.find(isReady)
    // No later step overtakes a large one, which would otherwise wait for all the small ones. A step that needs more
    // than this machine has runs alone.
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
  for (const { name, needs, after } of waiting) {
    log(`not run: ${name}, which needs ${(needs ?? after).join(', ')}`)
  }
  console.log(`\n${sums.passed} passed, ${sums.failed} failed`)
  if (sums.failed > 0 || waiting.length > 0) process.exitCode = 1
}
