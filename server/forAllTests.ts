type TestServer = { control: { reset: () => void }; close: () => Promise<void> }

/** One server for all tests of a file. Its `control` is reset before each test. */
export function forAllTests<Server extends TestServer>(start: () => Promise<Server>) {
  const server = {} as Server
  beforeAll(async () => void Object.assign(server, await start()))
  beforeEach(() => server.control.reset())
  afterAll(() => server.close())
  return server
}
