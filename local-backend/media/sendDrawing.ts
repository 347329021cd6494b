/*
 * Sends a drawing as SVG that clients may cache for an hour.
 */
import type {FastifyReply} from 'fastify'

export const sendDrawing = (reply: FastifyReply, drawing: string) =>
  reply
    .type('image/svg+xml')
    .header('cache-control', 'max-age=3600')
    .send(drawing)
