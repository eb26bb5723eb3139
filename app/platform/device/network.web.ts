export function onNetworkChange(listener: (isOnline: boolean) => void): () => void {
  const notify = () => listener(navigator.onLine)
  window.addEventListener('online', notify)
  window.addEventListener('offline', notify)
  return () => {
    window.removeEventListener('online', notify)
    window.removeEventListener('offline', notify)
  }
}
