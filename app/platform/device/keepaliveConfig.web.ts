/** fetch `keepalive`: the request outlives the page. Others are cancelled when it is closed or reloaded. */
export const keepaliveConfig = { fetchOptions: { keepalive: true } }
