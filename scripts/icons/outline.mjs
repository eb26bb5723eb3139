/*
 * Turns SVG paths, strokes and cut-outs into short SVG path texts. CanvasKit does the geometry: it
 * scales, widens strokes and combines shapes. Its result is read back as contours of absolute
 * segments, runs of small curves are merged into arcs, and the whole is written with relative,
 * rounded coordinates. The library is loaded with a top-level await, so importing modules wait
 * until it is ready.
 */
import CanvasKitInit from 'canvaskit-wasm'

const kit = await CanvasKitInit()

const read = (d) => {
  const path = kit.Path.MakeFromSVGString(d)
  if (!path) throw new Error(`Not a path: ${d}`)
  return path
}

/**
 * A part with a width of its own is stroked whatever its kind; a line without one gets the pen's.
 * Strokes overlap themselves, which simplify then removes.
 */
const shapeOf = ({ kind, d, width }, pen) => {
  const path = read(d)
  if (kind === 'line' || width) {
    path.stroke({
      width: width ?? pen,
      cap: kit.StrokeCap.Round,
      join: kit.StrokeJoin.Round,
      precision: 40,
    })
  }
  path.simplify()
  return path
}

/**
 * The point halfway along a quadratic curve: (0,0), (1,0), (1,1) gives (0.75, 0.25).
 */
const middle = ([x0, y0], [x1, y1], [x2, y2]) => [(x0 + 2 * x1 + x2) / 4, (y0 + 2 * y1 + y2) / 4]

/** The circle that a quadratic curve is an arc of, if it is one: both of its tangents then have the same length. */
function circleOf([ax, ay], [[cx, cy], [bx, by]]) {
  const [before, after] = [Math.hypot(cx - ax, cy - ay), Math.hypot(bx - cx, by - cy)]
  const half = Math.hypot(bx - ax, by - ay) / 2
  const [mx, my] = [(ax + bx) / 2, (ay + by) / 2]
  const height = Math.hypot(cx - mx, cy - my)
  // Tangents that differ by more than 3 percent are no arc, and a nearly straight curve would give
  // a huge radius.
  if (Math.abs(before - after) > 0.03 * before || height < half * 0.005) return undefined
  const r = (half * before) / height
  const ratio = (r * before) / half / height
  const clockwise = (cx - ax) * (by - cy) - (cy - ay) * (bx - cx) > 0
  // From (1,0) over (1,1) to (0,1) the radius is 1 and the ratio 2, which puts the centre at
  // (0,0). Clockwise is meant as on a screen, with y pointing down.
  return { x: cx - (cx - mx) * ratio, y: cy - (cy - my) * ratio, r, clockwise }
}

const isOn = ({ x, y, r }, [px, py]) => Math.abs(Math.hypot(px - x, py - y) - r) < 0.012

/**
 * The angle travelled in the circle's direction, from 0 up to a full turn: clockwise from 350 to
 * 10 degrees is 20, not -340.
 */
const sweepOf = ({ x, y, clockwise }, [ax, ay], [bx, by]) => {
  const angle = Math.atan2(by - y, bx - x) - Math.atan2(ay - y, ax - x)
  return (((clockwise ? angle : -angle) % (2 * Math.PI)) + 2 * Math.PI) % (2 * Math.PI)
}

/** Merges the many short curves of a round end or corner into arcs. */
function joinArcs(segments) {
  const joined = []
  for (let index = 0; index < segments.length; index++) {
    const { command, from, points } = segments[index]
    const round = command === 'Q' && circleOf(from, points)
    if (!round || round.r > 60) {
      joined.push(segments[index])
      continue
    }
    let to = points[1]
    let sweep = sweepOf(round, from, to)
    while (segments[index + 1]?.command === 'Q') {
      const next = segments[index + 1]
      const end = next.points[1]
      const step = sweepOf(round, next.from, end)
      // Both the end and the middle must lie on the circle, as a curve can end on it and still
      // bulge differently.
      if (!isOn(round, end) || !isOn(round, middle(next.from, ...next.points))) break
      // An arc stays below half a turn, because write always sets the flag for the large arc to 0.
      // A curve that runs backwards has a sweep of nearly a full turn and stops here too.
      if (sweep + step > Math.PI * 0.99) break
      sweep += step
      to = end
      index++
    }
    joined.push({ command: 'A', from, points: [to], r: round.r, clockwise: round.clockwise })
  }
  return joined
}

/**
 * 50 becomes ".5", -25 becomes "-.25" and 150 becomes "1.5".
 */
const number = (hundredths) => String(hundredths / 100).replace(/^(-?)0\./, '$1.')

const join = (values) =>
  values.map(number).reduce((all, next) => {
    // A minus sign separates by itself, and so does a point after a number that already has one:
    // "1.5.5" is 1.5 and .5. After "10" the space must stay, or it would read 10.5.
    const standsApart = next.startsWith('-') || (next.startsWith('.') && /\.\d+$/.test(all))
    return all + (standsApart ? '' : ' ') + next
  })

/** Returns a short SVG path: relative coordinates with two decimals. */
function write(contours) {
  const round = (value) => Math.round(value * 100)
  let out = ''
  for (const { start, segments } of contours) {
    let at = start.map(round)
    out += `M${join(at)}`
    for (const { command, points, r, clockwise } of joinArcs(segments)) {
      // Steps are taken between rounded positions, so rounding errors do not add up along the
      // contour.
      const steps = points.flatMap(([x, y]) => [round(x) - at[0], round(y) - at[1]])
      const [dx, dy] = steps.slice(-2)
      if (!dx && !dy) continue
      // The flags pass through number as well, which divides by 100: 100 is written as 1.
      if (command === 'A')
        out += `a${join([round(r), round(r), 0, 0, clockwise ? 100 : 0, ...steps])}`
      else if (command === 'L' && !dy) out += `h${number(dx)}`
      else if (command === 'L' && !dx) out += `v${number(dy)}`
      else out += command.toLowerCase() + join(steps)
      at = [at[0] + dx, at[1] + dy]
    }
    out += 'z'
  }
  return out
}

function readContours(path) {
  const contours = []
  let from
  for (const [, command, rest] of path.toSVGString().matchAll(/([MLQCZHV])([^MLQCZHV]*)/g)) {
    const values = (rest.match(/-?[\d.]+(?:e-?\d+)?/g) ?? []).map(Number)
    // Needs no segment, since write closes every contour with a z.
    if (command === 'Z') continue
    if (command === 'M') {
      contours.push({ start: values, segments: [] })
      from = values
      continue
    }
    // H and V carry one coordinate, the other stays: H5 from (2,3) leads to (5,3).
    const full =
      command === 'H' ? [values[0], from[1]] : command === 'V' ? [from[0], values[0]] : values
    const points = []
    for (let index = 0; index < full.length; index += 2) points.push(full.slice(index, index + 2))
    const kind = command === 'H' || command === 'V' ? 'L' : command
    contours.at(-1).segments.push({ command: kind, from, points })
    from = points.at(-1)
  }
  return contours
}

/** Scales a path, and then moves it horizontally by `across`. */
export function place(d, scale, across = 0) {
  const path = read(d)
  // The shift is added after scaling, so it counts in units of the new size: 10 with scale 2 and
  // across -3 becomes 17.
  path.transform([scale, 0, across, 0, scale, 0, 0, 0, 1])
  return write(readContours(path))
}

/** Converts strokes of this pen width to a single outline. */
export function outline([first, ...parts], pen, scale) {
  const whole = shapeOf(first, pen)
  // The order matters: a cut removes from the parts before it, and later parts can cover the gap
  // again.
  for (const part of parts) {
    whole.op(shapeOf(part, pen), part.kind === 'cut' ? kit.PathOp.Difference : kit.PathOp.Union)
  }
  // Holes then depend on the direction of the contours, as SVG's default fill rule expects.
  const drawn = whole.makeAsWinding() ?? whole
  drawn.transform([scale, 0, 0, 0, scale, 0, 0, 0, 1])
  return write(readContours(drawn))
}
