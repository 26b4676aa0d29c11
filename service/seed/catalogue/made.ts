/*
 * Holds the catalogue's home-made goods as two plain lists, food and products, which the table of
 * kinds offers with payment required. The type leaves the price optional, so the compiler does not
 * notice an entry without one.
 */
import type {Entry} from './entry.ts'

/** The last member is the price in pence. */
export const madeFood: Entry[] = [
  [
    'Celebration cakes to order',
    'Three layers, your name in icing, allergies taken seriously.',
    'cloth: birthday-cake',
    2800,
  ],
  [
    'Cinnamon buns, box of four',
    'Baked on Saturdays. The stairwell smells heavenly, you are welcome.',
    'plate: doughnut*4',
    600,
  ],
  ['Friday dumplings', 'My grandmother’s recipe, my freezer’s limit. Twelve in a box.', 'plate: dumpling*5', 700],
  ['Lentil curry, family size', 'Mild, medium or “are you sure?”', 'cloth: curry-rice', 850],
  ['Wholemeal loaves', 'Milled in Kent, baked in N8.', 'board: bread baguette-bread', 350],
  ['Macarons in six colours', 'Took me two years to get the feet right.', 'plate: cookie*5', 900],
]

/**
 * Prices are whole pence, so 2200 is £22.00. The number in a picture need not match the text: the
 * dumplings above come twelve to a box and are pictured with 5.
 */
export const madeProduct: Entry[] = [
  ['Hand-knitted scarves', 'Merino, any colour you like as long as I have it.', 'flat: scarf*2 yarn*2', 2200],
  ['Soy candles in old jars', 'Fig, cedar, or “clean washing”.', 'shelf: candle*3', 900],
  ['Bouquets from my garden', 'Whatever is in flower, tied with string.', 'table: bouquet*2', 1200],
  ['Framed prints of our streets', 'I draw your front door. Cats free of charge.', 'shelf: framed-picture*2', 2500],
  ['Natural soap bars', 'Lavender and oats. Not for eating, however good they smell.', 'shelf: soap*3', 450],
  ['Restored wooden stools', 'Rescued from skips, sanded, oiled, loved.', 'room: chair*2', 3800],
]
