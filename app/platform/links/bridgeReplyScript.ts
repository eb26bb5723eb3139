/** Untrusted input: escaped as a string literal, which can't run as code. */
const quote = (text: string) =>
  JSON.stringify(text).replace(
    /[\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16)}`,
  )

/**
 * The script that returns the result of a call to the page. The page checks its own origin, so that no other
 * one can read the result: iOS reports the next page's URL while the previous page still runs.
 */
export const bridgeReplyScript = (url: string, replyId: string, result: string) =>
  `if (location.origin === ${quote(new URL(url).origin)})
    NativeBridge.resultForCallback(${quote(replyId)}, [${quote(result)}]);
  true`
