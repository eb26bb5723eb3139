/**
 * Caches what a request finds, by its argument. Callers at the same time share one request. An error or an empty
 * result is not cached, so the next caller sends the request again.
 */
export function memoizeAsync<Result>(request: (key: string) => Promise<Result>) {
  const cache = new Map<string, Promise<Result>>()
  return (key: string) => {
    const cached = cache.get(key)
    if (cached) return cached
    const response = request(key)
    cache.set(key, response)
    const forget = () => cache.delete(key)
    response.then((result) => result || forget(), forget)
    return response
  }
}
