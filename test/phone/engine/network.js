/* The way to the local backend, for each of the libraries that send something. */
const { hold, later } = require('./clock');
const { settings, tellApp } = require('./device');
const { files, join, NativeFile, toBytes, toText, typeOf } = require('./files');
const { SharedObject } = require('./sharedObjects');

/** Rejects without a connection. */
async function send({ method, url, headers, body }) {
  const isOffline = settings.connection === 'none';
  // Without a connection the host is never asked. The answer made up here has no `ms`, so the
  // failure comes after the 20 ms of the next line.
  const answer = isOffline ? { error: 'offline' } : await hold(host.send({ method, url, headers, body }));
  // Waits before it looks at the error, so a failure takes its time as well. A slow connection
  // takes 8000 ms even if the answer names its own `ms`.
  await later(settings.connection === 'slow' ? 8000 : (answer.ms ?? 20));
  if (answer.error) throw new Error(`Network request failed: ${answer.error}`);
  // A status such as 500 is an answer and doesn't throw, so callers look at `status` themselves.
  // The new array spans its whole buffer, on which `arrayBuffer()` of NativeResponse relies.
  return { status: answer.status, headers: { ...answer.headers }, bytes: new Uint8Array(answer.bytes) };
}

/** For React Native's fetch. */
const cancelled = new Set();
const Networking = {
  async sendRequest(method, url, id, headers, data) {
    // The id is looked up at each event, so an abort in the middle of a request silences whatever
    // would still follow.
    const tell = (name, ...body) => cancelled.has(id) || tellApp(name, [id, ...body]);
    try {
      const answer = await send({ method, url, headers: Object.fromEntries(headers), body: data?.string });
      tell('didReceiveNetworkResponse', answer.status, answer.headers, url);
      tell('didReceiveNetworkData', toText(answer.bytes));
      tell('didCompleteNetworkResponse', null, false);
    } catch (error) {
      tell('didCompleteNetworkResponse', error.message, false);
    }
  },
  // Doesn't stop `send`, which runs to its end; only its events are dropped.
  abortRequest: id => void cancelled.add(id),
};

/** For Expo's fetch. */
class NativeResponse extends SharedObject {
  /**
   * Stands until `start` of the request puts the real answer in its place; the getters read
   * through it, so they change with it.
   */
  answer = { status: -1, headers: {}, bytes: new Uint8Array() };
  url = '';
  statusText = '';
  redirected = false;
  bodyUsed = false;
  get status() {
    return this.answer.status;
  }
  get _rawHeaders() {
    return Object.entries(this.answer.headers);
  }
  async text() {
    return toText(this.answer.bytes);
  }
  async arrayBuffer() {
    return this.answer.bytes.buffer;
  }
  async startStreaming() {
    return this.answer.bytes;
  }
  cancelStreaming() {}
}
class NativeRequest extends SharedObject {
  constructor(response) {
    super();
    this.response = response;
  }
  async start(url, { method, headers }, body) {
    // `stop` exists only from here on, so a `cancel` before `start` does nothing.
    const aborted = new Promise((_, reject) => (this.stop = () => reject(new Error('The request was cancelled.'))));
    const sent = send({
      method,
      url,
      headers: Object.fromEntries(headers),
      body: body instanceof ArrayBuffer ? new Uint8Array(body) : body,
    });
    // If `stop` comes first, the race rejects before anything is assigned, and the response keeps
    // its status of -1.
    Object.assign(this.response, { answer: await Promise.race([sent, aborted]), url });
  }
  cancel() {
    this.stop?.();
  }
}

// ---- files

const MULTIPART = 1;

function formOf(file, { fieldName = 'file', mimeType = typeOf(file.uri), parameters = {} }) {
  const boundary = `form-${Date.now()}`;
  const name = decodeURIComponent(file.uri.split('/').at(-1));
  const parts = Object.entries(parameters).map(
    ([key, text]) => `--${boundary}\r\nContent-Disposition: form-data; name="${key}"\r\n\r\n${text}\r\n`,
  );
  const head = `--${boundary}\r\nContent-Disposition: form-data; name="${fieldName}"; filename="${name}"\r\n`;
  const start = toBytes(`${parts.join('')}${head}Content-Type: ${mimeType}\r\n\r\n`);
  return {
    type: `multipart/form-data; boundary=${boundary}`,
    bytes: join([start, file.content, toBytes(`\r\n--${boundary}--\r\n`)]),
  };
}

class FileSystemUploadTask extends SharedObject {
  async start(url, { uri }, { httpMethod: method, headers, uploadType, ...options }) {
    const file = new NativeFile(uri);
    const form = uploadType === MULTIPART ? formOf(file, options) : { bytes: file.content };
    const total = form.bytes.length;
    // The one progress event, sent before the request: of 1001 bytes it tells 500.
    this.emit('progress', { bytesSent: Math.floor(total / 2), totalBytes: total });
    // The form's type comes last and so replaces a `Content-Type` of the caller, since the server
    // needs this very boundary.
    const sentHeaders = { ...headers, ...(form.type && { 'Content-Type': form.type }) };
    const answer = await send({ method, url, headers: sentHeaders, body: form.bytes });
    return { status: answer.status, headers: answer.headers, body: toText(answer.bytes) };
  }
  cancel() {}
}

async function downloadFileAsync(url, target) {
  const { status, bytes } = await send({ method: 'GET', url, headers: {} });
  // Thrown before the file is stored, so an error page never ends up as the content of `target`.
  if (status > 299) throw new Error(`Unable to download a file: response status ${status}`);
  files.set(target.uri, bytes);
  return target;
}

module.exports = { downloadFileAsync, FileSystemUploadTask, NativeRequest, NativeResponse, Networking };
