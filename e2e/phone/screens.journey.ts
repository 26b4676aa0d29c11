/*
 * Walks through the app's screens as a signed-in person and checks each by words that it shows.
 * The first two journeys are driven by tables whose rows run in order on one phone, so a row
 * begins where the one before it ended. The last one leaves the app and comes back by a link.
 */
import {journey, signIn} from './harness.ts'

const HOME = 'Home, listings near you'

journey('every tab and every page of the menu opens', async ({phone}) => {
  await signIn(phone)
  // Home comes last, so its words prove a return to it and the menu is then opened from there.
  for (const [tab, words] of [
    ['Goals', 'Love your leftovers'],
    ['Community forum', 'Check FAQs'],
    ['Messages', 'Street party planning'],
    [HOME, 'Peaches, slightly bruised'],
  ] as const) {
    await phone.press(tab)
    await phone.sees(words)
  }
  for (const [page, words] of [
    ['My Impact', 'People shared with'],
    ['My Badges', 'First share'],
    ['My Levels', 'Seedling'],
    ['My Listings', 'Chess set, wood'],
    ['My Events', 'Sourdough for beginners'],
    ['Profile', 'Change profile photo'],
    ['Account', 'Distance unit'],
    ['Notification preferences', 'Push notifications'],
    ['Location', 'Set home location'],
    ['Users near me', 'Search distance'],
    ['Help Centre', 'Check FAQs'],
    ['Home', 'Peaches, slightly bruised'],
  ] as const) {
    // The menu is opened anew for each page, from the page before it.
    await phone.press('open menu')
    await phone.press(page)
    await phone.sees(words)
  }
})

journey('trays open and close', async ({phone}) => {
  await signIn(phone)
  // The first text of a row is what the tray must show, the others are pressed in turn before.
  // `Lend your things to people locally` is awaited after `Add listing`. A row that starts with
  // `go back` first leaves what the row above had opened, so rows cannot be moved freely.
  for (const [words, ...presses] of [
    ['Sorted by', 'Sort and filter'],
    [
      'Beth has just joined your neighbourhood on Tavo. Everyone was new once, so please give Beth a warm welcome.',
      'Newbie',
    ],
    ['Lend your things to people locally', 'Add listing'],
    ['People around you who share what they no longer need.', 'Half a birthday cake', 'Pantry Keepers'],
    ['One listing, several neighbours', 'go back', 'Add listing', 'Free', 'Food', 'Why do we ask?'],
    ["Let's do this", 'go back', 'go back', 'Goals'],
    ['Pets', 'Community forum', 'Category'],
    ['In person', 'All', 'Filter events'],
    ['Show the conversations you have put away, too.', 'go back', 'Messages', 'Filter conversations'],
    ['Unlist this (no longer available to others)', 'Perfect. Is it heavy, or will a bike do?', 'Yes'],
    ['Archive this chat', 'No'],
    ["Wasn't able to sell the item", 'go back', 'open menu', 'My Listings', 'Chess set, wood', 'Unlist'],
    ['Flip to free!', 'Flip to a free listing'],
  ] as const) {
    for (const name of presses) await phone.press(name)
    await phone.sees(words)
    // Without this the open tray would cover what the next row presses.
    await phone.press('Close')
  }
})

journey('a link opens its listing, and what was open before is still there', async ({phone}) => {
  await signIn(phone)
  // Gives the link something to open on top of; the last step finds it again.
  await phone.press('Messages')
  phone.turnTo('another')
  phone.turnTo('this')
  phone.follow('tavo://articles/1006')
  await phone.sees('Share listing')
  await phone.press('go back')
  await phone.sees('Street party planning')
})
