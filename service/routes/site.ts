import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'

const COLOURS = ['#3B1869', '#00A69C', '#BB4291', '#3c50c1', '#00703C']

/** A drawing that moves: the app's host lets nothing from the service run scripts or styles. */
const video = (
  number: number,
) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 640" width="100%" height="100%">
<rect x="-2000" y="-2000" width="4360" height="4640" fill="${COLOURS[number - 1]}"/>
<circle cx="180" cy="280" r="60" fill="#FFDD00"><animate attributeName="r" values="60;84;60" dur="3s" repeatCount="indefinite"/></circle>
<path d="M160 250L210 280L160 310Z" fill="#252525"/>
<text x="180" y="420" fill="white" font-family="sans-serif" font-size="26" text-anchor="middle">Video ${number}</text>
<text x="180" y="450" fill="white" font-family="sans-serif" font-size="15" text-anchor="middle">plays here on the real web site</text>
</svg>`

/** The public web site is not ours; the pages of it that the app shows inside itself come from here. */
const site: FastifyPluginAsyncTypebox = async (app) => {
  app.get(
    '/site/video-:number/',
    {schema: {params: Type.Object({number: Type.Integer({minimum: 1, maximum: 5})})}, config: {access: 'public'}},
    async ({params}, reply) => reply.type('image/svg+xml').send(video(params.number)),
  )
}

export default site
