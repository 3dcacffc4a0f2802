/** For a share sheet that takes one text: the address ends it, once. */
export const inOneText = (message = '', url = '') =>
  message.endsWith(url) ? message : [message, url].filter(Boolean).join('\n');
