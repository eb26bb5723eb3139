import { createServer } from './createServer'

void createServer(Number(process.env.SERVER_PORT ?? 4010)).then(({ url }) =>
  console.log(`The marketplace server answers at ${url}`),
)
