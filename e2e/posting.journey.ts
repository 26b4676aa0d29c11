/*
 * The forum is tried out from writing a post to its deletion, with a neighbour's page commenting
 * on the same post. The first journey goes through the charter, a photo, refused calls, comments
 * and likes, and each step needs what the one before has left. The second opens the form by its
 * address and checks where Back leads. Small helpers fill the fields and choose files, while the
 * service is told which call to refuse.
 */
import assert from 'node:assert/strict'
import {readFileSync} from 'node:fs'
import type {Page} from 'playwright-core'
import {ANA, checkAccessible, journey, neighbour, signIn} from './harness.ts'

const CREATE = 'POST /api/v2/feed/stories'
const COMMENT = 'POST /api/v2/feed/stories/:id/comments'
/**
 * The path is resolved from this module and not from the working directory, so the journey can be
 * started from anywhere.
 */
const picture = readFileSync(new URL('../App/Assets/Guide/Share.jpg', import.meta.url))

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
const text = (page: Page) => page.getByRole('textbox', {name: 'textbox', exact: true})
const commentField = (page: Page) => page.getByRole('textbox', {name: 'Leave your comment here...'})

async function choose(page: Page, name: string, mimeType: string, buffer: Buffer) {
  // Listening begins before the press and is awaited after it. The other way round the chooser
  // could open unheard, and the wait would run out.
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Upload or take a photo').click()
  await (await chooser).setFiles([{name, mimeType, buffer}])
}

async function addPhoto(page: Page) {
  await choose(page, 'soup.jpg', 'image/jpeg', picture)
  // The button appears once the photo has been taken in, so nothing is submitted before that.
  await button(page, 'Remove photo').waitFor()
}

async function comment(page: Page, words: string) {
  await commentField(page).fill(words)
  await button(page, 'Post').click()
}

journey('accept the charter, post with a photo, talk with a neighbour and delete it all', async (visit) => {
  const {page, service} = visit
  await signIn(visit, {...ANA, email: 'mei@tavo.example'})
  await button(page, 'Add listing').click()
  await page.getByRole('button', {name: /^Forum/}).click()
  // The charter can't be accepted until its rules are ticked; this reading has to come before the
  // loop.
  assert.equal(await button(page, 'I accept').isDisabled(), true)
  for (const rule of ['Request food', 'Share your surplus', 'Share personally'])
    await page.getByRole('checkbox', {name: new RegExp(`^${rule}`)}).click()
  await checkAccessible(page)
  await button(page, 'I accept').click()

  await text(page).fill('Soup on Sunday, in the yard. Bring a bowl!')
  await page.goBack()
  await button(page, 'Keep writing').click()
  await addPhoto(page)
  // These few bytes are no picture, whatever their type says. The choice ends in a notice, and the
  // earlier photo must still be there after it.
  await choose(page, 'from-a-phone.heic', 'image/heic', Buffer.from('ftypheic'))
  await button(page, 'OK').click()
  await button(page, 'Remove photo').waitFor()
  await button(page, 'Submit').click()
  await page.getByText('Please select a category').waitFor()
  await checkAccessible(page)
  await page.getByRole('radio', {name: 'Share locally'}).click()
  await page.getByRole('radio', {name: 'Events'}).click()
  await service('/test/refuse', {route: CREATE, status: 503, times: 1})
  await button(page, 'Submit').click()
  await button(page, 'OK').click()
  // The first try was refused, and then Submit is pressed twice. The later click on "Soup on
  // Sunday" would fail if the feed held two such posts.
  await button(page, 'Submit').dblclick()
  await page.getByText('Thank you for contributing').waitFor()
  await button(page, 'Done').click()
  await page.getByText('Soup on Sunday').click()
  await page.getByText('No comments yet').waitFor()

  const ana = await neighbour(visit, 'Ana')
  await ana.goto(page.url())
  await comment(ana, 'Can I bring bred?')
  await button(ana, 'Edit comment').click()
  // A link is written between double bars, with the address first and its words after a single
  // bar. Only the words are shown, as the next wait for a link by that name checks.
  await ana
    .getByRole('textbox', {name: 'Your comment', exact: true})
    .fill('Can I bring bread? ||https://tavo.example/bread|It looks like this||')
  await ana.getByText('Update', {exact: true}).click()
  await ana.getByRole('link', {name: 'It looks like this'}).waitFor()

  await commentField(page).fill('Yes, ')
  await page.reload()
  await page.getByText('Can I bring bread?').waitFor()
  // The unfinished comment has to survive the reload. Ana's comment is awaited first, so the field
  // is read on a page that has loaded.
  assert.equal(await commentField(page).inputValue(), 'Yes, ')
  await service('/test/refuse', {route: COMMENT, status: 500, times: 1})
  await comment(page, 'Yes, please')
  await button(page, 'OK').click()
  // Nothing is typed again: the refused words must still be in the field. Ana's comment and this
  // one make two, and only then is the field empty.
  await button(page, 'Post').click()
  await page.getByText('2 comments').waitFor()
  assert.equal(await commentField(page).inputValue(), '')
  await page.getByRole('button', {name: 'Like, 0', exact: true}).first().click()
  await page.getByRole('button', {name: 'Like, 1', exact: true}).waitFor()
  await checkAccessible(page)

  await button(page, 'Delete post').click()
  await button(page, 'Yes').click()
  await page.getByText('Soup on Sunday').waitFor({state: 'detached'})
  await page.getByRole('tab', {name: 'Forum', selected: true}).waitFor()
  // The post has earned it long ago, and it has waited for the user to be done.
  await page.getByText('You unlocked this badge').waitFor()

  // Ana still has the deleted post open. Her comment gets an explanation, and OK takes her to the
  // community instead of leaving her on a dead page.
  await comment(ana, 'What time?')
  await ana.getByText('Sorry, this has been deleted in the meantime.').waitFor()
  await button(ana, 'OK').click()
  await ana.getByRole('tab', {name: 'Community', selected: true}).waitFor()
})

journey('after a post from the page’s own address, Back leads to the feed and then home', async (visit) => {
  const {page, open} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Home'}).waitFor()
  // The form is opened by its address and not from the feed, so Back can't rely on the feed having
  // been visited before it.
  await open('/new-post')
  await text(page).fill('Who has a ladder?')
  await page.getByRole('radio', {name: 'Share locally'}).click()
  await page.getByRole('radio', {name: 'Questions'}).click()
  await button(page, 'Submit').click()
  await button(page, 'Done').waitFor()
  await page.goBack()
  await page.getByText('Who has a ladder?').waitFor()
  await page.goBack()
  await page.waitForURL(/\/browse$/)
  await page.getByRole('tab', {name: 'Home', selected: true}).waitFor()
})
