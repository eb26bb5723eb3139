/*
 * Runs the server as configured by the environment.
 */
import { createServer } from './createServer'

/**
 * Only an unset SERVER_PORT falls back to 4010.
 */
const port = Number(process.env.SERVER_PORT ?? 4010)

void createServer(port, process.env.SERVER_HOST).then(({ url }) =>
  console.log(`The marketplace server answers at ${url}`),
)
