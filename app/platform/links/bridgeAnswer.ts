/** Both come from outside: as texts of the script's own they can't run in it. */
const quote = (text: string) =>
  JSON.stringify(text).replace(/[\u2028\u2029]/g, (sign) => `\\u${sign.charCodeAt(0).toString(16)}`)

/**
 * The script that hands a page the answer to its call. An iPhone names the next page while the former
 * one still runs, so the page itself is asked where it comes from: another one could read the answer.
 */
export const bridgeAnswer = (url: string, replyId: string, result: string) =>
  `if (location.origin === ${quote(new URL(url).origin)})
    NativeBridge.resultForCallback(${quote(replyId)}, [${quote(result)}]);
  true`
