/*
 * Draws the whole setting for each kind of scene, from the background to the things in front.
 * `drawScene` looks a function up in `stages` by the word before the colon and hands it the
 * things, the random generator and `place`. Most stages paint a wall, a surface and then the rows
 * from `arrange`, while `heap`, `flat` and `note` work out positions themselves. Painting follows
 * the order of the joined strings, but random draws follow the order of evaluation, and the two
 * can differ. Both must be kept for a seed to go on giving the same picture.
 */
import {
  arrange,
  CLOTHS,
  clothTop,
  fall,
  HALLWAY,
  HORIZON,
  KITCHEN,
  round,
  SCALE,
  type Stage,
  shadow,
  standing,
  surface,
  WALLS,
  WOODS,
  wall,
  woodTop,
} from './stage.ts'

/**
 * The wall comes first because its blurred props hang below the horizon, where the opaque table
 * top then hides them.
 */
const table = (stage: Stage) =>
  wall(stage, KITCHEN, HORIZON) +
  woodTop(stage, HORIZON) +
  standing(stage, arrange(stage, {base: 415, width: 432, tall: 295}))

const cloth = (stage: Stage) =>
  wall(stage, KITCHEN, HORIZON) +
  clothTop(stage, HORIZON) +
  standing(stage, arrange(stage, {base: 415, width: 432, tall: 295}))

/**
 * The same outline is painted twice, the dark copy 12 lower, which gives the board its thickness.
 * Its surface runs from y 356 to 438, and the back row has to stay on it: for four red apples the
 * unit is 297, so that row stands 297 × 0.26 × 0.65 = 50 above the base, at about 368.
 */
function board(stage: Stage) {
  const [light, middle, dark] = stage.random.pick(WOODS.slice(0, 2))
  const shape = 'M128 356h384q12 0 16 10l24 58q5 14-12 14H100q-17 0-12-14l24-58q4-10 16-10z'
  return `${wall(stage, KITCHEN, HORIZON)}${clothTop(stage, HORIZON)}${shadow(330, 436, 300)}
<path d="${shape}" transform="translate(0 12)" fill="${dark}"/><defs>${fall('plank', middle, light)}</defs><path d="${shape}" fill="url(#plank)"/>
<path d="M120 378h400M108 404h424" stroke="${dark}" opacity=".22" stroke-width="2"/>${standing(stage, arrange(stage, {base: 418, width: 340, tall: 285}))}`
}

/**
 * The grey ellipse 6 below the white one is the thickness of the plate. The base of 420 lies a
 * little in front of the plate's centre at 398, which leaves room for a back row.
 */
function plate(stage: Stage) {
  const rim = stage.random.pick(['#8fb3c4', '#e59c8b', '#e3b75f', '#9dbb98'])
  return `${wall(stage, KITCHEN, HORIZON)}${surface(stage)}${shadow(330, 420, 285)}
<ellipse cx="320" cy="404" rx="232" ry="62" fill="#d9d2c8"/><ellipse cx="320" cy="398" rx="232" ry="60" fill="#fffdf9"/>
<ellipse cx="320" cy="398" rx="218" ry="54" fill="none" stroke="${rim}" stroke-width="5"/><ellipse cx="320" cy="402" rx="168" ry="38" fill="#efe9e0"/>
${standing(stage, arrange(stage, {base: 420, width: 372, tall: 290}))}`
}

/** Things heaped in a crate or a basket, whose front hides their lower part. */
function heap(stage: Stage, front: string, back: string) {
  const {things, random, place} = stage
  // A few things would not fill the container, so they are repeated up to three times and cut at
  // eight: one becomes three, two become six, three to five become eight. The picture can
  // therefore show more of a thing than the scene names.
  const many = things.length < 6 ? [...things, ...things, ...things].slice(0, 8) : things
  const rows = [many.slice(0, Math.floor(many.length / 2)), many.slice(Math.floor(many.length / 2))]
  const heaped = rows.flatMap((row, index) =>
    row.map((name, position) => {
      // Each row shares the span from x 155 to 485. Four things are 82.5 apart, with centres at
      // about 196, 279, 361 and 444 before the jitter.
      const step = 330 / row.length
      return place({
        name,
        x: 155 + step * (position + 0.5) + random.int(-8, 8),
        y: 300 + index * 46 + random.int(-8, 8),
        size: 150 * Math.max(0.72, SCALE[name] ?? 1),
        turn: random.int(-22, 22),
      })
    }),
  )
  // The heap lies between `back` and `front`, which is what makes it look contained. The filter is
  // on the group, so the things cast one common shadow. Their random draws were made above, before
  // those of the wall.
  return `${wall(stage, KITCHEN, HORIZON)}${surface(stage)}${shadow(330, 430, 290)}${back}<g filter="url(#lying)">${heaped.join('')}</g>${front}`
}

/**
 * The wood is fixed, so the crate itself is the same for every seed. The posts come after the
 * slats to cover their ends, and the slats begin at y 332, above the feet of the front row at
 * about 346.
 */
function crate(stage: Stage) {
  const [light, middle, dark] = WOODS[1]
  const slat = (y: number) =>
    `<rect x="108" y="${y}" width="424" height="38" rx="3" fill="url(#slat)"/><path d="M120 ${y + 12}h180M260 ${y + 26}h240" stroke="${dark}" opacity=".25" stroke-width="2"/><path d="M108 ${y + 38}h424" stroke="${dark}" stroke-width="3" opacity=".5"/>`
  const post = (x: number) =>
    `<rect x="${x}" y="312" width="26" height="120" rx="3" fill="${middle}"/><circle cx="${x + 13}" cy="340" r="3" fill="${dark}"/><circle cx="${x + 13}" cy="402" r="3" fill="${dark}"/>`
  return heap(
    stage,
    `<defs>${fall('slat', light, middle)}</defs>${slat(332)}${slat(382)}${post(108)}${post(506)}`,
    `<path d="M128 270h384l20 70H108z" fill="${dark}"/>`,
  )
}

/**
 * The two blocks in the weave's tile are offset by half a tile, so they alternate when repeated.
 * The rim is painted after the weave, to cover its upper edge.
 */
function basket(stage: Stage) {
  const weave = `<pattern id="weave" width="28" height="20" patternUnits="userSpaceOnUse"><rect width="28" height="20" fill="#b47a42"/><rect width="13" height="9" rx="3" fill="#dba868"/><rect x="14" y="10" width="13" height="9" rx="3" fill="#d09a59"/></pattern>`
  return heap(
    stage,
    `<defs>${weave}</defs><path d="M112 334h416l-34 92q-4 10-16 10H162q-12 0-16-10z" fill="url(#weave)"/><rect x="100" y="320" width="440" height="24" rx="12" fill="#c68d4f"/><path d="M112 328h416" stroke="#eac48e" stroke-width="4" stroke-linecap="round"/>`,
    `<ellipse cx="320" cy="326" rx="212" ry="34" fill="#70451f"/>`,
  )
}

/** Things laid out on a cloth, seen from above. */
function flat({things, random, place}: Stage) {
  const [light, middle, dark] = random.pick(WOODS)
  const [ground, stripe] = random.pick(CLOTHS)
  // One or two things share a row; more are split over two. Five give three columns and two rows,
  // so a cell is min(430 / 3, 370 / 2, 320) = 143. A single thing gets the full 320.
  const columns = things.length <= 2 ? things.length : Math.ceil(things.length / 2)
  const rows = Math.ceil(things.length / columns)
  const cell = Math.min(430 / columns, 370 / rows, 320)
  const laid = things.map((name, index) => {
    const row = Math.floor(index / columns)
    // The last row may be shorter and is centred by its own count: with five things, its two stand
    // half a cell to the left and right of the middle.
    const inRow = row === rows - 1 ? things.length - columns * row : columns
    const size = cell * Math.max(0.85, Math.min(1.15, SCALE[name] ?? 1))
    const x = 320 + ((index % columns) - (inRow - 1) / 2) * cell + random.int(-6, 6)
    // Half the size is added because `place` takes the bottom edge, while the grid counts from
    // centres.
    const y = 256 + (row - (rows - 1) / 2) * cell + size / 2 + random.int(-6, 6)
    return place({name, x, y, size, turn: random.int(-12, 12)})
  })
  const planks = [0, 128, 256, 384, 512].map(
    (x) =>
      `<path d="M${x} 0v480" stroke="${dark}" stroke-width="4" opacity=".6"/><path d="M${x + random.int(30, 90)} 0q${random.int(-16, 16)} 240 0 480" stroke="${dark}" opacity=".3" fill="none" stroke-width="2"/>`,
  )
  const stripes = [0, 18, 372, 390].map(
    (x) => `<rect x="${104 + x}" y="34" width="9" height="452" fill="${stripe}" opacity=".5"/>`,
  )
  // Only the cloth and its stripes are tilted together; the things keep their own turns.
  return `<defs>${fall('floor', light, middle)}</defs><rect width="640" height="480" fill="url(#floor)"/>${planks.join('')}
<g transform="rotate(${random.int(-5, 5)} 320 250)"><g filter="url(#lying)"><rect x="88" y="34" width="464" height="452" rx="5" fill="${ground}"/></g>${stripes.join('')}</g>
<g filter="url(#lying)">${laid.join('')}</g>`
}

/**
 * The ledge starts at y 360 and so hides the feet of the props, which are at 380. The strip below
 * the shelf reuses the gradient `wall`, which the call of `wall` defines.
 */
function shelf(stage: Stage) {
  const [light, middle, dark] = stage.random.pick(WOODS)
  return `${wall(stage, HALLWAY, 372)}<rect y="410" width="640" height="70" fill="url(#wall)"/><rect y="404" width="640" height="26" fill="#3b2415" opacity=".16"/>
<defs>${fall('ledge', light, middle)}</defs><rect y="360" width="640" height="34" fill="url(#ledge)"/><rect y="394" width="640" height="16" fill="${dark}"/>
${standing(stage, arrange(stage, {base: 382, width: 432, tall: 295}))}`
}

/**
 * Paints its own wall, with a picture and a plant in place of blurred props. It must not call
 * `wall` as well, since both define the gradient `wall`. The skirting board comes after the floor,
 * to cover the edge where they meet at y 350.
 */
function room(stage: Stage) {
  const {random, place} = stage
  const [light, dark] = random.pick(WALLS)
  const rug = random.pick(CLOTHS)[1]
  const floor = woodTop(stage, 350)
  const props = [
    place({name: 'framed-picture', x: random.pick([110, 530]), y: 170, size: 110, turn: 0}),
    place({name: 'potted-plant', x: random.pick([66, 580]), y: 384, size: 170, turn: 0}),
  ]
  return `<defs>${fall('wall', light, dark)}</defs><rect width="640" height="360" fill="url(#wall)"/>
<g filter="url(#soft)"><path d="M250 20h80l-100 300h-80zM350 20h80l-100 300h-80z" fill="#fff" opacity=".4"/></g>${floor}<rect y="336" width="640" height="18" fill="#fffaf2"/><rect y="352" width="640" height="3" fill="#3b2415" opacity=".25"/>
<ellipse cx="320" cy="424" rx="270" ry="42" fill="${rug}"/><ellipse cx="320" cy="424" rx="246" ry="35" fill="none" stroke="#fff" stroke-width="4" opacity=".6"/>
<g opacity=".95">${props.join('')}</g>${standing(stage, arrange(stage, {base: 436, width: 440, tall: 330}))}`
}

/**
 * From back to front: sky, blurred trees, fence, lawn, flowers, things. The pickets end at y 330
 * and the lawn starts at 326, so no gap shows under the fence. The trees are placed inside the
 * template, so their random draws come after those of the tufts and flowers.
 */
function garden(stage: Stage) {
  const {random, place} = stage
  const picket = Array.from({length: 15}, (_, index) => `<path d="M${index * 46 + 2} 330v-92l16-18l16 18v92z"/>`).join(
    '',
  )
  const tufts = Array.from({length: 40}, () => {
    const x = random.int(0, 640)
    const y = random.int(330, 476)
    return `<path d="M${x} ${y}q-3-10-7-13m7 13q0-11 1-16m-1 16q4-9 8-12" stroke="#4f8a3c" stroke-width="2" fill="none" opacity=".6"/>`
  }).join('')
  const flowers = [84, 560].map((x) =>
    place({name: random.pick(['tulip', 'sunflower']), x: x + random.int(-14, 14), y: 372, size: 110, turn: 0}),
  )
  return `<defs>${fall('sky', '#bfe3f2', '#f6f1dd')}${fall('lawn', '#8cc069', '#5d9b47')}</defs><rect width="640" height="340" fill="url(#sky)"/>
<g filter="url(#far)">${[60, 210, 450, 590].map((x) => place({name: 'deciduous-tree', x, y: 300, size: random.int(190, 260), turn: 0})).join('')}</g>
<g fill="#fffdf6" stroke="#cfc6b2" stroke-width="1.5">${picket}<path d="M0 256h640v14H0zM0 300h640v14H0z"/></g>
<rect y="326" width="640" height="154" fill="url(#lawn)"/>${tufts}${flowers.join('')}${standing(stage, arrange(stage, {base: 434, width: 440, tall: 330}))}`
}

/** What someone looks for has no photo yet, so it is a card on the notice board. */
function note(stage: Stage) {
  const {things, random, place} = stage
  const [paper, ink] = random.pick([
    ['#fff8d9', '#e0a92e'],
    ['#ffe9e4', '#de7566'],
    ['#e7f3f6', '#5b9db5'],
    ['#edf5e6', '#7aa56b'],
  ] as const)
  const specks = Array.from(
    {length: 90},
    () => `<circle cx="${random.int(0, 640)}" cy="${random.int(0, 480)}" r="${round(1 + random() * 2.4)}"/>`,
  ).join('')
  // Several things share a width of 220, which fits the circle of 248: two are 110 wide, with
  // centres at 265 and 375. `SCALE` is not applied, so all get the same size.
  const size = things.length === 1 ? 200 : 220 / things.length
  const shown = things.map((name, index) =>
    place({name, x: 320 + (index - (things.length - 1) / 2) * size, y: 246 + size / 2, size, turn: 0}),
  )
  // Card, writing, things and pin are in one group, so that they tilt together around the middle.
  return `<defs>${fall('cork', '#d8a970', '#c08b52')}</defs><rect width="640" height="480" fill="url(#cork)"/><g fill="#8d5f32" opacity=".4">${specks}</g>
<g transform="rotate(${random.int(-4, 4)} 320 240)"><g filter="url(#lying)"><rect x="140" y="78" width="360" height="366" rx="6" fill="${paper}"/></g>
<path d="M176 392h288M176 418h190" stroke="${ink}" stroke-width="9" stroke-linecap="round" opacity=".45"/>
<circle cx="320" cy="244" r="124" fill="#fff" opacity=".7"/><circle cx="320" cy="244" r="124" fill="none" stroke="${ink}" stroke-width="5" stroke-dasharray="14 12" stroke-linecap="round"/>${shown.join('')}
${place({name: 'pushpin', x: 322, y: 122, size: 62, turn: 0})}</g>`
}

/**
 * The keys are the stage names used in scenes, and `drawScene` throws for others. `readPictureUid`
 * accepts only lowercase letters before the colon, so a key with a digit or hyphen could not be
 * read back from a uid.
 */
export const stages: Record<string, (stage: Stage) => string> = {
  table,
  cloth,
  board,
  plate,
  crate,
  basket,
  flat,
  shelf,
  room,
  garden,
  note,
}
