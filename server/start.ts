import { createServer } from './createServer'

const { SERVER_PORT = '4010', SERVER_HOST } = process.env

void createServer(Number(SERVER_PORT), SERVER_HOST).then(({ url }) =>
  console.log(`The marketplace server answers at ${url}`),
)
