// Shows the message in index.html as soon as one of the scripts that start the app turns out to be missing.
{
  const texts = {
    de: ['Die Seite wurde nicht geladen.', 'Erneut versuchen'],
    es: ['La página no se ha cargado.', 'Reintentar'],
    fr: ['La page n’a pas été chargée.', 'Réessayer'],
  }
  const loader = document.getElementById('loader')
  const message = loader.querySelector('[role=alert]')
  const [text, link] = message.children
  const language = navigator.language.slice(0, 2)
  if (texts[language]) {
    message.lang = language
    ;[text.textContent, link.textContent] = texts[language]
  }

  const hasStarted = () => document.getElementById('root').hasChildNodes()
  const tell = () => {
    if (!hasStarted()) loader.classList.add('lost')
  }
  // All scripts have run by then, or have failed. A slow device may need a moment for the first rendering.
  addEventListener('load', () => setTimeout(tell, 5000))

  link.addEventListener('click', async (event) => {
    event.preventDefault()
    loader.classList.remove('lost')
    // Begins anew, with the 45 seconds of the message.
    document.body.append(loader)
    // Past the HTTP cache, which may have kept the failure for a year, and replaces what that contains.
    const refetch = async ({ src }) => (await fetch(src, { cache: 'reload' })).arrayBuffer()
    // Not those of others, which an ad blocker may refuse.
    const own = [...document.scripts].filter(({ src }) => src.startsWith(location.origin))
    try {
      await Promise.all(own.map(refetch))
      // A slow script may have arrived after all.
      if (!hasStarted()) location.reload()
    } catch {
      setTimeout(tell, 1000)
    }
  })
}
