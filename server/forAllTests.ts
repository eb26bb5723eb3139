type TestServer = { control: { reset: () => void }; close: () => Promise<void> }

/** One server for all tests of a file. What one of them told it to do, the next one doesn't meet. */
export function forAllTests<Server extends TestServer>(start: () => Promise<Server>) {
  const server = {} as Server
  beforeAll(async () => void Object.assign(server, await start()))
  beforeEach(() => server.control.reset())
  afterAll(() => server.close())
  return server
}
