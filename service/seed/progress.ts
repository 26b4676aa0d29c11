/**
 * Builds the seed data for earning points: groups of rules, with the points each rule is worth,
 * and the levels that those points lead to, named in English and Spanish. Small builders turn
 * short positional rows into nested objects, which keeps the tables below readable. All of it is
 * put together once, when the module loads, and nothing is checked on the way, so order and
 * spelling are exactly as typed.
 */
const rule = (title: string, en: string, es: string, points: number, priority: number) => ({
  title,
  names: {en, es},
  points,
  priority,
})

/**
 * Both places are plain strings, so the compiler does not notice a swapped pair.
 */
type Names = readonly [en: string, es: string]

/**
 * The id doubles as the priority, so renumbering a group also moves it. The second pair of texts
 * ends up under description.names.
 */
const group = (
  id: number,
  title: string,
  [en, es]: Names,
  [summary, resumen]: Names,
  calculators: ReturnType<typeof rule>[],
) => ({
  id,
  title,
  names: {en, es},
  priority: id,
  description: {names: {en: summary, es: resumen}},
  calculators,
})

/**
 * Titles in the first five groups end in the group's title, which keeps the same deed apart:
 * sell-something-sell and sell-something-made are separate rules. Priorities start again at 1 in
 * each group.
 */
export const pointsGroups = [
  group(
    1,
    'offered',
    ['Giving away', 'Regalar'],
    ['Free for them, and one thing fewer in the bin.', 'Gratis para ellos, y una cosa menos en la basura.'],
    [
      rule('give-something-away-offered', 'Give something away', 'Regala algo', 50, 1),
      rule('pick-something-up-offered', 'Pick something up', 'Recoge algo', 20, 2),
    ],
  ),
  group(
    2,
    'sell',
    ['Selling', 'Vender'],
    ['Old things, new homes, and a little pocket money.', 'Cosas viejas, casas nuevas y algo de dinero.'],
    [
      rule('sell-something-sell', 'Sell something', 'Vende algo', 30, 1),
      rule('buy-something-sell', 'Buy something second-hand', 'Compra algo de segunda mano', 20, 2),
    ],
  ),
  group(
    3,
    'borrow',
    ['Lending', 'Prestar'],
    ['One ladder is enough for a whole street.', 'Una escalera basta para toda la calle.'],
    [
      rule('lend-something-borrow', 'Lend something', 'Presta algo', 40, 1),
      rule('borrow-something-borrow', 'Borrow something', 'Toma algo prestado', 20, 2),
    ],
  ),
  group(
    4,
    'made',
    ['Homemade', 'Hecho en casa'],
    ['Nothing tastes like the kitchen next door.', 'Nada sabe como la cocina de al lado.'],
    [
      rule('sell-something-made', 'Sell something you made', 'Vende algo hecho por ti', 30, 1),
      rule('buy-something-made', 'Buy something homemade', 'Compra algo casero', 20, 2),
    ],
  ),
  group(
    5,
    'wanted',
    ['Wanted', 'Se busca'],
    ['Somebody nearby has just what you need.', 'Alguien cerca tiene justo lo que necesitas.'],
    [
      rule('pick-something-up-wanted', 'Find what you were looking for', 'Encuentra lo que buscabas', 20, 1),
      rule('give-something-away-wanted', 'Answer a neighbour’s wish', 'Cumple el deseo de un vecino', 50, 2),
    ],
  ),
  group(
    6,
    'Any',
    ['Being a good neighbour', 'Ser buen vecino'],
    ['Kind words count, too.', 'Las palabras amables también cuentan.'],
    [
      rule('rate-a-user', 'Rate a neighbour', 'Valora a un vecino', 5, 1),
      rule('write-a-post', 'Write a post', 'Escribe una publicación', 10, 2),
      rule('leave-a-comment', 'Leave a comment', 'Deja un comentario', 2, 3),
    ],
  ),
]

/**
 * A level has no number of its own, only a threshold: 249 points are still Sprout, and 250 begin
 * Potted plant. The list rises from 0, so somebody without points has a level too.
 */
const level = (points: number, en: string, es: string) => ({points, names: {en, es}})

/** Points from which each level begins, and its names. */
export const levels = [
  level(0, 'Seedling', 'Semilla'),
  level(100, 'Sprout', 'Brote'),
  level(250, 'Potted plant', 'Planta'),
  level(500, 'Sunflower', 'Girasol'),
  level(900, 'Apple tree', 'Manzano'),
  level(1500, 'Orchard', 'Huerto'),
  level(2500, 'Flower meadow', 'Pradera'),
  level(4000, 'Forest', 'Bosque'),
  level(6000, 'Green planet', 'Planeta verde'),
]
