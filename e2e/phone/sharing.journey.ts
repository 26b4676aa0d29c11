/*
 * Follows listings and messages between neighbours, each on a phone of their own but all with one
 * service. What one person sends is stored there, and the other's phone has to fetch it or be told
 * of it by a push. The later journeys stay on one phone and add photos, with and without
 * permission.
 */
import {journey, signIn} from './harness.ts'
import type {Phone} from './phone.ts'

const PICKUP_TIME = 'Please specify a pickup time & date text field'
/** Ana's talk with Fatima about a bike. */
const TALK = {words: 'Let me think about it over a cup of tea. Do you want to try it first?', id: '100016'}

/**
 * Expects an open conversation, and returns once `Unread` is in sight.
 */
async function write(phone: Phone, text: string) {
  await phone.type('Send textbox', text)
  await phone.press('Send')
  await phone.sees('Unread')
}

journey('a listing is asked for, and its owner answers', async ({phone, neighbour}) => {
  await signIn(phone)
  await phone.press('Half a birthday cake')
  await phone.press('Request this')
  await phone.type(PICKUP_TIME, 'Today at six')
  await phone.press('Send request')

  // Mei's phone starts only now, when the request has been sent.
  const mei = await neighbour('Mei')
  await mei.press('Messages')
  await mei.press('Ana')
  await mei.sees('"Today at six"')
  await write(mei, 'Six is perfect.')

  await phone.press('Messages')
  // Ana finds the conversation by the words of Mei's answer, so it must have been written before.
  await phone.press('Six is perfect.')
  await write(phone, 'See you then!')
})

journey('an answer appears in the open conversation, and a tap on its notification leads there', async (visit) => {
  const {phone, neighbour} = visit
  await signIn(phone)
  const fatima = await neighbour('Fatima')
  await fatima.press('Messages')
  await fatima.press(TALK.words)

  const push = {notification_type: 'message', conversation_id: TALK.id, user_id: '9'}
  // The message is written before the push, which bears only ids: the app has to get the words
  // from the service.
  await write(fatima, 'Shall we say four?')
  phone.push('tapped', push)
  await phone.sees('Shall we say four?')
  await write(fatima, 'Or five?')
  // The tap has left the conversation open, so this push must bring the new words into it.
  phone.push('arrived', push)
  await phone.sees('Or five?')
})

journey('a listing is added with a photo', async ({phone}) => {
  await signIn(phone)
  await phone.press('Add listing')
  await phone.press('Free')
  await phone.press('Food')
  await phone.press('Add up to 10 images')
  await phone.press('Choose from Library...')
  await phone.type('Title textbox', 'Carrots')
  await phone.type('Description textbox', 'Pulled out this morning')
  await phone.type('Pick-up times textbox', 'Tonight')
  await phone.press('3')
  await phone.press('Add listing')
  await phone.sees('“Carrots” is live!')
})

journey('people who refuse a permission learn where to give it, and Android needs none for photos', async ({phone}) => {
  const photos = 'Add up to 10 images'
  await signIn(phone)
  await phone.press('Add listing')
  await phone.press('Free')
  await phone.press('Food')
  phone.refuse('CAMERA')
  await phone.press(photos)
  await phone.press('No thanks')

  // Replaces the earlier refusal, so the camera is allowed again. Parts of names are enough, as
  // they differ between the platforms.
  phone.refuse('PHOTO', 'MEDIA', 'STORAGE')
  await phone.press(photos)
  // Only iOS asks for permission here. refuse without names then allows everything, as if the
  // person had changed the settings.
  if (process.env.PHONE === 'ios') {
    await phone.press('Open settings')
    phone.refuse()
    await phone.press(photos)
  }
  await phone.press('Choose from Library...')
  await phone.sees('Remove photo 1')
})
